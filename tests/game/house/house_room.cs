namespace Lantern.Graphs;

/// <summary>The guest enters, and may go where he likes.</summary>
public sealed class house_room : Graph
{
    public required List<SceneObject> Spawnpoints;

    public house_room() => OnRoom(Enter, async () => RoomStartDone(), async () => RoomExitDone());

    async Chain Enter()
    {
        await SpawnPlayer(Spawnpoints, "Guest", "guest");
        RoomAwakeDone();
    }
}
