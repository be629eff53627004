/*
 * Plays the scene after the mask is taken, from the machine's stop to the woman's appearance, and
 * raises Out for whoever started it through In. She is enabled after the dimming has finished and
 * her steps have sounded to the end, so she is never seen to arrive.
 */
namespace Lantern.Graphs;

/// <summary>The machine runs down, the light fails, and when it comes back he is not alone.</summary>
public sealed class ep5_hideout_mask_cts : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        CutsceneStart();
        PlaySong("SILENCE_SONG", false);
        StopSound("FX_MACHINE_RUNNING", .5f);
        PlaySound("FX_MACHINE_SHUTDOWN");
        _ = SetState("SCN_MACHINE", "stopping");
        EnableObject("INT_THING_BODY");
        await Delay(1);
        CharacterLookAt("Zizuvuraz", "AFTERMACHINE_LOOKAT");
        await SetAnimatorState("CANDLE_DIM_EFFECT", "Dimming");
        _ = SetAnimatorState("GFX_FOOTPRINTS", "Come");
        await PlaySoundToEnd("SFX_PRAYING_WOMAN_STEPS");
        EnableObjects("PRAYING_WOMAN", "PrayingWomanObstacle");
        await Delay(1);
        // Not awaited, so control returns and Out is raised while the light is still coming back.
        _ = Brighten();
        CutsceneEnd();
        Raise(Out);
    }

    async Chain Brighten()
    {
        await SetAnimatorState("CANDLE_DIM_EFFECT", "Back");
        PlaySound("SFX_FEAR_PRAYING_WOMAN");
        PlaySound("SFX_PRAYING_WOMAN_PRAISE", FindObject("PRAYING_WOMAN"), loop: true);
        PlaySound("AMB_FEAR_PRAYING_WOMAN");
    }
}
