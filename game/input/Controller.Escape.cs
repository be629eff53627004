namespace Lantern;

// Back, and pause. Menus and frames ask for the next request in turn; whoever asks last is told, once.
public sealed partial class Controller
{
    /// <summary>Presses that follow on one another more quickly than this belong together.</summary>
    const float HammeringSeconds = .6f;

    Routine? checkEscapeButtonsRoutine;
    float vainRequest = float.MinValue;

    public void StartCheckEscapeButtons(Action callback) => StartCheckEscapeButtons(callback, null);

    /// <param name="condition">Takes the place of the request for pause or back.</param>
    public void StartCheckEscapeButtons(Action callback, Func<bool>? condition)
    {
        StopCheckEscapeButtons();
        checkEscapeButtonsRoutine = StartRoutine(CheckEscapeButtons(callback, condition ?? PauseCalled));
    }

    public void StopCheckEscapeButtons()
    {
        StopRoutine(checkEscapeButtonsRoutine);
        checkEscapeButtonsRoutine = null;
    }

    /// <summary>Opens or closes the pause menu, and listens for the next request once the game goes on.</summary>
    public void DoTogglePause()
    {
        if (!IsHammering())
            Game.Logic.TogglePause();
        StartRoutine(checkGamePaused());
    }

    /// <summary>Who has pressed in vain while a scene changed, and presses on, does not ask for a menu when it has.</summary>
    bool IsHammering()
    {
        var now = World.Current.RealTime;
        if (Game.CanPause && now - vainRequest > HammeringSeconds)
            return false;
        vainRequest = now;
        return true;
    }

    IEnumerator<Wait?> checkGamePaused()
    {
        yield return Wait.For(() => !Game.Logic.IsPaused);
        yield return Wait.FrameEnd;
        Log.Information("StartCheckEscapeButtons called in Controller:checkGamePaused.");
        StartCheckEscapeButtons(DoTogglePause);
    }

    static IEnumerator<Wait?> CheckEscapeButtons(Action callback, Func<bool> condition)
    {
        yield return Wait.FrameEnd;
        while (!condition())
            yield return Wait.Frame;
        callback();
    }
}
