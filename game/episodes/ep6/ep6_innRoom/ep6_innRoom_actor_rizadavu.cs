/*
 * Answers a click on the patient with his conversation and serves two custom events of the
 * dialogue: a cough, and the moment when Zizuvuraz is let in from the landing.
 */
namespace Lantern.Graphs;

public sealed class ep6_innRoom_actor_rizadavu : Graph
{
    public required SceneObject RallyPointRizadavu;

    public ep6_innRoom_actor_rizadavu()
    {
        OnActor(() => Converse("ep6_rizadavu_innRoom"));
        OnCustomEvent("DLG_RIZADAVU_IR_COUGH", Cough);
        OnCustomEvent("DLG_RIZADAVU_IR_ZIZUVURAZ_MOVES", LetHimIn);
    }

    async Chain Cough()
    {
        PlaySound("SFX_COUGH");
        // Not awaited, so he coughs while the talk goes on.
        _ = SetAnimatorState("GFX_RIZADAVU_INNROOM", "illzorozazo-cough");
        DialogResume();
    }

    async Chain LetHimIn()
    {
        ShowDialogueFrame(false);
        CutsceneStart();
        DoorOpen("DOOR_INNROOM_MAP");
        await SetAnimatorState("fakeforeground", "fake-door-open");
        // The wall has faded by now, so the walk is seen. The obstacle may come only after it,
        // because the walk begins inside its area.
        await MoveCharacter("", RallyPointRizadavu);
        EnableObject("OBSTACLE_DOOR_INNROOM");
        _ = SetAnimatorState("fakeforeground", "Off");
        CutsceneEnd();
        FlagBoolSet("INN_ROOM_1ST_DIALOGUE_DONE", true);
        DialogResume();
    }
}
