namespace Lantern.Graphs;

/// <summary>The waltz follows him into the maze only.</summary>
public sealed class ep8_stop_piano_waltz : Graph
{
    public event GraphEventHandler? External_2;

    public void External_1()
    {
        if (!NextRoomIs("ep8_maze"))
            StopSound("WALTZ_NORMAL", .3f);
        Raise(External_2);
    }
}
