namespace Lantern;

/// <summary>The episodes of season two, a page for each, to go on with or to begin anew.</summary>
public class EpisodesMenu : Menu, ICarousel
{
    const float FadeSeconds = 1;
    const float DarkBehindQuestion = .7f;
    const string AfterMapping = "ep_after_mapping";

    int currentEpisodeIdx;
    bool navigatingNext;

    /// <summary>A question is open, or an episode begins: no page is turned under it.</summary>
    bool isDecided;

    public EpisodeSummary[] Episodes { get; set; } = [];
    public Button BtPrev { get; set; } = null!;
    public Button BtNext { get; set; } = null!;
    public Button BtContinue { get; set; } = null!;
    public Button BtRestart { get; set; } = null!;
    public Button BtBack { get; set; } = null!;

    protected virtual Season Season => Season.Two;

    EpisodeSummary Page => Episodes[currentEpisodeIdx];

    /// <summary>Only the page that lies still can be played, so it is the same when the dark has fallen.</summary>
    bool CanChoose => IsFree && !isDecided && Page is { Available: true, currentState: EpisodeSummary.SummaryStates.Idle };

    public void SwapToNext()
    {
        if (BtNext.Interactable)
            btNext_Click();
    }

    public void SwapToPrev()
    {
        if (BtPrev.Interactable)
            btPrev_Click();
    }

    public void btNext_Click() => TurnPage(forward: true);

    public void btPrev_Click() => TurnPage(forward: false);

    public void btContinue_Click()
    {
        if (!CanChoose)
            return;
        WatchForPause();
        Click();
        Begin(continue_fadeout_finished);
    }

    /// <summary>Asks first when something would be lost, or when the episode before it was not finished.</summary>
    public void btRestart_Click()
    {
        if (!CanChoose)
            return;
        Click();
        WatchForPause();
        var episode = Page.episodeName.ToUpperInvariant();
        if (Game.EpisodeHasSavegame(episode))
            Ask("EPISODEMENU_RESTARTMSG_" + episode, "EPISODEMENU_STARTOVER", "EPISODEMENU_POPUP_CANCEL");
        else if (currentEpisodeIdx == 0 || Episodes[currentEpisodeIdx - 1].Finished)
            onRestartAccept();
        else
            Ask("EPISODEMENU_WARN_" + episode, "EPISODEMENU_WARN_CONTINUE", "EPISODEMENU_WARN_CANCEL");
    }

    public void btBack_Click()
    {
        if (isDecided || !IsFree)
            return;
        EscapeWatcher.Remove();
        enableButtons(false);
        Go(Season.Menu);
    }

    protected override void Start() => StartRoutine(Open());

    IEnumerator<Wait?> Open()
    {
        StartRoutine(checkBackButtons());
        foreach (var page in Episodes)
        {
            page.FinishedApearing ??= onFinishedApearing;
            page.TriggerOnDisapearing ??= onTriggerOnDisapearing;
        }
        yield return Wait.For(() => Game.Ready);
        afterAnimState();
        yield return UntilOpen();
        // whoever was quicker than the light has already asked for another handler
        if (!isDecided)
            EscapeWatcher.Install(btBack_Click);
    }

    void afterAnimState()
    {
        foreach (var page in Episodes)
        {
            if (page == Page)
                page.Show();
            else
                page.Hide();
        }
        Offer(BtContinue, Page.Available && Game.EpisodeHasSavegame(Page.episodeName));
        Offer(BtRestart, Page.Available);
        Offer(BtNext, currentEpisodeIdx < Episodes.Length - 1);
        Offer(BtPrev, currentEpisodeIdx > 0);
        // the button under the pointer has gone
        if ((!BtNext.Interactable || !BtPrev.Interactable) && World.Current.Find<Controller>() is { } controller)
            Game.Input.SetCursorTexture(controller.CursorNormal);
    }

    static void Offer(Button button, bool offered)
    {
        button.Interactable = offered;
        button.Object.Active = offered;
    }

    void enableButtons(bool enabled)
    {
        foreach (var button in new[] { BtNext, BtContinue, BtRestart, BtPrev })
            button.Interactable = enabled;
    }

    void TurnPage(bool forward)
    {
        if (!IsFree || isDecided)
            return;
        navigatingNext = forward;
        Click();
        enableButtons(false);
        if (forward)
            Page.StartHideNext();
        else
            Page.StartHidePrevious();
    }

    void onFinishedApearing() => afterAnimState();

    /// <summary>The old page has given way.</summary>
    void onTriggerOnDisapearing()
    {
        currentEpisodeIdx = (currentEpisodeIdx + (navigatingNext ? 1 : -1) + Episodes.Length) % Episodes.Length;
        if (navigatingNext)
            Page.StartShowNext();
        else
            Page.StartShowPrevious();
        BtContinue.Object.Active = Page.Available && Game.EpisodeHasSavegame(Page.episodeName);
        BtRestart.Object.Active = Page.Available;
    }

    void Ask(string message, string yes, string no)
    {
        isDecided = true;
        Game.GameUI.ShowPupUp(message, yes, no, "", onRestartAccept, null, popup_Cancel);
    }

    void onRestartAccept() => Begin(restart_fadeout_finished, dark: isDecided ? DarkBehindQuestion : 0);

    void popup_Cancel()
    {
        isDecided = false;
        EscapeWatcher.Remove();
        EscapeWatcher.Install(btBack_Click);
    }

    /// <param name="dark">Behind the question that has just gone.</param>
    void Begin(GameManager.GameManagerEvent afterFade, float dark = 0)
    {
        isDecided = true;
        enableButtons(false);
        Game.GameUI.FadeOutFinished += afterFade;
        Game.GameUI.FadeOutFromMenu(FadeSeconds, dark);
    }

    void Remember()
    {
        Game.Stats.SetStatString(Season.Statistic, Page.episodeName);
        Game.Savegame.SaveStats();
        SaveMenus();
    }

    void continue_fadeout_finished()
    {
        Remember();
        Game.GameUI.FadeOutFinished -= continue_fadeout_finished;
        Game.SwitchEpisodeAndContinueGame(Page.episodeName, false);
    }

    /// <summary>Whoever plays with a game controller is shown once what it does.</summary>
    void restart_fadeout_finished()
    {
        Remember();
        Game.GameUI.FadeOutFinished -= restart_fadeout_finished;
        if (!HasGameController || Game.Flags.GetFlagString(AfterMapping) == "mapping_already_shown")
        {
            Game.SwitchEpisodeAndNewGame(Page.episodeName, false);
            return;
        }
        Game.Flags.SetFlagString(AfterMapping, Page.episodeName.ToUpperInvariant());
        Game.LoadRoom("general_mapping", false);
    }
}
