/*
 * Plays the stage's opening. Awake places the player and sets a fade so long that the screen stays
 * dark; Start then arranges the scene in that darkness, fades in, lets Chant show four phrases one
 * after another, and gives control back. It also resets the drum counter that the dish graph
 * counts up.
 */
namespace Lantern.Graphs;

/// <summary>The stage comes out of the dark, and the chorus sends him to the master.</summary>
public sealed class ep0_room_ending : Graph
{
    /// <summary>The room's own fade-in is so slow that the screen stays black.</summary>
    const float StaysBlack = 9000;

    public required List<SceneObject> Spawn_Points;
    public required SceneObject Chorus_Floating_Text;
    public float CHORUS_PHRASE_DURATION;

    public ep0_room_ending() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnPlayer(Spawn_Points, "Unknown", "Unknown1");
        SetFadeDuration(StaysBlack);
        DeactivateParticleEmitter("SCN_TORCHPARTICLES");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        CutsceneStart();
        // The dishes add one before playing their drums, so the first one lit must find 0 here to
        // play number 1.
        FlagNumberSet("CHORUS_DRUM_ORDER", 0);
        ShowInventory(false);
        PlaySound("SFX_AUDIENCE_SHIFTS");
        await Delay(4);
        _ = SetState("SCN_MASTER", "idle-torch");
        ActivateParticleEmitter("SCN_TORCHPARTICLES_MASTER", "AfterPlayer", 2);
        // Replaces the 9000 set in Awake before the picture is asked to appear.
        SetFadeDuration(1);
        await FadeIn(2);
        await Delay(2);
        await Chant();
        await Delay(.5f);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain Chant()
    {
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_01", CHORUS_PHRASE_DURATION);
        await DelayFrame();
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_02", CHORUS_PHRASE_DURATION);
        await DelayFrame();
        // Not awaited, so the gesture and the third phrase begin together.
        _ = SetState("SCN_CHORUS", "Chorus 2");
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_03", CHORUS_PHRASE_DURATION);
        await DelayFrame();
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_04", CHORUS_PHRASE_DURATION);
        _ = SetState("SCN_CHORUS", "Chorus 1");
    }
}
