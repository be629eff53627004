namespace Lantern.Graphs;

public sealed class ep2_classroom_blackboard_inspect : Graph
{
    public bool DoLookAt;

    public ep2_classroom_blackboard_inspect() => OnInspect(Read);

    async Chain Read()
    {
        if (DoLookAt)
            LookAtObject(Self);
        await ThinkInCutscene("DECO_BLACKBOARD_01", "DECO_BLACKBOARD_02", "DECO_BLACKBOARD_03");
        InspectDone();
    }
}
