/*
 * Looks up an item among those carried and invokes its combine graph with the other object's name.
 * An item that is not carried gives a warning, and nothing runs.
 */
namespace Lantern.Graphs;

/// <summary>Runs an item's graph as if the player had combined the two.</summary>
[Palette("_QEV/Inventory", "INV0 Send Inventory Combine Event")]
public sealed class Act_SendCombineEvent : GraphLogic
{
    public bool Out => true;

    public void In(string inventoryItemName, string objectToCombine)
    {
        if (GameManager.Instance.Inventory.GetItemFromInventory(inventoryItemName) is not { } item)
        {
            GraphDebug.Warning($"[INFO] No inventory item with the name {inventoryItemName}");
            return;
        }
        GraphDebug.Log($"Combine {objectToCombine} with {item.ItemName}");
        // Only the carried item's graph is run, and the other object is just a text to it; an item
        // without such a graph is passed over.
        item.GraphCombine?.Invoke(objectToCombine);
    }
}
