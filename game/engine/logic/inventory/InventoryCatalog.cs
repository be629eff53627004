namespace Lantern;

/// <summary>Everything that can be carried in an episode. The items lie below it and live through all rooms.</summary>
public sealed class InventoryCatalog : Behaviour
{
    readonly Dictionary<string, InventoryItem> catalogItems = [];

    public IEnumerable<InventoryItem> Items => catalogItems.Values;

    public void IndexChildren()
    {
        foreach (var item in Object.GetAllBelow<InventoryItem>())
            catalogItems[item.ItemName] = item;
    }

    public InventoryItem? GetItem(string name) => catalogItems.GetValueOrDefault(name);

    public void ClearAllAutoCombinables()
    {
        foreach (var item in catalogItems.Values)
            item.ClearAutoCombinables();
    }

    protected override void OnCreate() => Object.StaysAcrossScenes = true;

    protected override void OnDestroy() => catalogItems.Clear();
}
