namespace Lantern.Graphs;

/// <summary>An item that the episode has not is neither carried nor missing.</summary>
public sealed class Act_InventoryHasObject : GraphLogic
{
    public event GraphEventHandler? Yes;
    public event GraphEventHandler? No;

    public void In(string name)
    {
        var inventory = GameManager.Instance.Inventory;
        if (name == "" || inventory.GetItemFromCatalog(name) == null)
            GraphDebug.Error($"Inventory Has Item: item {name} not found!");
        else
            (inventory.GetItemFromInventory(name) != null ? Yes : No)?.Invoke(this, EventArgs.Empty);
    }
}
