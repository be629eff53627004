namespace Lantern;

// The things that graphs call by name.
public sealed partial class LogicManager
{
    readonly Dictionary<string, IndexableItem> indexableItems = [];

    public void RegisterIndexableItem(IndexableItem item)
    {
        if (!indexableItems.TryAdd(item.ItemName, item))
            Log.Error($"Indexable Item {item.ItemName} already registered!");
    }

    /// <summary>Another of the same name keeps it.</summary>
    public void UnregisterIndexableItem(IndexableItem item)
    {
        if (indexableItems.GetValueOrDefault(item.ItemName) == item)
            indexableItems.Remove(item.ItemName);
    }

    public IndexableItem? FindIndexableItem(string Id) => indexableItems.GetValueOrDefault(Id);

    public void ClearIndexableItems() => indexableItems.Clear();
}
