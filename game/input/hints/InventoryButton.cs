namespace Lantern;

/// <summary>Tells the inventory bar which of its slots the pointer is over.</summary>
public class InventoryButton : Behaviour
{
    protected Button button = null!;

    public FrameInventory inventory { get; set; } = null!;

    public void CursorEnter() => inventory.InventoryButtonMouseEnter(button);

    public void CursorExit() => inventory.InventoryButtonMouseExit(button);

    protected override void OnCreate() => button = Get<Button>()!;

    protected override void OnPointerEnter() => CursorEnter();

    protected override void OnPointerExit() => CursorExit();
}
