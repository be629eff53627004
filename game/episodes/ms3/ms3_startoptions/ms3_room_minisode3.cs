namespace Lantern.Graphs;

/// <summary>Four lines on the way to Ms Parnell's room, and all that her conversation sets going.</summary>
public sealed partial class ms3_room_minisode3 : MinisodeGraph
{
    /// <summary>So many rude answers she still forgives.</summary>
    const int Forgiven = 2;

    static readonly Color nunsVoice = new(.647059f, .298039f, .160784f);

    public required SceneObject wp_nun1;
    public required SceneObject wp_nun2;
    public required SceneObject wp_zizevaruvDoor;
    public required SceneObject wp_msparnell;
    public required SceneObject FText;
    public required List<SceneObject> Fake_Spawnpoints;
    public required List<SceneObject> Spawpoints;

    public ms3_room_minisode3()
    {
        OnRoom(Awake, Start, ExitAtOnce);
        OnCustomEvent("FIRST_EVENT", Arrive);
        OnCustomEvent("FINISH_CONVERSATION", FinishConversation);
        OnCustomEvent("NUN_LEAVES_ROOM", NunLeaves);
        OnCustomEvent("MSPARNELL_LOOKS_LEFT", SheLooksAway);
        OnCustomEvent("MSPARNELL_LOOKS_RIGHT", SheLooksAtHim);
        OnCustomEvent("INTRIGUE_MUSIC", PianoBegins);
        OnCustomEvent("STOP_AMBIENT", PianoStops);
        OnCustomEvent("MSPARNELL_ANGRY", SheTakesOffence);
        OnCustomEvent("MSPARNELL_ANGRY_CHECK", SheMakesUpHerMind);
        OnCustomEvent("ZIZEVARUV_TURNS", TurnToDoor);
        OnCustomEvent("VERY_BAD_ENDING_EVENT", BreakOff);
        OnCustomEvent("BAD_ENDING_EVENT", BeSentAway);
        OnCustomEvent("GOOD_ENDING_EVENT", ReceiveCard);
        OnCustomEvent("VERY_GOOD_ENDING_EVENT", ReceiveCard);
    }

    async Chain Awake()
    {
        EnableNearInteraction(true);
        await AwakeWith(Fake_Spawnpoints, "zizevaruv", "Zizevaruv");
    }

    async Chain Start()
    {
        ShowInventory(false);
        SendCustomEvent("FIRST_EVENT");
        RoomStartDone();
    }

    async Chain Arrive()
    {
        CutsceneStart();
        PlaySound("FX_STEP", loop: true);
        await TellOnLabel(FText, "PHRASE_1", fadeIn: .2f, color: nunsVoice);
        await TellOnLabel(FText, "PHRASE_2", color: Color.White);
        await TellOnLabel(FText, "PHRASE_3", color: nunsVoice);
        await TellOnLabel(FText, "PHRASE_4", color: Color.White);
        _ = FadeOut(0);
        await Delay(1.5f);
        StopSound("FX_STEP", .05f);
        await PlaySoundToEnd("FX_DOOR_OPENING");
        await Enter();
    }

    async Chain Enter()
    {
        PlaySound("FX_AMBIENT", loop: true);
        DestroyCharacter("zizevaruv");
        await DelayFrame();
        await SpawnPlayer(Spawpoints, "zizevaruv", "Zizevaruv");
        _ = SetAnimatorState("ms3_blackscreen", "BlackscreenHide");
        var light = FadeIn(.5f);
        EnableNearInteraction(false);
        await light;
        CutsceneEnd();
    }

    async Chain FinishConversation()
    {
        ShowDialogueFrame(false);
        CutsceneEnd();
    }

    async Chain NunLeaves()
    {
        ShowDialogueFrame(false);
        DisableObjects("NavObstacle", "NavObstacle2");
        await MoveCharacter("nun", wp_nun1);
        EnableObject("foregroundDoor");
        await Delay(.25f);
        await MoveCharacter("nun", wp_nun2);
        EnableObject("door");
        await PlaySoundToEnd("FX_DOOR_CLOSING");
        EnableObject("msParnellLook");
        DialogResume();
    }

    async Chain SheLooksAway()
    {
        ShowDialogueFrame(true);
        DisableObjects("msParnellLook", "msParnellHand");
        await Delay(1.5f);
        DialogResume();
    }

    async Chain SheLooksAtHim()
    {
        // he has turned to the door, and would else go on talking to it
        CharacterLookAtDirection("zizevaruv", Left);
        EnableObject("msParnellLook");
        DialogResume();
    }

    async Chain PianoBegins()
    {
        PlaySound("FX_PIANO_AMBIENT");
        DialogResume();
    }

    async Chain PianoStops()
    {
        StopSound("FX_PIANO_AMBIENT", .5f);
        DialogResume();
    }

    async Chain SheTakesOffence()
    {
        FlagNumberSet("MSPARNELL_ANGRY", FlagNumberGet("MSPARNELL_ANGRY") + 1);
        DialogResume();
    }

    async Chain SheMakesUpHerMind()
    {
        var offences = (int)MathF.Round(FlagNumberGet("MSPARNELL_ANGRY"));
        if (offences > Forgiven)
            FlagBoolSet("BAD_ENDING", true);
        else if (offences == Forgiven)
            FlagBoolSet("GOOD_ENDING", true);
        else
            FlagBoolSet("VERY_GOOD_ENDING", true);
        DialogResume();
    }
}
