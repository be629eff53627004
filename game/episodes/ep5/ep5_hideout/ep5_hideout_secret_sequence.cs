/*
 * Plays the flashback from start to end and then raises Out. Its cards are switched on and off
 * while the screen is faded out, so the changes are not seen.
 */
namespace Lantern.Graphs;

/// <summary>What the room remembers: Vezir, trying on the mask.</summary>
public sealed class ep5_hideout_secret_sequence : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        CutsceneStart();
        ShowInventory(false);
        await Delay(1.5f);
        PlaySound("SFX_SECRET_FLASHBACK");
        FadeColor(Color.White);
        await FadeOut(2);
        EnableObjects("HideOut-flashback", "GFX_VEZIR_SECRET");
        await FadeIn(1);
        await Delay(1.5f);
        await PlayDialog("ep5_secret_dialogue");
        // Set again after the dialogue, so that the inventory stays away while the mask is put on.
        ShowInventory(false);
        await Delay(1.5f);
        await SetAnimatorState("GFX_VEZIR_SECRET", "put-mask");
        DisableObject("GFX_VEZIR_SECRET");
        EnableObject("mask-flashback");
        await PlaySoundToEnd("SFX_SECRET_SEQUENCE_FANFARE");
        await FadeOut(1);
        DisableObjects("HideOut-flashback", "mask-flashback");
        ShowInventory(true);
        PlaySound("SFX_SECRET_FLASHBACK");
        await FadeIn(2);
        // White lasts until the final fade is over; without this reset later fades would be white
        // too.
        FadeColor(Color.Black);
        CutsceneEnd();
        Raise(Out);
    }
}
