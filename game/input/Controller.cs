using System.Numerics;

namespace Lantern;

/// <summary>The one hub of all input. It hands the taps of the device in use to the pointer layer, and the back key to whoever asked for it last.</summary>
public sealed class Controller : Behaviour
{
    Routine? checkEscapeButtonsRoutine;
    IInputController? currentInputController;

    public MouseInputController mouseInput { get; set; } = null!;
    public TouchInputController touchInput { get; set; } = null!;
    public GamepadInputController gamepadInput { get; set; } = null!;

    public static InputMode CurrentInputMode { get; private set; }

    /// <summary>False: no tap reaches the room. Whoever asks here still hears of it.</summary>
    public static bool InputEnabled { get; set; } = true;

    protected override int Turn => Turns.Hub;

    public bool IsButtonDown() => currentInputController?.IsDown() ?? false;

    public bool Tap() => currentInputController?.Tap() ?? false;

    public bool IconRevealerCalled() => currentInputController?.IconRevealerCalled() ?? false;

    public bool PauseCalled() => currentInputController?.PauseCalled() ?? false;

    public bool AlternativeEscapeButtonCalled() => currentInputController?.AlternativeEscapeButtonCalled() ?? false;

    public Vector3 TapPosition() => new(currentInputController?.InputPosition() ?? default, 0);

    public void StartCheckEscapeButtons(Action callback) => StartCheckEscapeButtons(callback, null);

    /// <summary>Calls it once, on the next request for pause or back; whoever asked before is forgotten.</summary>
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

    public void DoTogglePause() { }

    protected override void OnCreate() => (CurrentInputMode, InputEnabled, currentInputController) = (InputMode.Mouse, true, mouseInput);

    protected override void LateUpdate() => currentInputController?.Clear();

    static IEnumerator<Wait?> CheckEscapeButtons(Action callback, Func<bool> condition)
    {
        yield return Wait.FrameEnd;
        while (!condition())
            yield return Wait.Frame;
        callback();
    }
}
