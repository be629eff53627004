/*
 * Plays the scene that follows the solved radio puzzle, called by ep6_room_attic as the room
 * starts. In runs from the first thought to the loading of ep6_prehypnosis, with SwitchOff
 * silencing the set before the dialog.
 */
namespace Lantern.Graphs;

/// <summary>They listen together, and Rizadavu finishes one sentence too many.</summary>
public sealed class ep6_attic_cts_radio_resolved : Graph
{
    public async Chain In()
    {
        CutsceneStart();
        PlaySound("SFX_RADIO_SOLVED", loop: true);
        await Think("RADIO_RESOLVED_PHRASE1");
        await Delay(1.5f);
        await Think("RADIO_RESOLVED_PHRASE2");
        await FadeOut(1.5f);
        await Delay(1);
        // Done while the screen is dark, so that he is simply there when it clears.
        EnableAllChildren("RIZADAVU_ATTIC");
        _ = PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        await FadeIn(1.5f);
        await SwitchOff();
        await PlayDialog("ep6_rizadavu_attic");
        CutsceneEnd();
        LoadRoom("ep6_prehypnosis", true);
    }

    /// <summary>
    /// Takes five seconds in all. It also ends the loop that In started, which would otherwise play
    /// on under the dialog.
    /// </summary>
    async Chain SwitchOff()
    {
        await Delay(3);
        StopSound("SFX_STATIC_NOISE");
        await Delay(1);
        PlaySound("SFX_RADIO_LEVER_OFF");
        _ = SetState("GFX_RADIO_BG", "Off");
        StopSound("AMB_RADIO_ON");
        StopSound("SFX_RADIO_SOLVED");
        _ = PlayCharacterAnimation("", PickPong, Orientation.UpLeft, backToIdle: true);
        await Delay(1);
        _ = PlayCharacterAnimation("", Idle, Orientation.UpLeft, backToIdle: true);
    }
}
