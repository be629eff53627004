namespace Lantern.Graphs;

/// <summary>What he sees of her.</summary>
public sealed class ep1_guestroom_inspect_anna : Graph
{
    public ep1_guestroom_inspect_anna() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Think("ANNA_DESC_2");
        await Think("ANNA_DESC_3");
        CutsceneEnd();
        InspectDone();
    }
}
