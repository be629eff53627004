namespace Lantern.Graphs;

/// <summary>The first time, the door to the monsignor's corridor opens on a memory.</summary>
public sealed class ep2_hall_door_to_monsignor_corridor_open_logic : MemoryDoor
{
    public ep2_hall_door_to_monsignor_corridor_open_logic() => OnDoorOpen(GoThrough);

    async Chain GoThrough()
    {
        if (Once("FIRST_TIME_RMB_MONSIGNOR_CORRIDOR"))
            await Remember("ep2_monsignorCorridorRmb", "Flash");
        else
            LoadRoom("ep2_monsignorCorridor", fadeOut: true);
    }
}
