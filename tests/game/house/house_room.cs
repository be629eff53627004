namespace Lantern.Graphs;

/// <summary>The guest enters, and may go where he likes.</summary>
public sealed class house_room : Graph
{
    public required List<SceneObject> Spawnpoints;

    /// <summary>Without one, whatever plays goes on.</summary>
    public string Song = "";

    public house_room() => OnRoom(Enter, async () => RoomStartDone(), async () => RoomExitDone());

    async Chain Enter()
    {
        if (Song != "")
            PlaySong(Song, loop: true);
        await SpawnPlayer(Spawnpoints, "Guest", "guest");
        RoomAwakeDone();
    }
}
