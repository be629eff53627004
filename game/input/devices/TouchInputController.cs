using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>The touch screen. A finger taps, or drags an item out of the inventory bar and lets go of it over something.</summary>
public sealed class TouchInputController : Behaviour, IInputController
{
    bool tap;
    bool dragging;

    /// <summary>An item has been let go of; it is used in the next step.</summary>
    bool scheduledTap;

    bool hasRevealed;

    /// <summary>On which the finger came down: a quick one has left its slot before it drags.</summary>
    InventoryItem? touchedItem;

    /// <summary>Of the last gesture.</summary>
    Vector2 currentPosition;

    public TapGesture TapGesture { get; set; } = null!;
    public DragGesture DragGesture { get; set; } = null!;

    /// <summary>A second finger has been down since the screen was last free: lifting them uses nothing.</summary>
    public bool HasRevealed => hasRevealed || IconRevealerCalled();

    protected override int Turn => InputUpdateOrder.Devices;

    static LogicManager Logic => Instance.Logic;

    static InventoryItem? ItemUnderFinger => Instance.Ready ? Instance.GameUI.CurrentIventoryItemSelected : null;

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

    public bool Dragging() => dragging;

    /// <summary>A finger there is about to take an item.</summary>
    public bool needToActiveCombineMode(float x, float y) =>
        Instance.GameUI.CurrentIventoryItemSelected != null && !IsCombining || Instance.GameUI.IsClickInInventoryArea(new(x, y, 0));

    protected override void OnEnable()
    {
        // the finger that has switched it on is down already
        touchedItem = ItemUnderFinger;
        TapGesture.OnGestureStart += TapGesture_OnGestureStart;
        TapGesture.OnGestureRecognized += TapGesture_OnGestureRecognized;
        TapGesture.OnGestureFailed += TapGesture_OnGestureFailed;
        DragGesture.OnGestureStart += DragGesture_OnGestureStart;
        DragGesture.OnGestureMoved += DragGesture_OnGestureMoved;
        DragGesture.OnGestureFailed += DragGesture_OnGestureFailed;
        DragGesture.OnGestureRecognized += DragGesture_OnGestureRecognized;
    }

    protected override void OnDisable()
    {
        TapGesture.OnGestureStart -= TapGesture_OnGestureStart;
        TapGesture.OnGestureRecognized -= TapGesture_OnGestureRecognized;
        TapGesture.OnGestureFailed -= TapGesture_OnGestureFailed;
        DragGesture.OnGestureStart -= DragGesture_OnGestureStart;
        DragGesture.OnGestureMoved -= DragGesture_OnGestureMoved;
        DragGesture.OnGestureFailed -= DragGesture_OnGestureFailed;
        DragGesture.OnGestureRecognized -= DragGesture_OnGestureRecognized;
    }

    protected override void Update()
    {
        if (scheduledTap && IsCombining)
        {
            Log.Information($"Let go of {Logic.CurrentInventoryItemCombining?.ItemName}");
            Instance.Input.DoTap(new(currentPosition, 0));
        }
        scheduledTap = false;
    }

    /// <summary>Without a finger nothing is held.</summary>
    protected override void LateUpdate()
    {
        if (Instance.Ready && World.Current.Devices.Touches.Count == 0)
            Logic.EndCombine();
        hasRevealed = HasRevealed && World.Current.Devices.Touches.Count > 0;
    }

    void TapGesture_OnGestureStart(GestureEventData data) => touchedItem = ItemUnderFinger;

    void TapGesture_OnGestureRecognized(GestureEventData data) => (tap, currentPosition) = (true, data.Position);

    void TapGesture_OnGestureFailed(GestureEventData data)
    {
        if (IsCombining && !DragGesture.IsFingerDown())
            Logic.EndCombine();
    }

    /// <summary>Takes the item that was touched.</summary>
    void DragGesture_OnGestureStart(GestureEventData data)
    {
        (dragging, currentPosition) = (true, data.Position);
        if (Instance.Ready && !IsCombining && touchedItem.OrNull() is { } item)
            Logic.ProcessInventoryClick(item);
    }

    void DragGesture_OnGestureMoved(GestureEventData data) => (dragging, currentPosition) = (true, data.Position);

    void DragGesture_OnGestureFailed(GestureEventData data) => (dragging, tap) = (false, tap || IsCombining);

    /// <summary>Over the bar the slot under the finger answers. The lens is put down at once, and the cursor taps what it lay on.</summary>
    void DragGesture_OnGestureRecognized(GestureEventData data)
    {
        (dragging, currentPosition) = (false, data.Position);
        if (!Instance.Ready || Instance.GameUI.IsClickInInventoryArea(new(currentPosition, 0)))
            return;
        if (Logic.CurrentInventoryItemCombining is { IsLens: true })
        {
            Instance.Input.UpdateCursor(Instance.Input.AimOf(new(currentPosition, 0)));
            Instance.Input.DoTap(Instance.Input.LastPosition);
        }
        else
            scheduledTap = true;
    }
}
