namespace Lantern.Graphs;

/// <summary>The arrival: a walk, a look at the house, and the chapter's title over the dark.</summary>
public sealed class ep1_room_entrance : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;
    public required SceneObject wp1;

    public ep1_room_entrance()
    {
        OnRoom(Awake, Start, Exit, GiveDebugItems, onOwnObject: true);
        OnCustomEvent("TRANSLATE_TEXTS", ShowTitle);
    }

    async Chain Awake()
    {
        _ = FadeOut(0);
        await SpawnPlayer(Spawnpoints, "CoatVaraza", "coatVaraza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        _ = Arrive();
        PlaySong("MUSIC_NOCTURNE_PIANO", loop: true);
    }

    async Chain Arrive()
    {
        CutsceneStart();
        ShowInventory(false);
        await FadeIn(0.3f);
        _ = WalkUp();
        _ = LookUp();
        _ = LetCoachGo();
        await ShowMonologue("ENTRANCE_1");
        InventoryRemoveItem("INV_LENS");
        if (BothDone("THINK_ENTRANCE_1_DONE", "MOVE_TO_WP1_ENTRANCE_DONE"))
            await SeeHouse();
    }

    async Chain WalkUp()
    {
        await MoveCharacter("CoatVaraza", wp1);
        CharacterLookAtDirection("CoatVaraza", UpRight);
    }

    async Chain LookUp()
    {
        await Delay(3);
        if (BothDone("MOVE_TO_WP1_ENTRANCE_DONE", "THINK_ENTRANCE_1_DONE"))
            await SeeHouse();
    }

    async Chain LetCoachGo()
    {
        await Delay(2.5f);
        _ = SetAnimatorState(GetObjectByName("foreground"), "HorseMove");
    }

    async Chain SeeHouse()
    {
        _ = SetAnimatorState(GetObjectByName("RoomCamera"), "CameraMove");
        await Delay(3);
        await FadeOut(2);
        await Delay(1.5f);
        StopSong(2.5f);
        PlaySound("FX_FRONTDOOR_AMBIENCE", loop: true);
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        // whoever taps through the dark would never see the title
        await Delay(1);
        await WaitForClick();
        InventoryRemoveAllItems();
        LoadRoom("ep1_frontDoor", fadeOut: true);
    }

    async Chain ShowTitle()
    {
        EnableObject("blackscreen");
        ShowChapterTitle();
        // last: if he is leaving the game just now, this ends his way out, and the room with it
        _ = FadeIn(1);
    }

    async Chain Exit() => RoomExitDone();
}
