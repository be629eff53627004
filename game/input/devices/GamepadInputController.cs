using System.Numerics;

namespace Lantern;

/// <summary>The game controller, with a cursor of its own.</summary>
public sealed class GamepadInputController : Behaviour, IInputController
{
    readonly PauseRequests pause = new();
    Vector2 cursorPosition;

    /// <summary>Pixels a frame on a screen 1920 wide, with the stick at its stop.</summary>
    public float FastMoveSpeed { get; set; } = 16;
    public float SlowMoveSpeed { get; set; } = 8;

    static Pad Pad => World.Current.Devices.Pad;

    public bool Tap() => Taps.AreTaken && Pad.WentDown("Generic Interaction");

    public bool IsPrimaryTap() => true;

    public bool IsDown() => Taps.CanBeHeld && Pad.IsDown("Generic Interaction");

    public Vector2 InputPosition() => cursorPosition;

    public void Clear() { }

    public bool IconRevealerCalled() => Pad.IsDown("Icon Revealer");

    public bool PauseCalled() => pause.Answer(Pad.WentDown("Pause") || World.Current.Devices.Keys.WentDown(Key.Escape));

    public bool AlternativeEscapeButtonCalled() => false;

    public void UpdateCursorPosition(Vector2 position) => cursorPosition = position;

    protected override void OnCreate() => Pad.Layout = GamepadLayout.Usual;
}
