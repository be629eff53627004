namespace Lantern.Graphs;

/// <summary>Tells how far the plate has come.</summary>
public sealed class ep4_darkRoom_sink_plate : Graph
{
    public ep4_darkRoom_sink_plate() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await ThinkInCutscene(
            FlagBoolCheck("VITRIOL_CYANIDE_COMBINATION") ? "SINK_CYANIDE"
            : FlagBoolCheck("VITRIOL_APPLIED") ? "SINK_VITRIOL"
            : "SINK_PLATE"
        );
        InspectDone();
    }
}
