namespace Lantern.Graphs;

/// <summary>On the other side of the door: the butler announces the doctor, who asks after his patient in vain.</summary>
public sealed class ep3_room_zizevaruvRoom : Graph
{
    public required SceneObject WP_BUTLER_1;
    public required SceneObject WP_BUTLER_2;
    public required SceneObject WP_ZIZUVURAZ_1;
    public required SceneObject WP_ZIZUVURAZ_2;
    public required SceneObject WP_ZIZUVURAZ_3;

    public ep3_room_zizevaruvRoom()
    {
        OnRoom(async () => RoomAwakeDone(), Start, Exit);
        OnCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_BUTLER", Announce);
        OnCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_ZIZUVURAZ", Visit);
        OnCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_ZIZUVURAZ_A", () => TalkOnWalking(WP_ZIZUVURAZ_2));
        OnCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_ZIZUVURAZ_B", () => TalkOnWalking(WP_ZIZUVURAZ_3));
        OnCustomEvent("ZIZUVURAZ_LISTENS", Listen);
        OnCustomEvent("ZIZEVARUV_ZIZUVURAZ_CONVERSATION_FINISHED", GoDark);
    }

    async Chain Start()
    {
        PlaySound("FX_AMBIENCE_OUTSIDE_RAIN", loop: true);
        CutsceneStart();
        ShowInventory(false);
        await SetAnimatorState("Flash", "FlashOut");
        FadeColor(Color.Black);
        SendCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_BUTLER");
        RoomStartDone();
    }

    async Chain Announce()
    {
        await ComeIn("butler", WP_BUTLER_1);
        await PlayDialog("ep3_butler_zizevaruv");
        ShowInventory(false);
        await MoveCharacter("butler", WP_BUTLER_2);
        SendCustomEvent("ZIZEVARUV_ROOM_CUTSCENE_ZIZUVURAZ");
    }

    async Chain Visit()
    {
        await ComeIn("Zizuvuraz", WP_ZIZUVURAZ_1);
        _ = PlayDialog("ep3_zizevaruv_zizuvuraz");
    }

    async Chain ComeIn([Names(Named.Character)] string who, SceneObject to)
    {
        await Delay(1);
        await MoveCharacter(who, to);
        await Delay(0.5f);
    }

    async Chain TalkOnWalking(SceneObject? to)
    {
        _ = MoveCharacter("Zizuvuraz", to);
        DialogResume();
    }

    async Chain Listen()
    {
        _ = PlayCharacterCustomAnimation("Zizuvuraz", "LookBack");
        DialogResume();
    }

    async Chain GoDark()
    {
        ShowInventory(false);
        ShowDialogueFrame(false);
        await SetAnimatorState("Blackscreen_zizevaruv", "BlackScreenIn");
        LoadRoom("ep3_startingStreet", fadeOut: false);
    }

    async Chain Exit()
    {
        CutsceneEnd();
        await ExitStopping(2, "FX_AMBIENCE_OUTSIDE_RAIN");
    }
}
