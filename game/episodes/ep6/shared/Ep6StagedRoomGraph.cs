namespace Lantern.Graphs;

/// <summary>A room in whose scenes he can find himself at a set place, whichever way he came.</summary>
public abstract class Ep6StagedRoomGraph : Graph
{
    public required List<SceneObject> SpawnPoints;

    protected async Chain SpawnAt(SceneObject point)
    {
        await SpawnCharacter("zizuvuraz", point, out var doctor);
        SetPlayerCharacter("Zizuvuraz", doctor);
        CameraFollowObject(doctor, inmediate: true);
        RoomAwakeDone();
    }
}
