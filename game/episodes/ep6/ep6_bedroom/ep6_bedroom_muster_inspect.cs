namespace Lantern.Graphs;

/// <summary>The tin marines on the quilt: the first thing that he is asked about.</summary>
public sealed class ep6_bedroom_muster_inspect : Graph
{
    public ep6_bedroom_muster_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await ThinkInCutscene(FlagBoolCheck("TIN_SOLDIER_GIVEN") ? "MUSTER_COMPLETE" : "MUSTER_SHORT");
        InspectDone();
    }
}
