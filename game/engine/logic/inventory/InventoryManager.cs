namespace Lantern;

/// <summary>What the player carries, in the order in which it was taken: the lens first, nine things at most.</summary>
public sealed class InventoryManager
{
    public const int MAX_INVENTORY_ITEMS = 9;

    /// <param name="index">The place where it was put first.</param>
    public sealed record ItemInInventory(InventoryItem item, int index);

    InventoryCatalog? catalog;
    int currentItemInInventoryIdx;

    public event GameManager.GameManagerEvent? OnReady;

    public bool Ready { get; private set; }

    /// <summary>Filled from the first place on, without gaps.</summary>
    public ItemInInventory?[] ItemsInInvetory { get; } = new ItemInInventory?[MAX_INVENTORY_ITEMS];

    /// <summary>Of a saved game that was played with a newer build: they are saved again, for that one.</summary>
    public IReadOnlyList<string> UnknownItems { get; private set; } = [];

    /// <summary>Everything that can be carried in this episode.</summary>
    public IEnumerable<InventoryItem> Catalogued => catalog.OrNull()?.Items ?? [];

    static UIManager? Bar => GameManager.Instance.GameUI;

    /// <summary>All at once.</summary>
    public void Initialize()
    {
        FindCatalog();
        SetReady();
    }

    /// <summary>The bar has to be there before anybody hears of the items.</summary>
    public IEnumerator<Wait?> InitializeRoutine()
    {
        FindCatalog();
        yield return Wait.For(() => Bar is { Ready: true });
        SetReady();
    }

    public InventoryItem? GetItemFromCatalog(string Name) => catalog.OrNull()?.GetItem(Name);

    public InventoryItem? GetItemFromInventory(string ItemId)
    {
        foreach (var slot in ItemsInInvetory)
        {
            if (slot?.item.ItemName == ItemId)
                return slot.item;
        }
        return null;
    }

    public void AddItemToInventory(InventoryItem? item)
    {
        if (item == null)
            return;
        if (GetItemFromInventory(item.ItemName) != null)
        {
            Log.Information($"Items: {item.ItemName} already in the inventory!");
            return;
        }
        if (currentItemInInventoryIdx == MAX_INVENTORY_ITEMS)
        {
            Log.Error($"Items: no room for {item.ItemName}, the inventory is full!");
            return;
        }
        ItemsInInvetory[currentItemInInventoryIdx] = new(item, currentItemInInventoryIdx);
        currentItemInInventoryIdx++;
        Bar?.AddInventoryItemToUI(item);
    }

    public void RemoveItemFromInventory(InventoryItem? item)
    {
        var slot = item == null ? -1 : Array.FindIndex(ItemsInInvetory, slot => slot?.item.ItemName == item.ItemName);
        if (slot < 0)
            return;
        Array.Copy(ItemsInInvetory, slot + 1, ItemsInInvetory, slot, MAX_INVENTORY_ITEMS - slot - 1);
        ItemsInInvetory[^1] = null;
        currentItemInInventoryIdx--;
        Bar?.RemoveInventoryItemFromUI(slot);
        if (GameManager.Instance.Logic.CurrentInventoryItemCombining == item)
            GameManager.Instance.Logic.EndCombine();
    }

    /// <summary>The bar has to be emptied besides.</summary>
    public void ClearItemsInInventory()
    {
        foreach (var slot in ItemsInInvetory)
            slot?.item.ForgetWatchers();
        Array.Clear(ItemsInInvetory);
        UnknownItems = [];
        currentItemInInventoryIdx = 0;
    }

    /// <summary>The lens is never saved, and always there.</summary>
    public void LoadFromSavegame(string[] savedInvItems)
    {
        Bar?.EmptyInventory();
        ClearItemsInInventory();
        foreach (var name in savedInvItems.Prepend(InventoryItem.Lens))
            AddItemToInventory(GetItemFromCatalog(name));
        UnknownItems = [.. savedInvItems.Where(name => GetItemFromCatalog(name) == null)];
    }

    public void ClearAllAutoCombinables() => catalog.OrNull()?.ClearAllAutoCombinables();

    void FindCatalog()
    {
        catalog = World.Current.Find<InventoryCatalog>() ?? Inject();
        catalog?.IndexChildren();
    }

    static InventoryCatalog? Inject()
    {
        Log.Information("Injecting inventory scene...");
        var found = World.Current.Templates.Make(GameManager.Instance.CurrentEpisodePrefix + "Inventory")?.Get<InventoryCatalog>();
        Log.Information(found != null ? "Inventory scene SUCCESFULLY injected!" : "Inventory scene not injected!");
        return found;
    }

    void SetReady()
    {
        Ready = true;
        OnReady?.Invoke();
    }
}
