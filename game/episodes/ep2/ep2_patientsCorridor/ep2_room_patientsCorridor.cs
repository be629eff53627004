namespace Lantern.Graphs;

/// <summary>The ward: what has become of its people, and what they do between the lines of their talks.</summary>
public sealed partial class ep2_room_patientsCorridor : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject MATHEW_FT;
    public required SceneObject ZIRIDUR_FT;
    public required SceneObject MERY_FT;
    public required SceneObject wp_mery2;
    public required SceneObject wp_mery1;

    public ep2_room_patientsCorridor()
    {
        OnRoom(Awake, Start, () => ExitStopping(0, "FX_AMBIENCE_PATIENTSCORRIDOR"), GiveDebugItems);
        OnCustomEvent("MATHEW_FLOATING_TEXT", () => BetweenLines(StartMatthew));
        OnCustomEvent("STOP_MATHEW_FLOATING_TEXT", () => BetweenLines(HushMatthew));
        OnCustomEvent("ZIRIDUR_FLOATING_TEXT", () => BetweenLines(() => _ = ZiridurMutters()));
        OnCustomEvent("STOP_ZIRIDUR_FLOATING_TEXT", () => BetweenLines(HushZiridur));
        OnCustomEvent("MERY_FLOATING_TEXT", MeryLies);
        OnCustomEvent("STOP_MERY_FLOATING_TEXT", HushMery);
        OnCustomEvent("MATHEW_IS_TALKING", () => BetweenLines(() => _ = SetAnimatorState("gfx_matthew", "MathewVingeTalking")));
        OnCustomEvent("MERY_TURNING", () => BetweenLines(MeryTurns));
        OnCustomEvent("MERY_TURN_BACK", MeryHasTheLastWord);
        OnCustomEvent("VARAZA_LOOK_MERY", () => BetweenLines(LookAtMery));
        OnCustomEvent("SHOW_POSTCARD", () => BetweenLines(() => _ = PlayCharacterAnimation("Varaza", OpenTheDoorPing, Orientation.UpLeft)));
        OnCustomEvent("AGNES_LOOK_AT_VARAZA", () => BetweenLines(() => CharacterLookAt("SisterAgnes", GetCharacter("Varaza"))));
        OnCustomEvent("THK_MERY_LYING", SeeThroughMery);
        OnCustomEvent("MERY_COMES", MeryComes);
    }

    async Chain Awake()
    {
        if (!FlagBoolCheck("ZIRIDUR_GONE"))
            SendCustomEvent("ZIRIDUR_FLOATING_TEXT", toAll: true);
        SendCustomEvent(FlagBoolCheck("MERY_LYING_FT") ? "MERY_FLOATING_TEXT" : "MATHEW_FLOATING_TEXT", toAll: true);
        if (FlagBoolCheck("ZIRIDUR_GONE"))
            EmptyTheBed();
        await SpawnVaraza(Spawpoints);
        MerySits();
        if (FlagBoolCheck("PATIENT_LEFT_SLEEPING"))
            _ = SetAnimatorState("gfx_sleeper", "Sleeps");
        if (FlagBoolCheck("TEAR_IN_HOLYMARY"))
            EnableObject("gfx_teardrop");
        RoomAwakeDone();
    }

    void EmptyTheBed()
    {
        DisableAllChildren("ACT_ZIRIDUR_DECO");
        EnableAllChildren("LETTER_ZUDUZEV_LIES");
        if (Once("DISABLE_ZIRIDUR_AFTER_TAKE_MORPHINE_OR_BIBLE"))
            EnableObject("trigger_zuduzev_lies");
    }

    async Chain Start()
    {
        await BeginMusic();
        PlaySound("FX_AMBIENCE_PATIENTSCORRIDOR", loop: true);
        RoomStartDone();
    }

    /// <summary>The talk that asked for it, if any, goes on at once.</summary>
    static async Chain BetweenLines(Action deed)
    {
        deed();
        DialogResume();
    }

    void MerySits() => _ = PlayCharacterCustomAnimation("MeryVinge", FlagBoolCheck("MERY_LYING_FT") ? "LookingAtTheCeiling" : "IdleSitting");

    void MeryTurns() => _ = PlayCharacterCustomAnimation("MeryVinge", "MeryVingeSittingLeft");

    void LookAtMery()
    {
        CharacterLookAt("Varaza", "meryVinge");
        MerySits();
    }

    async Chain MeryHasTheLastWord()
    {
        HushMatthew();
        ShowTalk(false);
        MeryTurns();
        await ShowFloatingText(MERY_FT, "DLG_VARAZA_MERY_BELONGINGS_1_FT", 2);
        MerySits();
        StartMatthew();
        DialogResume();
    }

    /// <summary>The last entry of a talk, which has to be over before he can think.</summary>
    async Chain SeeThroughMery()
    {
        DialogResume();
        await ThinkInCutscene("MERY_IS_LYING");
    }

    /// <summary>He fetches the card while they talk; the second talk waits for both.</summary>
    async Chain MeryComes()
    {
        CutsceneStart();
        _ = FetchTheCard();
        await PlayDialog("ep2_matthew_and_mery_conversation_2_1");
        CutsceneStart();
        ShowTalk(true);
        if (BothDone("MERY_TALKING_WHILE_COMING", "MERY_COMING_FOR_LETTER_DONE"))
            await Quarrel();
    }

    async Chain FetchTheCard()
    {
        await MoveCharacter("MeryVinge", wp_mery2);
        DisableObject("NavObstacle1");
        await Delay(.5f);
        DisableObject("GFX_CARD_HELD_OUT");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.UpLeft, backToIdle: true);
        await MoveCharacter("MeryVinge", wp_mery1);
        await PlayCharacterCustomAnimation("MeryVinge", "IdleSitting");
        if (BothDone("MERY_COMING_FOR_LETTER_DONE", "MERY_TALKING_WHILE_COMING"))
            await Quarrel();
    }

    async Chain Quarrel()
    {
        await PlayDialog("ep2_matthew_and_mery_conversation_2_2");
        EnableObject("NavObstacle1");
        CutsceneEnd();
        SendCustomEvent("MERY_FLOATING_TEXT", toAll: true);
        FlagBoolSet("MERY_LYING_FT", true);
        MerySits();
    }
}
