namespace Lantern.Graphs;

/// <summary>An item that the episode has not is neither carried nor missing.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Has Item")]
public sealed class Act_InventoryHasObject : GraphLogic
{
    public event GraphEventHandler? Yes;
    public event GraphEventHandler? No;

    /// <returns>Whether <see cref="Yes"/> was raised.</returns>
    public bool In(string name)
    {
        var inventory = GameManager.Instance.Inventory;
        if (name == "" || inventory.GetItemFromCatalog(name) == null)
        {
            GraphDebug.Error($"Inventory Has Item: item {name} not found!");
            return false;
        }
        var carried = inventory.GetItemFromInventory(name) != null;
        (carried ? Yes : No)?.Invoke(this, EventArgs.Empty);
        return carried;
    }
}
