namespace Lantern.Graphs;

/// <summary>He looks the bird over; only then does a click take it in hand.</summary>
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
        ChangeStartCombination("INV_WOODENBIRD", autoStart: true);
        RemoveCustomHandCursor("INV_WOODENBIRD");
        CutsceneEnd();
    }
}
