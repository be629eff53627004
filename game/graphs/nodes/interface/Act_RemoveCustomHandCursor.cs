namespace Lantern.Graphs;

/// <summary>The item is pointed at with the plain hand again.</summary>
[Palette("_QEV/Inventory", "INV0 Remove Custom Hand Cursor")]
public sealed class Act_RemoveCustomHandCursor : GraphLogic
{
    public bool Out => true;

    public void In(string Item) => GameManager.Instance.Inventory.GetItemFromCatalog(Item)?.CustomHandCursor = null;
}
