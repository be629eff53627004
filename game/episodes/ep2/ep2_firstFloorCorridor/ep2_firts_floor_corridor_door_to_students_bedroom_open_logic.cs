namespace Lantern.Graphs;

/// <summary>The dormitory's door opens on the past once, and after that on the dormitory.</summary>
public sealed class ep2_firts_floor_corridor_door_to_students_bedroom_open_logic : MemoryDoor
{
    public ep2_firts_floor_corridor_door_to_students_bedroom_open_logic() => OnDoorOpen(GoThrough);

    async Chain GoThrough()
    {
        if (Once("FIRST_TIME_RMB_STUDENTS_BEDROOM"))
            await Remember("ep2_studentsBedroomRmb", "Flash");
        else
            LoadRoom("ep2_studentsBedroom", fadeOut: true);
    }
}
