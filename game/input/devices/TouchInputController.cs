using System.Numerics;

namespace Lantern;

/// <summary>The touch screen. A finger taps, or drags an item out of the inventory bar and lets go of it over something.</summary>
public sealed class TouchInputController : Behaviour, IInputController
{
    bool tap;

    public TapGesture TapGesture { get; set; } = null!;
    public DragGesture DragGesture { get; set; } = null!;

    public bool IsDown() => DragGesture.IsFingerDown();

    public bool Tap() => tap;

    public bool IsPrimaryTap() => true;

    public Vector2 InputPosition() => DragGesture.InputPosition();

    public void Clear() => tap = false;

    public bool IconRevealerCalled() => World.Current.Devices.Touches.Count >= 2;

    public bool PauseCalled() => false;

    public bool AlternativeEscapeButtonCalled() => false;

    protected override void OnEnable() => TapGesture.OnGestureRecognized += TapGesture_OnGestureRecognized;

    protected override void OnDisable() => TapGesture.OnGestureRecognized -= TapGesture_OnGestureRecognized;

    void TapGesture_OnGestureRecognized(GestureEventData data) => tap = true;
}
