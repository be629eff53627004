namespace Lantern.Graphs;

/// <summary>Met from the wrong side, the man in black goes back to the fortune teller's street.</summary>
public sealed class ep3_sewerEntrance_trigger_mysteriousManLeft : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousManLeft;

    public ep3_sewerEntrance_trigger_mysteriousManLeft() => OnTrigger(enter: Leave);

    async Chain Leave(SceneObject other)
    {
        FlagBoolSet("MYSTERIOUS_MAN_ROAD_2", false);
        await WatchHimLeave("misteriousManLeft", wp_mysteriousManLeft, "gfx_MysteriousManLeft", "NavObstacleLeft", "left-wall");
    }
}
