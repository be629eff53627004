namespace Lantern.Graphs;

/// <summary>The dummy, until it is dressed and the violinist takes it for his singer.</summary>
public sealed class ep3_violinistRoom_inspect_mannequin : Graph
{
    public ep3_violinistRoom_inspect_mannequin() => OnInspect(Look);

    async Chain Look()
    {
        var bare = FlagBoolCheck("mannequin_1") ? "MANNEQUIN_BEGUN_DESC" : "MANNEQUIN_DESC";
        await ThinkInCutscene(FlagBoolCheck("VIOLINIST_INSPIRED") ? "MANNEQUIN_DRESSED_DESC" : bare);
        InspectDone();
    }
}
