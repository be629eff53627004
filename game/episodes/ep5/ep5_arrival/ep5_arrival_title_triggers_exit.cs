namespace Lantern.Graphs;

public sealed class ep5_arrival_title_triggers_exit : Graph
{
    public ep5_arrival_title_triggers_exit() => OnTriggerOnce(Hide);

    async Chain Hide()
    {
        _ = HideTextLabel("ft", .3f);
    }
}
