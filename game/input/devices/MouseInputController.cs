using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>Clicks; and whoever is used to it drags an item out of the inventory bar.</summary>
public sealed class MouseInputController : Behaviour, IInputController
{
    readonly PauseRequests pause = new();

    /// <summary>On which the button went down, until it has been dragged away.</summary>
    InventoryItem? pressedItem;
    bool dragging;

    protected override int Turn => InputUpdateOrder.Devices;

    static Mouse Mouse => World.Current.Devices.Mouse;
    static Keys Keys => World.Current.Devices.Keys;

    Vector3 Place => new(InputPosition(), 0);

    public bool Tap() => TapGate.AreTaken && (Mouse.WentDown() || Mouse.WentDown(MouseButton.Right));

    public bool IsPrimaryTap() => Tap() && Mouse.WentDown();

    public bool IsDown() => TapGate.CanBeHeld && Mouse.IsDown();

    public Vector2 InputPosition() => Mouse.Position;

    public void Clear() { }

    public bool IconRevealerCalled() => Keys.IsDown(Key.Space);

    public bool PauseCalled() => pause.Answer(Keys.WentDown(Key.Escape));

    public bool AlternativeEscapeButtonCalled() => Keys.WentDown(Key.Backspace);

    protected override void Update()
    {
        if (!Instance.Ready)
            return;
        if (Mouse.WentDown())
            pressedItem = Instance.Logic.CurrentState
                is LogicManager.LogicStates.Interactive
                    or LogicManager.LogicStates.NoInteractive
                    or LogicManager.LogicStates.Combining
                ? Instance.GameUI.CurrentIventoryItemSelected
                : null;
        else if (pressedItem.OrNull() is { } item && Mouse.IsDown() && Instance.GameUI.CurrentIventoryItemSelected != item)
            PickUp(item);
        if (Mouse.WentUp())
            LetGo();
    }

    protected override void OnOverlay()
    {
        if (Instance.Ready)
            Instance.Input.DrawCursor(false);
    }

    void PickUp(InventoryItem item)
    {
        pressedItem = null;
        // what he held before goes back
        Instance.Logic.EndCombine();
        Instance.Logic.ProcessInventoryClick(item);
        dragging = Instance.Logic.CurrentInventoryItemCombining == item;
    }

    /// <summary>Over nothing it stays in the hand, for the next click.</summary>
    void LetGo()
    {
        if (dragging && Instance.Logic.CurrentInventoryItemCombining != null)
        {
            if (Instance.GameUI.CurrentIventoryItemSelected is { } other)
                Instance.Logic.ProcessInventoryClick(other);
            else if (Instance.Input.HasTargetAt(Place))
                Instance.Input.DoTap(Place);
        }
        (pressedItem, dragging) = (null, false);
    }
}
