namespace Lantern.Graphs;

public sealed class ep7_school_desk_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string DESK_INSPECT = "";

    public ep7_school_desk_inspect() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene(DESK_INSPECT);
        FlagBoolSet("SCHOOL_DESK_WATCHED", true);
        InspectDone();
    }
}
