namespace Lantern.Graphs;

public sealed class ep5_arrival_title_triggers_exit : Graph
{
    public ep5_arrival_title_triggers_exit() => OnTrigger(enter: Hide);

    async Chain Hide(SceneObject who)
    {
        MakeInvisible(Self);
        _ = HideTextLabel("ft", .3f);
    }
}
