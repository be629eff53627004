/*
 * Leads into the hypnosis without any choice for the player. Start shows a title in the dark, then
 * the candle with two sentences that each wait for a click, and then the attic. After a pause
 * GoUnder changes the sound, has the doctor hold out the candle and loads the next room.
 */
namespace Lantern.Graphs;

/// <summary>A candle, two sentences, and a wait in the dusk.</summary>
public sealed class ep6_room_prehypnosis : Graph
{
    public required SceneObject ZizuvurazChair;
    /// <summary>
    /// The room sets this to 3; the 10 holds only where nothing else is given.
    /// </summary>
    public float First_Part_Duration = 10;
    public required SceneObject Candle;
    public required SceneObject FT;
    public required SceneObject FadeOutCandle;
    public required SceneObject Black_Matte;

    public ep6_room_prehypnosis() => OnRoom(AwakeInTheDark, Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        PlaySong("SILENCE_SONG", loop: false);
        PlaySound("AMB_PREHYPNOSIS", loop: true);
        CutsceneStart();
        await Delay(2);
        await ShowTitleUI("HYPNOTIZING1");
        _ = FadeIn(1);
        EnableObject(Candle);
        await Tell("HYPNOTIZING2");
        await Tell("HYPNOTIZING3");
        await SetAnimatorState(FadeOutCandle, "fadeout_candle");
        DisableObject(Candle);
        // Comes after the candle has gone, so the attic never shows round it.
        await SetAnimatorState(Black_Matte, "Lifts");
        DisableObject(Black_Matte);
        await Delay(First_Part_Duration);
        await GoUnder();
    }

    /// <summary>
    /// Shows one sentence and returns only after a click and the fade-out, so the next can use the
    /// same text object.
    /// </summary>
    async Chain Tell([Names(Named.Floating)] string words)
    {
        _ = ShowFloatingText(FT, words);
        await SetAnimatorState(FT, "FadeIn");
        await WaitForClick();
        CutsceneStart();
        await SetAnimatorState(FT, "FadeOut");
    }

    async Chain GoUnder()
    {
        // Starts before the old loop is stopped, so there is no silence between them.
        PlaySound("AMB_HYPNOSIS", loop: true);
        StopSound("AMB_PREHYPNOSIS", 12);
        await SetAnimatorState(ZizuvurazChair, "giving-candle");
        LoadRoom("ep6_hypnosis", fadeOut: true);
    }
}
