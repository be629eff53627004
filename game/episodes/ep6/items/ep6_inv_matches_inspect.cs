namespace Lantern.Graphs;

public sealed class ep6_inv_matches_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public ep6_inv_matches_inspect() => OnInvInspect(Describe);

    async Chain Describe()
    {
        await ThinkInCutscene(FlagBoolCheck("STOP_MATCHES") ? "NOMOREMATCHES" : InspectInventorySentence);
        InvInspectDone();
    }
}
