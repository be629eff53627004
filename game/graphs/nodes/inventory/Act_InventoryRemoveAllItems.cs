/*
 * Empties the inventory and its display in the interface, then adds the lens again.
 */
namespace Lantern.Graphs;

/// <summary>Only the lens remains.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Remove All Items")]
public sealed class Act_InventoryRemoveAllItems : GraphLogic
{
    public bool Out => true;

    public void In()
    {
        var inventory = GameManager.Instance.Inventory;
        inventory.ClearItemsInInventory();
        GameManager.Instance.GameUI.EmptyInventory();
        // The lens comes from the catalog, so the player gets it even if he did not carry it
        // before; an episode without one leaves the inventory empty.
        if (inventory.GetItemFromCatalog("INV_LENS") is { } lens)
            inventory.AddItemToInventory(lens);
    }
}
