/*
 * Plays the evening scene from start to finish: a dialogue, a walk to RizadavuRP, the passing of
 * the paper, then ep6_libraryConversation. TurnRound breaks in when RIZADAVU_LOOK_ZIZUVURAZ is
 * raised, and has to end with DialogResume so that the talk can go on.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_closedRoomDiary : ManorRoomGraph
{
    public required SceneObject RizadavuRP;

    public ep6_room_closedRoomDiary() => OnCustomEvent("RIZADAVU_LOOK_ZIZUVURAZ", TurnRound);

    protected override void Arrange()
    {
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM_DIARY", "idle");
        // An unsolved puzzle leaves the shutter as it was built. Once solved, it stands Open, or
        // Thrown if SWITCH_4_STATE is SideB, so the evening keeps to what was done by day.
        if (FlagBoolCheck("SILHOUETTES_SOLVED"))
            _ = SetState("GFX_SHUTTER_EVENING", FlagStringCheck("SWITCH_4_STATE", "SideB") ? "Thrown" : "Open");
    }

    protected override async Chain Start()
    {
        HushMusic();
        ShowInventory(false);
        CutsceneStart();
        await Delay(1.2f);
        await PlayDialog("ep6_closedRoomDiary");
        CutsceneStart();
        ShowInventory(false);
        await Delay(1.2f);
        await MoveCharacter("Zizuvuraz", RizadavuRP);
        await Delay(.7f);
        await SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM_DIARY", "takepaper");
        await Delay(.7f);
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.NormalRight);
        await SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM_DIARY", "paper-pong");
        ShowInventory(false);
        LoadRoom("ep6_libraryConversation", true);
    }

    async Chain TurnRound()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        await SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM_DIARY", "idle-left");
        await Delay(.7f);
        ShowDialogueFrame(true);
        DialogResume();
    }
}
