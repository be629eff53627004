namespace Lantern.Graphs;

/// <summary>The first time, the door to the monsignor's corridor opens on a memory.</summary>
public sealed class ep2_hall_door_to_monsignor_corridor_open_logic : Graph
{
    public ep2_hall_door_to_monsignor_corridor_open_logic() => OnDoorOpen(GoThrough);

    async Chain GoThrough()
    {
        if (Once("FIRST_TIME_RMB_MONSIGNOR_CORRIDOR"))
            await Remember();
        else
            LoadRoom("ep2_monsignorCorridor", fadeOut: true);
    }

    async Chain Remember()
    {
        CutsceneStart();
        StopSong(0);
        PlaySound("FX_REMEMBER_IN");
        await SetAnimatorState("Flash", "FlashIn");
        LoadRoom("ep2_monsignorCorridorRmb", fadeOut: false);
    }
}
