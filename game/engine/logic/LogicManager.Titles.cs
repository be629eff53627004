using static Lantern.InputManager;

namespace Lantern;

// Titles and the pages of a monologue.
public sealed partial class LogicManager
{
    LogicStates? preTitleState;

    /// <summary>Nothing lies over a cutscene that goes on after the title.</summary>
    CursorModes? cursorAfterTitle;
    bool titleHideOnSkip;
    LogicStates? preMonologueState;
    bool monologueHideOnSkip;

    /// <summary>Only where a cutscene began or ended while it was read; else the cursor stays as it is.</summary>
    CursorModes? cursorAfterMonologue;

    public event GameManager.GameManagerEvent? OnTitleContinue;
    public event GameManager.GameManagerEvent? OnMonologueContinue;

    /// <param name="hideOnSkip">Else it stays on screen after the tap, and the next one takes its place.</param>
    public void ShowTitle(string text, bool hideOnSkip)
    {
        if (preTitleState == null && Cursor == CursorModes.None)
            cursorAfterTitle = CursorModes.None;
        preTitleState ??= state;
        titleHideOnSkip = hideOnSkip;
        AwaitFade(LogicStates.TitleSkip);
        Cursor = CursorModes.CrossOnly;
        StopListeningToTitle();
        if (UI.TitleVisible)
            titlefadein_done();
        else
            UI.TitleFadeInDone += titlefadein_done;
        UI.ShowTitle(Localize(text));
    }

    public void HideTitle()
    {
        if (CurrentState == LogicStates.TitleSkip)
            titleContinue();
    }

    public void ShowMonologue(string text, bool hideOnSkip) => ShowMonologue(text, hideOnSkip, Color.White);

    /// <inheritdoc cref="ShowTitle"/>
    public void ShowMonologue(string text, bool hideOnSkip, Color c)
    {
        preMonologueState ??= state;
        monologueHideOnSkip = hideOnSkip;
        AwaitFade(LogicStates.MonologueSkip);
        StopListeningToMonologue();
        if (UI.MonologueVisible)
            monologuefadein_done();
        else
            UI.MonologueFadeInDone += monologuefadein_done;
        UI.ShowMonologue(Localize(text), c);
    }

    void titlefadein_done()
    {
        StopListeningToTitle();
        if (!IsAtWork)
            return;
        setLogicState(LogicStates.TitleSkip);
        Cursor = CursorModes.CrossOnly;
    }

    void titleContinue()
    {
        AwaitFade(LogicStates.TitleSkip);
        if (!titleHideOnSkip)
        {
            titlefadeout_done();
            return;
        }
        UI.TitleFadeOutDone += titlefadeout_done;
        UI.FadeOutTitle();
    }

    void titlefadeout_done()
    {
        StopListeningToTitle();
        if (!IsAtWork)
            return;
        ReturnTo(ref preTitleState);
        if (state != LogicStates.Interactive)
            Cursor = cursorAfterTitle ?? Cursor;
        cursorAfterTitle = null;
        if (titleHideOnSkip)
            UI.HideTitleUI();
        OnTitleContinue?.Invoke();
    }

    void StopListeningToTitle()
    {
        UI.TitleFadeInDone -= titlefadein_done;
        UI.TitleFadeOutDone -= titlefadeout_done;
    }

    void monologuefadein_done()
    {
        StopListeningToMonologue();
        if (!IsAtWork)
            return;
        setLogicState(LogicStates.MonologueSkip);
        Cursor = CursorModes.CrossOnly;
    }

    void monologueContinue()
    {
        AwaitFade(LogicStates.MonologueSkip);
        if (!monologueHideOnSkip)
        {
            monologuefadeout_done();
            return;
        }
        UI.MonologueFadeOutDone += monologuefadeout_done;
        UI.FadeOutMonologue();
    }

    void monologuefadeout_done()
    {
        StopListeningToMonologue();
        if (!IsAtWork)
            return;
        setLogicState(Take(ref preMonologueState));
        (Cursor, cursorAfterMonologue) = (cursorAfterMonologue ?? Cursor, null);
        if (monologueHideOnSkip)
            UI.HideMonologueUI();
        OnMonologueContinue?.Invoke();
    }

    void StopListeningToMonologue()
    {
        UI.MonologueFadeInDone -= monologuefadein_done;
        UI.MonologueFadeOutDone -= monologuefadeout_done;
    }
}
