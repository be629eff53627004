namespace Lantern.Graphs;

/// <summary>A woman prays here for as long as the machine next door is running.</summary>
public sealed class ep5_room_chapel : Ep5RoomGraph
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
        // He went in through the thorns, and comes out by the steps.
        if (PreviousRoom == "ep5_corridor")
        {
            DisableObject("INT_CHAPEL_PLANKS");
            EnableObjects("DOOR_CHAPEL_BRICKEDUPHOUSE", "GFX_CHAPEL_BOARDS");
        }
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
        await FirstImpression("CTS_CHAPEL_FIRST", "CTS_CHAPEL_FIRST", after: 2);
        RoomStartDone();
    }
}
