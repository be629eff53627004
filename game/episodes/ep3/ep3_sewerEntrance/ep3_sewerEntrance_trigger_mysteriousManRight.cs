namespace Lantern.Graphs;

/// <summary>The man in black goes on to the edge of the fog.</summary>
public sealed class ep3_sewerEntrance_trigger_mysteriousManRight : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousManRight;

    public ep3_sewerEntrance_trigger_mysteriousManRight() => OnTrigger(enter: Leave);

    async Chain Leave(SceneObject other)
    {
        FlagBoolSet("MYSTERIOUS_MAN_AT_FOG_ENTRANCE", true);
        await WatchHimLeave("misteriousManRight", wp_mysteriousManRight, "gfx_MysteriousManRight", "NavObstacleRight", "right-wall");
    }
}
