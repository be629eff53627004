/*
 * Plays the beach memory from white to white: fade in, dialog, fade out, then the crows' state
 * Pass starts on the faded screen. Four seconds later the forest loads without another fade.
 */
namespace Lantern.Graphs;

public sealed class ep8_f3Beach : PausingMemoryGraph
{
    public ep8_f3Beach() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        // So long that a fade begun with it hardly moves.
        SetFadeDuration(9999999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("AMB_CLIFF", loop: true);
        await Delay(4);
        FadeColor(Color.White);
        await FadeIn(4);
        await Delay(4);
        await PlayDialog("ep8_beach_all");
        ShowInventory(false);
        await Delay(4);
        CutsceneEnd();
        StopSound("AMB_CLIFF", 5);
        await FadeOut(3);
        _ = SetAnimatorState("GFX_WHITE_CROWS", "Pass");
        await Delay(4);
        LoadRoom("ep8_dForest1", fadeOut: false);
    }
}
