namespace Lantern.Graphs;

/// <summary>The last door opens on the night of the oath.</summary>
public sealed class ep2_basement_door_to_secret_room_open_logic : MemoryDoor
{
    public ep2_basement_door_to_secret_room_open_logic() => OnDoorOpen(GoThrough);

    Chain GoThrough()
    {
        EnableObject("Flash_basement");
        return Remember("ep2_secretRoomRmb", "Flash_basement");
    }
}
