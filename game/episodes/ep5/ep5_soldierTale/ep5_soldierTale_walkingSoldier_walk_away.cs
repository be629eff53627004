namespace Lantern.Graphs;

[Unplaced("Nothing follows when the soldier enters.", Room = typeof(Rooms.ep5_soldierTale))]
public sealed class ep5_soldierTale_walkingSoldier_walk_away : Graph
{
    public SceneObject? Soldier;

    public ep5_soldierTale_walkingSoldier_walk_away() => OnTrigger();
}
