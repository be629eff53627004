namespace Lantern.Graphs;

/// <summary>The near end of the attic, where nothing happens yet.</summary>
public sealed class ep1_room_attic : Graph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_room_attic() => OnRoom(Awake, async () => RoomStartDone(), ExitAtOnce, onOwnObject: true);

    async Chain Awake()
    {
        await SpawnPlayer(Spawnpoints, "Varaza", "varaza");
        ShowInventory(false);
        RoomAwakeDone();
    }
}
