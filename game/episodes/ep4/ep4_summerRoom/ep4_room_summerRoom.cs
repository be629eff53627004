namespace Lantern.Graphs;

/// <summary>Rirevezer's room: he is stuck, has seen the photograph, has heard three o'clock, or is gone.</summary>
public sealed partial class ep4_room_summerRoom : Ep4RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject rirevezer;
    public required SceneObject rirevezer_foreground;
    public required SceneObject FT_RIREVEZER_PHOTO;
    public required SceneObject FT_RIREVEZER_CONVULSE;

    readonly StdDelay mumblePause = new();
    readonly StdDelay cryPause = new();

    public ep4_room_summerRoom()
    {
        OnRoom(Awake, Start, Exit, GiveDebugItems);
        OnCustomEvent("UPDATE_RIREVEZER_STATE", ShowHisState);
        OnCustomEvent("RIREVEZER1_FLOATING_TEXT", () => Murmur(FT_RIREVEZER_PHOTO, "RIREVEZER_MUMBLE", mumblePause));
        OnCustomEvent("STOP_RIREVEZER1_FLOATING_TEXT", () => Hush(FT_RIREVEZER_PHOTO, mumblePause));
        OnCustomEvent("RIREVEZER2_FLOATING_TEXT", () => Murmur(FT_RIREVEZER_CONVULSE, "ZHAILATHAL", cryPause));
        OnCustomEvent("STOP_RIREVEZER2_FLOATING_TEXT", () => Hush(FT_RIREVEZER_CONVULSE, cryPause));
        OnCustomEvent("SECRET_NEVERMORE", AwaitRaven);
        ListenToTalks();
        Nested<ep4_inside_nowind_control>();
        Nested<ep4_music_control_summerRoom>().Out += (_, _) => RoomStartDone();
        Nested<ep4_music_control_rirevezer>().Out += (_, _) => RoomStartDone();
    }

    static bool IsWindowOpen => FlagBoolCheck("SUMMERROOM_WINDOW_OPEN");

    Chain Awake()
    {
        ShowTimeSent();
        return IsWindowOpen ? AwakeWith(Spawpoints, "VarazaLamp", "varazaLamp") : AwakeWith(Spawpoints, "Varaza", "varaza");
    }

    void ShowTimeSent()
    {
        if (
            ClockHands.NumeralOf(ClockHands.Nearest(FlagNumberGet("THIS_HOUR_TO_SYNC"), FlagNumberGet("THIS_MINUTE_TO_SYNC"))) is not { } hour
            || ClockHands.NumeralOf(FlagNumberGet("THIS_MINUTE_TO_SYNC")) is not { } minute
        )
            return;
        _ = SetState("GFX_CUCKOO_HOUR", hour);
        _ = SetState("GFX_CUCKOO_MINUTE", minute);
    }

    async Chain Start()
    {
        SendCustomEvent("UPDATE_RIREVEZER_STATE");
        if (FirstTime("summerRoom_firstTime"))
            _ = Meet();
        else if (FlagBoolCheck("CUCKOO_LAUNCHED"))
            ShowLaunchedBird();
        _ = PlaceRirevezer();
        if (IsWindowOpen)
            PlaySound("FX_AMBIENCE_WIND", loop: true);
        else
            Nested<ep4_inside_nowind_control>().In();
        if (FlagBoolCheck("RAVEN_AWAITED"))
            _ = AwaitRaven();
    }

    /// <summary>The raven comes to nobody who goes out of the room; who only leaves the game finds it still on its way.</summary>
    Chain Exit()
    {
        if (!NextRoomIs("ep4_summerRoom"))
            FlagBoolSet("RAVEN_AWAITED", false);
        return ExitStopping(0, "FX_AMBIENCE_WIND");
    }

    async Chain Meet()
    {
        StopSong(0.5f);
        await PlayDialog("ep4_summerRoom_enterFisrtTime");
        FlagBoolSet("PL_SUMMER", true);
        Nested<ep4_music_control_summerRoom>().In();
    }

    void ShowLaunchedBird()
    {
        if (!FirstTime("cuckoo_launched_firstTime"))
        {
            RoomStartDone();
            return;
        }
        EnableObjects("INT_CUCKOO_BIRD", "scn_cuckooclock_nobird", "scn_cuckooclock_three");
        DisableObject("ACT_RIREVEZER_PHOTO");
        EnableObject("ACT_RIREVEZER_CONVULSE");
        StopSong(0.5f);
        FlagBoolSet("PL_RIREVEZER", true);
        Nested<ep4_music_control_rirevezer>().In();
    }

    async Chain PlaceRirevezer()
    {
        if (!InventoryHasObject("INV_PICTURE"))
        {
            if (FirstTime("rirevezer_normal_firstTime"))
                EnableObject("ACT_RIREVEZER");
        }
        else if (InventoryHasObject("INV_STARMAP"))
            await FindHimGone();
        else if (FirstTime("rirevezer_photo_firstTime"))
        {
            DisableObject("ACT_RIREVEZER");
            EnableObject("ACT_RIREVEZER_PHOTO");
        }
        RoomStartDone();
    }

    async Chain FindHimGone()
    {
        StopSong(0.5f);
        if (FirstTime("rirevezer_gone_firstTime"))
        {
            DisableObjects("rirevezer", "rirevezer_foreground", "rirevezer_shadow", "trigger_rirevezer", "ACT_RIREVEZER_CONVULSE");
            EnableObjects("INT_RIREVEZER_NOTE", "trigger_window");
            await PlayDialog("ep4_summerRoom_enterFisrtTime");
        }
        else if (IsWindowOpen)
        {
            EnableObject("window_summerRoom");
            _ = SetAnimatorState("window_summerRoom", "openedIdle");
        }
    }

    async Chain ShowHisState()
    {
        if (InventoryHasObject("INV_STARMAP"))
            return;
        if (FlagBoolCheck("CUCKOO_LAUNCHED"))
        {
            Animate("Convulse");
            _ = SetAnimatorState("GFX_CREEPING_CHAIR", "Creeps");
            SendCustomEvent("STOP_RIREVEZER1_FLOATING_TEXT");
            SendCustomEvent("RIREVEZER2_FLOATING_TEXT");
        }
        else if (FlagBoolCheck("SHOW_PHOTO_DONE"))
        {
            Animate("Breathing");
            SendCustomEvent("RIREVEZER1_FLOATING_TEXT");
            if (FirstTime("firstTime_breathing"))
                DialogResume();
        }
        else
        {
            if (FlagBoolCheck("RIREVEZER_INITIAL_CONVER_DONE"))
                SendCustomEvent("MANUAL_END_CONVER");
            Animate("WheelchairIdle");
        }
    }

    void Animate([Names(Named.Move)] string movement)
    {
        _ = PlayCharacterCustomAnimation(rirevezer, movement);
        _ = PlayCharacterCustomAnimation(rirevezer_foreground, movement);
    }

    async Chain Murmur(SceneObject? over, [Names(Named.Floating)] string words, StdDelay pause)
    {
        while (true)
        {
            await Delay(pause, RandomFloat(3, 5));
            await ShowFloatingText(over, words, 2);
        }
    }

    async Chain Hush(SceneObject? over, StdDelay pause)
    {
        HideFloatingText(over);
        StopDelay(pause);
    }

    async Chain AwaitRaven()
    {
        FlagBoolSet("RAVEN_AWAITED", true);
        await Delay(180);
        EnableObject("crow_summerRoom");
        var word = PlaySoundToEnd("FX_SECRET_NEVERMORE");
        PlaySound("FX_SECRET_RAVEN");
        await word;
        await Delay(2);
        var flight = SetAnimatorState("crow_summerRoom", "CrowAnimationPong");
        PlaySound("FX_SECRET_RAVEN");
        await flight;
        DisableObject("crow_summerRoom");
        FlagBoolSet("RAVEN_AWAITED", false);
        SecretFound("SECRET_4_2");
    }
}
