using static Lantern.LogicManager;

namespace Lantern;

/// <summary>A slot of the inventory bar on which an item can also be dropped that a finger has dragged out of another slot.</summary>
public sealed class MobileInventoryButton : InventoryButton
{
    /// <summary>The slot that the finger is on, whichever it came from.</summary>
    static Button? lastButton;

    public void TouchEnter()
    {
        CursorEnter();
        lastButton = button;
    }

    public void TouchExit()
    {
        CursorExit();
        lastButton = null;
    }

    protected override void OnPointerEnter() => TouchEnter();

    protected override void OnPointerExit() => TouchExit();

    protected override void OnPointerClick()
    {
        if (Controller.CurrentInputMode == InputMode.Touch)
            inventory.TellName(button);
    }

    /// <summary>The slot where the press began hears it.</summary>
    protected override void OnPointerUp()
    {
        var isLastFinger = World.Current.Devices.Touches.Count == 1;
        if (isLastFinger && lastButton.OrNull() is { } target && GameManager.Instance.Logic?.CurrentState == LogicStates.Combining)
            inventory.InventoryButtonClick(target);
    }
}
