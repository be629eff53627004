namespace Lantern.Graphs;

/// <summary>Met from the wrong side, the man in black goes back to the fortune teller's street.</summary>
public sealed class ep3_startingStreet_trigger_mysteriousMan_stairs : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousManStairs;

    public ep3_startingStreet_trigger_mysteriousMan_stairs() => OnTrigger(enter: Leave);

    async Chain Leave(SceneObject other)
    {
        FlagBoolSet("MYSTERIOUS_MAN_ROAD_1", false);
        await WatchHimLeave("mysteriousManStairs", wp_mysteriousManStairs, "gfx_MysteriousManStairs", "NavObstacle_3", "fg_left");
    }
}
