namespace Lantern;

// Out of the story, by the pause menu or the window's cross. Whoever would lose something is asked first.
public sealed partial class LogicManager
{
    const float LeavingSeconds = 1;
    const float DarkBehindMenu = .84f;

    bool isLeaving;
    bool isAsked;

    /// <summary>The window was closed during a fade, which nothing can interrupt.</summary>
    bool isClosing;

    /// <summary>He has been told what he loses.</summary>
    bool isSure;
    Action exit = GoToMenu;

    /// <summary>He can do something, or choose an answer.</summary>
    internal bool IsPlayersTurn =>
        (IsFree && !CustceneEnabled || CurrentState == LogicStates.DialogChoices)
        && Game.CurrentRoom is { CurrState: Room.RoomStates.GRAPH_START or Room.RoomStates.PLAYING };

    /// <summary>To the main menu of the season.</summary>
    public void ExitFromPause() => LeaveBy(GoToMenu);

    /// <summary>The player has closed the window. False: the game asks him, or is about to close by itself. The second time it closes in any case.</summary>
    public bool MayClose()
    {
        if (isLeaving && exit == GoToMenu)
        {
            // what he does in the room comes to rest until it is dark
            exit = World.Current.Machine.Quit;
            return false;
        }
        if (isLeaving || isAsked || isClosing || !Game.LosesByLeaving)
            return true;
        isClosing = !IsPaused && !Game.CanPause;
        if (isClosing)
            return false;
        if (!IsPaused)
            EscapeWatcher.Tell("DoTogglePause");
        UI.CloseOptions();
        if (IsPaused)
            LeaveBy(World.Current.Machine.Quit);
        return false;
    }

    void CloseAfterFade()
    {
        if (!isClosing || !Game.CanPause && Game.LosesByLeaving)
            return;
        isClosing = false;
        if (MayClose())
            World.Current.Machine.Quit();
    }

    void LeaveBy(Action way)
    {
        if (isLeaving || isAsked)
            return;
        (exit, isSure) = (way, false);
        // a text is read for him while it grows dark, and then the room may come to rest
        if (Game.LosesByLeaving && !(IsReading && Game.CurrentRoom is { PersistantRoom: true }))
            AskFirst();
        else
            Leave();
    }

    void AskFirst()
    {
        isAsked = true;
        EscapeWatcher.Remove();
        UI.ShowPupUp(Game.IsKept ? "LEAVING_LOSES" : "LEAVING_ENDS", "PAUSE_EXIT", "LEAVING_STAY", "", LeaveAllTheSame, null, Stay);
    }

    void LeaveAllTheSame()
    {
        (isAsked, isSure) = (false, true);
        Leave();
    }

    void Stay()
    {
        isAsked = false;
        UI.FocusPause();
    }

    void Leave()
    {
        isLeaving = true;
        UI.HidePause();
        ClearAllPendings();
        World.Current.TimeScale = 1;
        UI.FadeOutFinished += exitFromPause_FadeFinished;
        UI.FadeOutFromMenu(LeavingSeconds, DarkBehindMenu);
    }

    /// <summary>Whoever leaves has read what he thinks, and the room comes to rest: what he did in it can be kept.</summary>
    void FinishReading()
    {
        if (isLeaving && state == LogicStates.ThinkSkip)
            thinkContinueWithFadeOut();
        else if (isLeaving && state == LogicStates.PaperSkip)
            paperContinue();
    }

    void exitFromPause_FadeFinished()
    {
        UI.FadeOutFinished -= exitFromPause_FadeFinished;
        if (!isSure && Game is { LosesByLeaving: true, RoomBeingLoaded: "" })
        {
            ComeBack();
            AskFirst();
            return;
        }
        UI.HideAllFrames();
        (IsPaused, isLeaving) = (false, false);
        Game.Audio.CleanPausedSounds();
        Game.SaveHere(exit);
    }

    /// <summary>The room has not come to rest: behind the pause menu it is there again.</summary>
    void ComeBack()
    {
        isLeaving = false;
        World.Current.TimeScale = 0;
        UI.FadeIn(0);
        UI.ShowPause();
    }

    static void GoToMenu()
    {
        var menu = MenuOf(Game.CurrentEpisodePrefix.ToUpperInvariant());
        Log.Information($"LogicManager::exitFromPause_FadeFinished(): Load room: {menu}");
        if (!Game.CurrentEpisodePrefix.Equals("General", StringComparison.OrdinalIgnoreCase))
            Game.SwitchEpisode("General");
        Game.LoadRoom(menu, false);
    }

    static string MenuOf(string episode) => (episode == "GENERAL" && Game.EpisodeAvailable(Season.One.FirstEpisode) ? Season.One : Season.Of(episode)).Menu;
}
