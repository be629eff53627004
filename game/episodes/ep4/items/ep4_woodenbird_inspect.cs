namespace Lantern.Graphs;

/// <summary>He looks the bird over.</summary>
public sealed class ep4_woodenbird_inspect : Graph
{
    public ep4_woodenbird_inspect()
    {
        OnInvInspect(LookOver);
        OnInvClick(LookOver);
    }

    async Chain LookOver()
    {
        CutsceneStart();
        PlaySound("FX_INV_WOODENBIRD");
        await Think("WOODENBIRD_CLOSED_DESC");
        CutsceneEnd();
    }
}
