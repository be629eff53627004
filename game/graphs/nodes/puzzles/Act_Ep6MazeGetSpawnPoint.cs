namespace Lantern.Graphs;

/// <summary>Only once the maze is laid out.</summary>
[Palette("_QEV/Puzzles", "PLZ0 Maze Get Spawnpoint")]
public sealed class Act_Ep6MazeGetSpawnPoint : GraphLogic
{
    public bool Out => true;

    public void In(out SceneObject? SpawnPoint) => SpawnPoint = World.Current.Find<Ep6MazeRoomType>()?.GetSpawnPoint();
}
