namespace Lantern.Graphs;

/// <summary>The last door opens on the night of the oath.</summary>
public sealed class ep2_basement_door_to_secret_room_open_logic : Graph
{
    public ep2_basement_door_to_secret_room_open_logic() => OnDoorOpen(Remember);

    async Chain Remember()
    {
        CutsceneStart();
        StopSong(0);
        PlaySound("FX_REMEMBER_IN");
        EnableObject("Flash_basement");
        await SetAnimatorState("Flash_basement", "FlashIn");
        LoadRoom("ep2_secretRoomRmb", fadeOut: false);
    }
}
