/*
 * Runs the ceremony from black screen to stage. Awake places the player and holds the darkness;
 * Start shows a title, fades in on the distant rite and dissolves it, then frees the player while
 * Chant goes through the verses. When the last verse is over the next room loads by itself,
 * wherever he has walked.
 */
namespace Lantern.Graphs;

/// <summary>A title over black, drums, and the twelve verses of the custom. He may walk about meanwhile.</summary>
public sealed class ep0_room_ceremony : Graph
{
    /// <summary>The room's own fade-in is so slow that the screen stays black.</summary>
    const float StaysBlack = 999999;

    public required List<SceneObject> Spawn_Points;
    public required SceneObject CHORUS_FLOATING_TEXT;
    public float CHORUS_PHRASE_DURATION = 3;

    public ep0_room_ceremony() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnPlayer(Spawn_Points, "Unknown", "Unknown1");
        SetFadeDuration(StaysBlack);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        CutsceneStart();
        ShowInventory(false);
        PlaySong("GAMEPLAY_1", loop: true);
        await Delay(4);
        await ShowTitleUI("TEXT_IN_BLACK");
        await Delay(1);
        await FadeIn(1);
        PlaySound("SFX_DRUMS");
        await Delay(2);
        // Only the second fade is awaited, so both layers vanish in the same second and are then
        // made invisible.
        _ = ChangeSpriteRendererColor("FOCO_RITUALFAR", Color.White with { A = 0 }, 1);
        await ChangeSpriteRendererColor("SCN_RITUALFAR", Color.White with { A = 0 }, 1);
        MakeInvisible("SCN_RITUALFAR");
        MakeInvisible("FOCO_RITUALFAR");
        await Delay(.5f);
        // Control returns before the chant, which is why he can walk during it.
        CutsceneEnd();
        await Delay(1.5f);
        await Chant();
        // Without this the fade-out to the stage would still use the huge duration from Awake.
        SetFadeDuration(1);
        LoadRoom("ep0_stage", fadeOut: true);
    }

    async Chain Chant()
    {
        await Verse("Chorus 1", "CHORUS_1");
        await Verse("Chorus 1", "CHORUS_2");
        await Verse("Chorus 2", "CHORUS_3");
        await Verse("Chorus 2", "CHORUS_4", pause: 1);
        await Verse("Chorus 4", "CHORUS_5");
        await Verse("Chorus 4", "CHORUS_6", pause: 1);
        await Verse("Chorus 5", "CHORUS_7");
        await Verse("Chorus 5", "CHORUS_8");
        await Verse("Chorus 5", "CHORUS_9");
        await Verse("Chorus 5", "CHORUS_10", pause: 1);
        await Verse("Chorus 1", "CHORUS_11");
        await Verse("Chorus 1", "CHORUS_12", pause: 1);
    }

    async Chain Verse(string gesture, [Names(Named.Floating)] string phrase, float pause = 0)
    {
        // The gesture is awaited, so the words come only once it is reached. With a second for the
        // gesture and 3 for the phrase, a verse lasts about 4 seconds; twelve verses and four
        // one-second pauses make about 52.
        await SetState("SCN_CHORUS_RITUAL", gesture);
        await ShowFloatingText(CHORUS_FLOATING_TEXT, phrase, CHORUS_PHRASE_DURATION);
        await Delay(pause);
    }
}
