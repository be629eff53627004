namespace Lantern.Graphs;

/// <summary>The dormitory's door opens on the past once, and after that on the dormitory.</summary>
public sealed class ep2_firts_floor_corridor_door_to_students_bedroom_open_logic : Graph
{
    public ep2_firts_floor_corridor_door_to_students_bedroom_open_logic() => OnDoorOpen(GoIn);

    async Chain GoIn()
    {
        if (!Once("FIRST_TIME_RMB_STUDENTS_BEDROOM"))
        {
            LoadRoom("ep2_studentsBedroom", fadeOut: true);
            return;
        }
        CutsceneStart();
        StopSong(0);
        PlaySound("FX_REMEMBER_IN");
        await SetAnimatorState("Flash", "FlashIn");
        LoadRoom("ep2_studentsBedroomRmb", fadeOut: false);
    }
}
