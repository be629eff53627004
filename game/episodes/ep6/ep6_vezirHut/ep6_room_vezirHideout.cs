namespace Lantern.Graphs;

/// <summary>Four lines in the dark, then the hut, and nobody in it.</summary>
public sealed class ep6_room_vezirHideout : Graph
{
    public required SceneObject zizuvuraz_sp;
    public float IntervalBetweenSentence;
    public required SceneObject BlackMate;
    public required SceneObject FT4;
    public required SceneObject FT3;
    public required SceneObject FT2;
    public required SceneObject FT1;
    public float IntervalForLastSentence = 1.5f;
    public float Pause_before_initial_dlg = 1.5f;

    public ep6_room_vezirHideout() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_KOHNEHUT"));

    Chain Awake()
    {
        // the titles leave an endless fade behind
        SetFadeDuration(1);
        _ = ShowFloatingText(FT1, "FT_TEXT1");
        _ = ShowFloatingText(FT2, "FT_TEXT2");
        _ = ShowFloatingText(FT3, "FT_TEXT3");
        _ = ShowFloatingText(FT4, "FT_TEXT4");
        return AwakeWith([zizuvuraz_sp], "Zizuvuraz", "zizuvuraz");
    }

    async Chain Start()
    {
        PlaySound("AMB_SOFT_WIND", loop: true);
        CutsceneStart();
        ShowInventory(false);
        await Delay(2);
        await TellLines();
        PlaySound("SFX_HIT_1");
        PlaySound("AMB_KOHNEHUT", loop: true);
        StopSound("AMB_SOFT_WIND");
        await SetAnimatorState(BlackMate, "FadeIn_VezirHut");
        await Delay(Pause_before_initial_dlg);
        await PlayDialog("ep6_vezir_hideout_initial_dlg");
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain TellLines()
    {
        foreach (var line in new[] { FT1, FT2, FT3, FT4 })
        {
            await SetAnimatorState(line, "FadeIn");
            await Delay(line == FT4 ? IntervalForLastSentence + 1 : IntervalBetweenSentence);
        }
        foreach (var line in new[] { FT1, FT3, FT4 })
            _ = SetAnimatorState(line, "FadeOut");
        await SetAnimatorState(FT2, "FadeOut");
    }
}
