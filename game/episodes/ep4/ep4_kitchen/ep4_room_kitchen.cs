namespace Lantern.Graphs;

public sealed class ep4_room_kitchen : Ep4LampRoomGraph
{
    /// <summary>The dark that the lamp leaves while it stands on the table.</summary>
    public SceneObject? LanternOffset;

    readonly Ep4Control music;

    public ep4_room_kitchen()
    {
        music = Ep4Control.InARow(
            [
                Nested<ep4_music_control_2>(),
                Nested<ep4_music_control_summerRoom>(),
                Nested<ep4_music_control_rirevezer>(),
                Nested<ep4_music_control_ambiental>(),
                Nested<ep4_music_control_1>(),
                Nested<DraughtControl>(),
            ],
            RoomStartDone
        );
        OnRoom(AwakeByLamp, Start, Exit, GiveDebugItems);
        OnCustomEvent("BACKGROUND_CONTROL", LightUp);
    }

    async Chain Start()
    {
        SendCustomEvent("BACKGROUND_CONTROL");
        music.In();
    }

    async Chain LightUp()
    {
        if (!HasLamp)
            return;
        _ = DestroyObject(LanternOffset);
        DisableObjects("INT_LAMP", "scn_lamp");
        EnableObjects("INT_STORAGE", "INT_NOTE", "CMB_STORAGE", "CMB_SHELF");
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        RoomExitDone();
    }
}
