namespace Lantern.Graphs;

/// <summary>The hall: Mother Elizabeth writes, and lets nobody pass in a coat. When she has gone, her key and her list lie on the desk.</summary>
public sealed class ep2_room_hall : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject spawnpoint;
    public required SceneObject wp_coat_1;
    public required SceneObject wp_coat_2;

    public ep2_room_hall()
    {
        OnRoom(Awake, Start, () => ExitStopping(0, "FX_ROOM_HALL_WRITING"), GiveDebugItems);
        OnCustomEvent("MOTHERELIZABETH_STOP_WRITTING", LookUp);
        OnCustomEvent("MOTHERELIZABETH_WRITTING", WriteOn);
        OnCustomEvent("MOTHERELIZABETH_WRITTING_AGAIN", DipThePen);
        OnCustomEvent("VARAZA_HANGING_COAT", HangCoat);
        OnCustomEvent("TAKE_BIBLE", TakeBible);
    }

    async Chain Awake()
    {
        await SpawnDressed(Spawpoints);
        if (AllFlags("COAT_HANG_EP2", "MOTHER_ELIZABETH_GONE"))
            DisableObjects("ACT_MOTHER_ELIZABETH", "GFX_MOTHER_ELIZABETH");
        else
            _ = SetAnimatorState("GFX_MOTHER_ELIZABETH", "MotherElizabethWritting");
        if (FlagBoolCheck("COAT_HANG_EP2"))
            OpenCorridors();
        RoomAwakeDone();
    }

    async Chain Start()
    {
        var gone = FlagBoolCheck("MOTHER_ELIZABETH_GONE");
        if (gone && Once("mother_elizabeth_gone_first_time"))
            EnableObjects("monsignorkey_scene", "INT_MONSIGNOR_KEY", "INT_ELISABETH_NOTE");
        await PlayMusic();
        if (!gone)
            PlaySound("FX_ROOM_HALL_WRITING", loop: true);
        RoomStartDone();
    }

    async Chain LookUp()
    {
        StopSound("FX_ROOM_HALL_WRITING");
        ShowTalk(true);
        CutsceneStart();
        _ = SetAnimatorState("GFX_MOTHER_ELIZABETH", "MotherElizabethInterrupted");
        BackToTalk(frame: true);
    }

    async Chain WriteOn()
    {
        PlaySound("FX_ROOM_HALL_WRITING", loop: true);
        ShowTalk(false);
        CutsceneStart();
        _ = SetAnimatorState("GFX_MOTHER_ELIZABETH", "MotherElizabethWritting");
        BackToTalk(frame: false);
    }

    async Chain DipThePen()
    {
        ShowTalk(false);
        CutsceneStart();
        await SetAnimatorState("GFX_MOTHER_ELIZABETH", "MotherElizabethWrittingAgain");
        BackToTalk(frame: false);
    }

    async Chain HangCoat()
    {
        ShowTalk(false);
        CutsceneStart();
        await MoveCharacter("CoatVaraza", wp_coat_1);
        CharacterLookAtDirection("CoatVaraza", Left);
        await Delay(.3f);
        await MoveCharacter("CoatVaraza", wp_coat_2);
        CharacterLookAtDirection("CoatVaraza", UpRight);
        await PlayCharacterCustomAnimation("CoatVaraza", "TakeCoatOff");
        ChangeAnimatorController("", "IN_HIS_SUIT");
        await PlayCharacterCustomAnimation("CoatVaraza", "HangsCoatUp");
        await ChangeInTheDark();
        await MoveCharacter("Varaza", wp_coat_1);
        FlagBoolSet("COAT_HANG_EP2", true);
        OpenCorridors();
        BackToTalk(frame: false);
    }

    async Chain ChangeInTheDark()
    {
        _ = FadeOut(.3f);
        await PlaySoundToEnd("FX_ROOM_MONSIGNOR_CLOTHES");
        EnableAllChildren("DECO_HANGER");
        EnableObject("mc_Clothes");
        DestroyCharacter("CoatVaraza");
        await SpawnVaraza([spawnpoint]);
        await FadeIn(.3f);
    }

    async Chain TakeBible()
    {
        ShowTalk(false);
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing, Orientation.NormalRight);
        InventoryAddItem("INV_BIBLE");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.NormalRight);
        BackToTalk(frame: false);
    }

    static void OpenCorridors()
    {
        DoorOpen("DOOR_HALL_PATIENTSCORRIDOR");
        DoorOpen("DOOR_HALL_FIRSTFLOORCORRIDOR");
    }
}
