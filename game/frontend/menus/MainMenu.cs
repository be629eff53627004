namespace Lantern;

/// <summary>The main menu of season two. One button goes on with the episode that was played last, or begins the first.</summary>
public class MainMenu : Menu
{
    const float FadeSeconds = 1;
    const float Refresh = .5f;
    const string MappingRoom = "general_mapping";

    string? continueEp;
    string continueTextId = "MAINMENU_NEWGAME";

    /// <summary>The player has begun to play: nothing else counts any more.</summary>
    bool cont;

    public Label? ContinueBtTextPC { get; set; }
    public Label? ContinueBtTextMobile { get; set; }
    public Label? ContinueBtTextConsole { get; set; }
    public SceneObject? panelPC { get; set; }
    public SceneObject? panelMobile { get; set; }
    public SceneObject? panelConsole { get; set; }

    protected virtual Season Season => Season.Two;

    IEnumerable<Label> Labels => new[] { ContinueBtTextPC, ContinueBtTextMobile, ContinueBtTextConsole }.OfType<Label>();

    bool CanChoose => IsFree && !cont;

    public void Continue_Click()
    {
        if (!CanChoose || !Game.EpisodeAvailable(LastEpisode() ?? Season.FirstEpisode))
            return;
        WatchForPause();
        cont = true;
        continueEp = LastEpisode();
        Click();
        Game.GameUI.FadeOutFinished += continueEp == null ? newgame_fadeout_finished : continue_fadeout_finished;
        Game.GameUI.FadeOut(FadeSeconds);
    }

    public void Episodes_Click() => Leave(Season.Episodes);

    public void Extras_Click() => Leave(Season.Extras);

    public void Back_Click() => Leave(Season.Selector);

    public void Quit_Click()
    {
        if (!CanChoose)
            return;
        Click();
        World.Current.Machine.Quit();
    }

    public void Options_Click()
    {
        if (!CanChoose || !IsPlayed)
            return;
        StopRoutines();
        Click();
        Game.GameUI.ShowOptions(onOptionsHidden);
    }

    public void onOptionsHidden()
    {
        Game.Logic.Resume();
        BeginWithOptions();
        WatchForBack();
    }

    protected override void Start() => StartRoutine(Open());

    protected override void OnDestroy()
    {
        World.Current.SceneLoaded -= onSceneLoaded;
        if (Game.Locazalization is { } locale)
            locale.OnLanguageChange -= localizeNewGameButton;
    }

    protected virtual void Prepare() { }

    IEnumerator<Wait?> Open()
    {
        StartRoutine(RefreshPanels());
        while (!Game.Ready)
            yield return Wait.Frame;
        Prepare();
        // loading takes the record's previous room for the current one, and the extras would believe that he comes from there
        var here = Game.CurrentRoomName;
        Game.LoadSavegame();
        Game.CurrentRoomName = here;
        ReadStatistic();
        Game.Locazalization.OnLanguageChange += localizeNewGameButton;
        World.Current.SceneLoaded += onSceneLoaded;
        WatchForBack();
    }

    IEnumerator<Wait?> RefreshPanels()
    {
        while (true)
        {
            panelPC?.Active = false;
            panelMobile?.Active = true;
            panelConsole?.Active = false;
            if (Season.CanBeChosen)
            {
                backButton?.Active = true;
                backButtonPs4?.Active = false;
                backButtonOtherConsoles?.Active = false;
            }
            yield return Wait.Seconds(Refresh);
        }
    }

    void WatchForBack()
    {
        if (Season.CanBeChosen)
            EscapeWatcher.Install(Back_Click);
    }

    void onSceneLoaded(string scene)
    {
        if (scene == Season.Menu)
            ReadStatistic();
    }

    void ReadStatistic()
    {
        continueEp = LastEpisode();
        continueTextId = continueEp != null && Game.EpisodeHasSavegame(continueEp) ? "MAINMENU_CONTINUE" : "MAINMENU_NEWGAME";
        localizeNewGameButton();
        foreach (var label in Labels)
            label.Object.GetAbove<Button>()?.Interactable = Game.EpisodeAvailable(continueEp ?? Season.FirstEpisode);
    }

    /// <summary>Where the statistic names none that this build holds, a first episode that was begun goes on: a new game would wipe it unasked.</summary>
    string? LastEpisode()
    {
        if (Game.Stats.GetStatString(Season.Statistic) is { Length: > 0 } last && Game.EpisodeAvailable(last))
            return last;
        return Game.EpisodeAvailable(Season.FirstEpisode) && Game.EpisodeHasSavegame(Season.FirstEpisode) ? Season.FirstEpisode : null;
    }

    void localizeNewGameButton()
    {
        foreach (var label in Labels)
            label.Text = Game.Locazalization.Localize(continueTextId);
    }

    void Leave(string room)
    {
        if (!CanChoose)
            return;
        EscapeWatcher.Remove();
        Go(room);
    }

    void continue_fadeout_finished()
    {
        Game.GameUI.FadeOutFinished -= continue_fadeout_finished;
        Game.SwitchEpisodeAndContinueGame(continueEp!, false);
    }

    /// <summary>Whoever plays with a game controller is shown first what it does.</summary>
    void newgame_fadeout_finished()
    {
        Game.GameUI.FadeOutFinished -= newgame_fadeout_finished;
        continueEp = Season.FirstEpisode;
        Game.Stats.SetStatString(Season.Statistic, continueEp);
        Game.Savegame.SaveStats();
        SaveMenus();
        if (World.Current.Devices.Pad.Joysticks.Count == 0)
        {
            Game.SwitchEpisodeAndNewGame(continueEp, false);
            return;
        }
        Game.Flags.SetFlagString("ep_after_mapping", continueEp);
        Game.LoadRoom(MappingRoom, false);
    }
}
