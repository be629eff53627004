/*
 * Runs the meadow's sounds and two events of the story: the end of the dragon's chase and the fall
 * of the statue. Arrange sets up the first when DRAGON_LOCATION names this room. Start sends
 * STATUE_FALLING, which this graph itself answers in HearStatueFall. The objects it works on are
 * handed over by ep7_millExt.
 */
namespace Lantern.Graphs;

/// <summary>The chase ends here, at the playroom's door.</summary>
public sealed class ep7_room_MillExt : Season2RoomGraph
{
    public required SceneObject swing_audio_source;
    public required SceneObject mill_audio_source;
    public required SceneObject LookAtDoorYard;
    public required SceneObject DoorToDisableOnChase;
    public required SceneObject AlterFollowDragon;

    public ep7_room_MillExt()
    {
        OnCustomEvent("STATUE_FALLING", HearStatueFall);
        OnCustomEvent("PLAY_WHEEL_STUCK_SFX", async () => PlaySound("SFX_WHEEL_STUCK", mill_audio_source));
    }

    protected override void Arrange()
    {
        if (!FlagStringCheck("DRAGON_LOCATION", "ep7_millExt"))
            return;
        // Cleared so that the next visit does not arrange the chase's end again.
        FlagStringSet("DRAGON_LOCATION", "");
        FlagBoolSet("DRAGON_EVENTS", false);
        FlagBoolSet("DRAGON_MILLEXT", true);
        DoorOpen("DOOR_MILLEXT_PLAYROOM");
        EnableObject("GFX_SCALES_ON_STEP");
        StopSong(.5f);
        DisableObject(DoorToDisableOnChase);
        EnableObject(AlterFollowDragon);
    }

    protected override async Chain Start()
    {
        PlaySound("SFX_GRASS_SOFT_WIND", loop: true);
        PlaySound("SFX_SWING_CREAK", swing_audio_source, loop: true);
        SendCustomEvent("STATUE_FALLING", toAll: true);
        RoomStartDone();
        StopSound("SFX_PLAYHOUSE_MUSIC", .5f);
        if (GetState("GFX_MILLEXT_WHEEL") == "MillSpinFull")
            PlaySound("SFX_WHEEL_RUNNING", mill_audio_source, loop: true);
    }

    async Chain HearStatueFall()
    {
        // Once stands last, so it is not asked until one of the flags is set; asked earlier, it
        // could spend its single time on a visit where nothing falls.
        if (!AnyFlag("BIKE_FIXED", "DRAGONMASK_WATCHED") || !Once("ONCE_STATUE_BROKEN"))
            return;
        CutsceneStart();
        await PlaySoundToEnd("SFX_STATUE_FALLING");
        CharacterLookAt("", LookAtDoorYard);
        await Delay(.4f);
        await ThinkInCutscene("ABOUT_STATUE_BROKEN_SOUND");
    }

    protected override async Chain Exit()
    {
        // Not awaited, so both sources fade during the same .3 seconds. The names are those given
        // to SoundSource in ep7_millExt.
        _ = FadeOutAudioSource("swing", .3f);
        await FadeOutAudioSource("mill", .3f);
        await ExitStopping(.5f, "SFX_GRASS_SOFT_WIND");
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_SCREW");
        InventoryAddItem("INV_CHAINFIXED");
        InventoryAddItem("INV_GEAR");
    }
}
