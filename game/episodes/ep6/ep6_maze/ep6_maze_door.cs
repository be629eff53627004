namespace Lantern.Graphs;

/// <summary>The lay-out knows where it leads.</summary>
public sealed class ep6_maze_door : Graph
{
    public ep6_maze_door() => OnDoorOpen(async () => MazeDoorClick(Self));
}
