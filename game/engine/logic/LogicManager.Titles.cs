using static Lantern.InputManager;

namespace Lantern;

// Titles and the pages of a monologue.
public sealed partial class LogicManager
{
    LogicStates? preTitleState;
    bool titleHideOnSkip;
    LogicStates? preMonologueState;
    bool monologueHideOnSkip;

    public event GameManager.GameManagerEvent? OnTitleContinue;
    public event GameManager.GameManagerEvent? OnMonologueContinue;

    /// <param name="hideOnSkip">Else it stays on screen after the tap, and the next one takes its place.</param>
    public void ShowTitle(string text, bool hideOnSkip)
    {
        preTitleState ??= state;
        titleHideOnSkip = hideOnSkip;
        SetLogicState(LogicStates.NoInteractive);
        Cursor = CursorModes.CrossOnly;
        StopListeningToTitle();
        if (UI.TitleVisible)
            TitleIsThere();
        else
            UI.TitleFadeInDone += TitleIsThere;
        UI.ShowTitle(Localize(text));
    }

    public void HideTitle()
    {
        if (CurrentState == LogicStates.TitleSkip)
            PutTitleAway();
    }

    public void ShowMonologue(string text, bool hideOnSkip) => ShowMonologue(text, hideOnSkip, Color.White);

    /// <inheritdoc cref="ShowTitle"/>
    public void ShowMonologue(string text, bool hideOnSkip, Color c)
    {
        preMonologueState ??= state;
        monologueHideOnSkip = hideOnSkip;
        SetLogicState(LogicStates.NoInteractive);
        StopListeningToMonologue();
        if (UI.MonologueVisible)
            MonologueIsThere();
        else
            UI.MonologueFadeInDone += MonologueIsThere;
        UI.ShowMonologue(Localize(text), c);
    }

    void TitleIsThere()
    {
        StopListeningToTitle();
        if (!IsAtWork)
            return;
        SetLogicState(LogicStates.TitleSkip);
        Cursor = CursorModes.CrossOnly;
    }

    void PutTitleAway()
    {
        SetLogicState(LogicStates.NoInteractive);
        if (!titleHideOnSkip)
        {
            TitleIsRead();
            return;
        }
        UI.TitleFadeOutDone += TitleIsRead;
        UI.FadeOutTitle();
    }

    void TitleIsRead()
    {
        StopListeningToTitle();
        if (!IsAtWork)
            return;
        ReturnTo(ref preTitleState);
        if (titleHideOnSkip)
            UI.HideTitleUI();
        OnTitleContinue?.Invoke();
    }

    void StopListeningToTitle()
    {
        UI.TitleFadeInDone -= TitleIsThere;
        UI.TitleFadeOutDone -= TitleIsRead;
    }

    void MonologueIsThere()
    {
        StopListeningToMonologue();
        if (!IsAtWork)
            return;
        SetLogicState(LogicStates.MonologueSkip);
        Cursor = CursorModes.CrossOnly;
    }

    void PutMonologueAway()
    {
        SetLogicState(LogicStates.NoInteractive);
        if (!monologueHideOnSkip)
        {
            MonologueIsRead();
            return;
        }
        UI.MonologueFadeOutDone += MonologueIsRead;
        UI.FadeOutMonologue();
    }

    /// <summary>The cursor stays as it is.</summary>
    void MonologueIsRead()
    {
        StopListeningToMonologue();
        if (!IsAtWork)
            return;
        SetLogicState(Take(ref preMonologueState));
        if (monologueHideOnSkip)
            UI.HideMonologueUI();
        OnMonologueContinue?.Invoke();
    }

    void StopListeningToMonologue()
    {
        UI.MonologueFadeInDone -= MonologueIsThere;
        UI.MonologueFadeOutDone -= MonologueIsRead;
    }
}
