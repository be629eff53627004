namespace Lantern.Graphs;

/// <summary>Lays the maze out for the room that the player has come to.</summary>
[Palette("_QEV/Puzzles", "PLZ0 Maze Check Branches")]
public sealed class Act_Ep6MazeCheckBranches : GraphLogic
{
    public bool Out => true;

    public void In()
    {
        foreach (var branch in World.Current.FindAll<Ep6MazeRoomType>())
            branch.CheckIfRequired();
        WalkMap.Current?.Regenerate();
    }
}
