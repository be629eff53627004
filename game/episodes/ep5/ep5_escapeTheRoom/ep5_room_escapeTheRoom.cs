namespace Lantern.Graphs;

/// <summary>He wakes with empty pockets.</summary>
public sealed class ep5_room_escapeTheRoom : Graph
{
    public required SceneObject SpawnPoint;

    public ep5_room_escapeTheRoom() => OnRoom(Awake, Start, Exit);

    async Chain Awake()
    {
        InventoryRemoveAllItems();
        await SpawnPlayer([SpawnPoint], "Zizuvuraz", "zizuvuraz");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySong("SINISTERMAN_1", true);
        RoomStartDone();
    }

    async Chain Exit()
    {
        StopSound("FX_BREATHING_RATHOLE", .5f);
        RoomExitDone();
    }
}
