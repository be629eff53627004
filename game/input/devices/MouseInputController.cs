using System.Numerics;

namespace Lantern;

public sealed class MouseInputController : Behaviour, IInputController
{
    readonly PauseRequests pause = new();

    static Mouse Mouse => World.Current.Devices.Mouse;
    static Keys Keys => World.Current.Devices.Keys;

    public bool Tap() => TapGate.AreTaken && (Mouse.WentDown() || Mouse.WentDown(MouseButton.Right));

    public bool IsPrimaryTap() => Tap() && Mouse.WentDown();

    public bool IsDown() => TapGate.CanBeHeld && Mouse.IsDown();

    public Vector2 InputPosition() => Mouse.Position;

    public void Clear() { }

    public bool IconRevealerCalled() => Keys.IsDown(Key.Space);

    public bool PauseCalled() => pause.Answer(Keys.WentDown(Key.Escape));

    public bool AlternativeEscapeButtonCalled() => Keys.WentDown(Key.Backspace);

    protected override void OnOverlay()
    {
        if (GameManager.Instance.Ready)
            GameManager.Instance.Input.DrawCursor(false);
    }
}
