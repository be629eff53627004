/*
 * Wakes the player after the hypnosis. Awake puts the title into its text object, and Start claps,
 * shows and fades that title, lifts the black sheet, plays the dialogue and loads the inn room.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_posthypnosis : Graph
{
    public float Pre_dialogue_Delay = 2;
    public required SceneObject FT_WAKEUP;
    public required SceneObject BlackMate;

    public ep6_room_posthypnosis() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        _ = ShowFloatingText(FT_WAKEUP, "WAKE_UP_TITLE");
        SetFadeDuration(.01f);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        CutsceneStart();
        ShowInventory(false);
        PlaySound("SFX_CLAP");
        await SetAnimatorState(FT_WAKEUP, "To-Visible");
        await Delay(1);
        await SetAnimatorState(FT_WAKEUP, "To-Invisible");
        // In spite of its name the state takes the sheet from 1 to 0; it is the attic that fades
        // in.
        await SetAnimatorState(BlackMate, "FadeIn");
        await Delay(Pre_dialogue_Delay);
        await PlayDialog("ep6_posthypnosis");
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep6_innRoom", fadeOut: true);
    }
}
