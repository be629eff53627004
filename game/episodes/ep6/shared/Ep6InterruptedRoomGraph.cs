namespace Lantern.Graphs;

/// <summary>A room that a trip to the map interrupts: he is put back beside whoever sent him.</summary>
public abstract class Ep6InterruptedRoomGraph : Graph
{
    public required List<SceneObject> SpawnPoints;

    protected async Chain SpawnAt(SceneObject point)
    {
        await SpawnPlayer([point], "Zizuvuraz", "zizuvuraz");
        RoomAwakeDone();
    }
}
