namespace Lantern.Graphs;

public sealed class ep5_backyard_rorschach_inspect : Graph
{
    [Names(Named.Thought)]
    public List<string> SentenceList = ["slot_backyardtree"];

    public ep5_backyard_rorschach_inspect() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene([.. SentenceList]);
        FlagBoolSet("DLG_PAINTER_BRANCH_1_03", true);
        InspectDone();
    }
}
