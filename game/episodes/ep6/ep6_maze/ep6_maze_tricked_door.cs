namespace Lantern.Graphs;

/// <summary>The way back to the tunnel, until he has gone through too many doors. Then it leads further in.</summary>
public sealed class ep6_maze_tricked_door : Graph
{
    public float RoomsToGetLost = 6;

    public ep6_maze_tricked_door() => OnDoorOpen(Leave);

    async Chain Leave()
    {
        if (FlagNumberGet("MAZE_TOTAL_ROOMS") <= RoomsToGetLost)
        {
            LoadRoom("ep6_tunnel", true);
            return;
        }
        FlagNumberSet("MAZE_PREV_ROOM_INDEX", FlagNumberGet("MAZE_ROOM_INDEX"));
        FlagNumberSet("MAZE_ROOM_INDEX", 3);
        LoadRoom("ep6_maze", true);
    }
}
