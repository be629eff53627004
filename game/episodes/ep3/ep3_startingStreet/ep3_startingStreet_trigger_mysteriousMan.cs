namespace Lantern.Graphs;

/// <summary>The man in black goes on to the edge of the fog.</summary>
public sealed class ep3_startingStreet_trigger_mysteriousMan : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousMan;

    public ep3_startingStreet_trigger_mysteriousMan() => OnTrigger(enter: Leave);

    async Chain Leave(SceneObject other)
    {
        FlagBoolSet("MYSTERIOUS_MAN_AT_FOG_ENTRANCE", true);
        GraphDebug.Log("\"FUNCA\"");
        await WatchHimLeave("misteriousMan", wp_mysteriousMan, "gfx_MysteriousMan", "NavObstacle_2", "fg_right");
    }
}
