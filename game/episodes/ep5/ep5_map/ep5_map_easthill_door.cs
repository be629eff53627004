namespace Lantern.Graphs;

/// <summary>The first time, the way to the asylum leads past the chapter's title.</summary>
public sealed class ep5_map_easthill_door : Graph
{
    public ep5_map_easthill_door() => OnDoorOpen(Go);

    async Chain Go()
    {
        var known = FlagBoolCheck("MAP_FIRST_TIME");
        FlagBoolSet("MAP_FIRST_TIME", true);
        LoadRoom(known ? "ep5_eastHillEntrance" : "ep5_chapterTitle", fadeOut: true);
    }
}
