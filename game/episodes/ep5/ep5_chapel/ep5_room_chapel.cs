namespace Lantern.Graphs;

/// <summary>A woman prays here for as long as the machine next door is running.</summary>
public sealed class ep5_room_chapel() : Ep5CityRoomGraph("zizuvuraz")
{
    public required SceneObject CameraBounds;
    public required SceneObject AmbientSource;
    public required SceneObject PrayerSource;
    static bool MachineStopped => FlagStringCheck("_SCN_MACHINE_STATE", "stopped");

    protected override async Chain Arrange()
    {
        if (FlagBoolCheck("PRAYER_SCENE_DONE"))
        {
            ChangeCameraBounds(CameraBounds);
            CameraFollowObject(Player, true);
        }
        if (MachineStopped)
            DisableObjects("SCN_PRAYER", "DLG_PRAYER", "INT_PRAYER_1", "INT_PRAYER_2", "INT_PRAYER_3");
    }

    protected override async Chain Start()
    {
        if (MachineStopped)
        {
            PlaySong("GAMEPLAY_2", false);
        }
        else
        {
            PlaySong("SILENCE", false);
            PlaySound("AMB_CHAPEL", AmbientSource, loop: true);
            PlaySound("SFX_CHAPEL_PRAYER", PrayerSource, loop: true);
        }
        CutsceneStart();
        if (!FlagBoolCheck("CTS_CHAPEL_FIRST"))
        {
            await Delay(2);
            await Think("CTS_CHAPEL_FIRST");
            FlagBoolSet("CTS_CHAPEL_FIRST", true);
        }
        CutsceneEnd();
        RoomStartDone();
    }
}
