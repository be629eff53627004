namespace Lantern.Graphs;

/// <summary>The item is pointed at with the plain hand again.</summary>
public sealed class Act_RemoveCustomHandCursor : GraphLogic
{
    public bool Out => true;

    public void In(string Item) => GameManager.Instance.Inventory.GetItemFromCatalog(Item)?.CustomHandCursor = null;
}
