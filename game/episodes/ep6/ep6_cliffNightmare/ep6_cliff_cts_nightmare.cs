/*
 * Plays the dream in order: date title, fade-in, a pause of Birds_Duration, the dissolve awaited
 * to its end, then ep6_innRoom.
 */
namespace Lantern.Graphs;

public sealed class ep6_cliff_cts_nightmare : Graph
{
    public async Chain In(float Birds_Duration, float Fade_In_Duration)
    {
        CutsceneStart();
        await ShowTitleUI("NIGHTMARE_DATE");
        await FadeIn(Fade_In_Duration);
        await Delay(Birds_Duration);
        await SetAnimatorState("NIGHTMARE-CTS-ZIZUVURAZ-GFX", "Zizuvuraz-dissolves");
        CutsceneEnd();
        LoadRoom("ep6_innRoom", fadeOut: true);
    }
}
