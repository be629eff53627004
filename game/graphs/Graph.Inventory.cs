using System.Runtime.CompilerServices;

namespace Lantern.Graphs;

// What the player carries.
public abstract partial class Graph
{
    protected static void InventoryAddItem([Names(Named.Item), Names(Named.Gained)] string item) => The<Act_InventoryAddItem>().In(item);

    /// <summary>Adds the item that is called like the truth value.</summary>
    protected static void AddItemIf(bool wanted, [CallerArgumentExpression(nameof(wanted)), Names(Named.Item), Names(Named.Gained)] string item = "")
    {
        if (wanted)
            InventoryAddItem(item);
    }

    protected static void InventoryRemoveItem([Names(Named.Item)] string item) => The<Act_InventoryRemoveItem>().In(item);

    /// <summary>Only the lens remains.</summary>
    protected static void InventoryRemoveAllItems() => The<Act_InventoryRemoveAllItems>().In();

    /// <summary>An item that the episode has not is complained about, and counts as not carried.</summary>
    protected static bool InventoryHasObject([Names(Named.Item)] string item) => The<Act_InventoryHasObject>().In(item);

    protected static void InvChangeTexture([Names(Named.Item)] string item, int index) => The<Act_InvChangeTexture>().In(item, index);

    protected static void InvStartCombine([Names(Named.Item), Names(Named.Held)] string item) => The<Act_InvStartCombine>().In(item);

    protected static void SendCombineEvent([Names(Named.Item)] string item, [Names(Named.Object)] string with) => The<Act_SendCombineEvent>().In(item, with);

    protected static void ShowInventory(bool visible) => The<Act_ShowInventory>().In(visible);

    /// <summary>Whether the bar shows the items.</summary>
    protected static bool IsInventoryVisible()
    {
        The<Cond_IsInventoryVisible>().In(out var visible);
        return visible;
    }

    /// <summary>Whether the bar shows items or a thought.</summary>
    protected static bool IsUIVisible()
    {
        The<Cond_IsUIVisible>().In(out var visible);
        return visible;
    }
}
