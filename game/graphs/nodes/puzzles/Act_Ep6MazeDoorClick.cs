namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 Maze Door Click")]
public sealed class Act_Ep6MazeDoorClick : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? Door)
    {
        if (Door.OrNull() is { } door)
            World.Current.Find<Ep6MazeRoomType>()?.NavigateThroughDoor(door);
    }
}
