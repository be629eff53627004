namespace Lantern;

/// <summary>Something that only some rooms of the maze have.</summary>
public sealed class Ep6MazeDisableByIndex : Behaviour
{
    public int[] RoomIndex { get; set; } = [];

    protected override void Start() => this.WhenReady(Check);

    void Check()
    {
        if (World.Current.Find<Ep6MazePuzzle>() is { } maze && !RoomIndex.Contains(maze.RoomIndex))
            Object.Active = false;
    }
}
