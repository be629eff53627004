namespace Lantern.Graphs;

/// <summary>The episode is over; what follows is offered while the slides go round.</summary>
public sealed class ep1_credits : Graph
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;

    public ep1_credits()
    {
        OnRoom(Awake, Start, async () => RoomExitDone(), onOwnObject: true);
        OnCustomEvent("TRANSLATE_TEXTS", Label);
        OnCustomEvent("START_CREDITS", ShowSlides);
    }

    async Chain Awake()
    {
        StatBoolSet("EP1_FINISHED", true);
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        AchGrant(AchievementIds.ACHIEVEMENT_22);
        AchCheck(AchievementIds.ACHIEVEMENT_33);
        PlaySong("CREDITS", loop: true);
        ShowInventory(false);
        await FadeIn(6);
        SendCustomEvent("START_CREDITS", toAll: true);
        RoomStartDone();
    }

    /// <summary>Where one of the three is missing, those after it stay without words.</summary>
    async Chain Label()
    {
        if (FindObject("FT_ADVENTURECONTINUES") is not { } continues)
            return;
        _ = ShowFloatingText(continues, "CREDITS_ADVENTURECONTINUES");
        if (FindObject("INT_NEXTEPISODE") is not { } next)
            return;
        _ = ShowFloatingText(next, "CREDITS_NEXTEPISODE");
        if (FindObject("INT_BACKTOMENU") is { } back)
            _ = ShowFloatingText(back, "BACK_TO_MENU");
    }

    async Chain ShowSlides()
    {
        while (true)
        {
            await Show(Slide0, 6);
            await Show(Slide1, 9);
            await Show(Slide2, 9);
        }
    }

    async Chain Show(SceneObject slide, float seconds)
    {
        _ = SetAnimatorState(slide, "Slide Fade In");
        await Delay(seconds);
        await SetAnimatorState(slide, "Slide Fade Out");
    }
}
