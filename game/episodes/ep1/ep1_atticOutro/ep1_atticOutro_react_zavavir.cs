namespace Lantern.Graphs;

/// <summary>Three letters, read to the end; then they come in.</summary>
public sealed class ep1_atticOutro_react_zavavir : Graph
{
    public SceneObject? PositionFakePlayer1;
    public SceneObject? PositionFakePlayer2;
    public SceneObject? PositionFakePlayer3;

    bool lowFq = true;
    bool highFq = true;
    bool hasTriedToStop;

    public ep1_atticOutro_react_zavavir() => OnReact(ReadToTheEnd);

    async Chain ReadToTheEnd()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        await Delay(0.2f);
        await PlayCharacterAnimation("Varaza", PickPong);
        await Think("ZAVAVIR_DESC_3");
        await ShowPaperUI("ATTIC_LETTER_1", hideOnSkip: false);
        Pose("FakePlayer1", PositionFakePlayer1);
        _ = TickSlowly();
        await StopIfHeCan();
        await ShowPaperUI("ATTIC_LETTER_2", PaperSound.Passing, hideOnSkip: false);
        await StopIfHeCan();
        lowFq = false;
        _ = TickFast();
        await ShowLastPage("ATTIC_LETTER_3", PaperSound.Passing);
        highFq = false;
        await Delay(0.5f);
        await LetThemIn();
        await ShowWhatIsLeft();
        StatBoolSet("NOTE_1_9", true);
        LoadRoom("ep1_credits", fadeOut: true);
    }

    /// <summary>He can put a letter down, but not leave it there. The second time he knows that.</summary>
    async Chain StopIfHeCan()
    {
        if (!HasPutPaperDown)
            return;
        await HidePaperUI();
        await (hasTriedToStop ? Delay(1.5f) : Think("ATTIC_LETTER_PUT_DOWN"));
        hasTriedToStop = true;
    }

    async Chain LetThemIn()
    {
        StopSong(0);
        PlaySound("FX_WINDOW_BREAK");
        PlaySound("FX_SCARY_OVERWHELM_1");
        await HidePaperUI();
        ShowInventory(false);
        _ = SetAnimatorState("CrowsComingWindow", "WindowBroken");
        PlaySound("FX_SCARY_HIT_3");
        PlaySound("FX_CROWS_ENTERING_2");
        await Delay(2.7f);
        await FadeOut(0.3f);
        EnableObject("WINDOW_BROKEN");
        DisableObject("CrowsComingWindow");
        Pose("FakePlayer2", PositionFakePlayer2);
        _ = SetAnimatorState("CrowsEatingBlood_1", "CrowsEatingBlood");
        _ = SetAnimatorState("CrowsEatingBlood_2", "CrowsEatingBlood");
        _ = SetAnimatorState("CrowsEating_1", "CrowsEating");
        _ = SetAnimatorState("CrowsEating_2", "CrowsEating");
        EnableAllChildren("Crows_1");
        _ = FadeIn(0.3f);
        await Delay(2.7f);
    }

    async Chain ShowWhatIsLeft()
    {
        PlaySound("FX_SCARY_HIT_3");
        await FadeOut(0.3f);
        Pose("FakePlayer3", PositionFakePlayer3);
        EnableAllChildren("Crows_2");
        await FadeIn(0.3f);
        await Delay(4);
        StopSound("FX_SCARY_OVERWHELM_1");
        PlaySound("FX_SCARY_HIT_5");
        EnableObjects("blackscreen_ao", "Title");
        await Delay(3);
    }

    void Pose(string state, SceneObject? place)
    {
        _ = PlayCharacterCustomAnimation("Varaza", state);
        if (place != null)
            TeleportCharacter("Varaza", place);
    }

    async Chain TickSlowly()
    {
        while (lowFq)
        {
            PlaySound("FX_CROW_TICTIC");
            await Delay(RandomBool() ? 4 : 6);
        }
    }

    async Chain TickFast()
    {
        while (highFq)
        {
            PlaySound("FX_CROW_TICTIC");
            await Delay(RandomBool() ? 1 : 2);
        }
    }
}
