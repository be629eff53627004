using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>The touch screen. A finger taps, or drags an item out of the inventory bar and lets go of it over something.</summary>
public sealed class TouchInputController : Behaviour, IInputController
{
    bool tap;

    /// <summary>An item has been let go of; it is used in the next frame.</summary>
    Vector2? scheduledTap;

    public TapGesture TapGesture { get; set; } = null!;
    public DragGesture DragGesture { get; set; } = null!;

    protected override int Turn => Turns.Devices;

    static LogicManager Logic => Instance.Logic;

    static bool IsCombining => Logic?.CurrentState == LogicManager.LogicStates.Combining;

    public bool IsDown() => DragGesture.IsFingerDown();

    public bool Tap() => tap;

    /// <summary>A finger takes nothing back.</summary>
    public bool IsPrimaryTap() => true;

    public Vector2 InputPosition() => DragGesture.InputPosition();

    public void Clear() => tap = false;

    /// <summary>By two fingers at once.</summary>
    public bool IconRevealerCalled() => World.Current.Devices.Touches.Count >= 2;

    public bool PauseCalled() => false;

    public bool AlternativeEscapeButtonCalled() => false;

    protected override void OnEnable()
    {
        TapGesture.OnGestureRecognized += TapGesture_OnGestureRecognized;
        TapGesture.OnGestureFailed += TapGesture_OnGestureFailed;
        DragGesture.OnGestureStart += DragGesture_OnGestureStart;
        DragGesture.OnGestureFailed += DragGesture_OnGestureFailed;
        DragGesture.OnGestureRecognized += DragGesture_OnGestureRecognized;
    }

    protected override void OnDisable()
    {
        TapGesture.OnGestureRecognized -= TapGesture_OnGestureRecognized;
        TapGesture.OnGestureFailed -= TapGesture_OnGestureFailed;
        DragGesture.OnGestureStart -= DragGesture_OnGestureStart;
        DragGesture.OnGestureFailed -= DragGesture_OnGestureFailed;
        DragGesture.OnGestureRecognized -= DragGesture_OnGestureRecognized;
    }

    protected override void Update()
    {
        if (scheduledTap is { } place && IsCombining)
            Instance.Input.DoTap(new(place, 0));
        scheduledTap = null;
    }

    /// <summary>Without a finger nothing is held.</summary>
    protected override void LateUpdate()
    {
        if (Instance.Ready && World.Current.Devices.Touches.Count == 0)
            Logic.EndCombine();
    }

    void TapGesture_OnGestureRecognized(GestureEventData data) => tap = true;

    void TapGesture_OnGestureFailed(GestureEventData data)
    {
        if (IsCombining && !DragGesture.IsFingerDown())
            Logic.EndCombine();
    }

    /// <summary>Takes the item under the finger.</summary>
    void DragGesture_OnGestureStart(GestureEventData data)
    {
        if (Instance.Ready && !IsCombining && Instance.GameUI.CurrentIventoryItemSelected is { } item)
            Logic.ProcessInventoryClick(item);
    }

    void DragGesture_OnGestureFailed(GestureEventData data) => tap |= IsCombining;

    /// <summary>Over the bar the slot under the finger answers; the lens is used at once.</summary>
    void DragGesture_OnGestureRecognized(GestureEventData data)
    {
        if (!Instance.Ready || Instance.GameUI.IsClickInInventoryArea(new(data.x, data.y, 0)))
            return;
        if (Logic.CurrentInventoryItemCombining is { IsLens: true })
            Instance.Input.DoTap(new(data.x, data.y, 0));
        else
            scheduledTap = new(data.x, data.y);
    }
}
