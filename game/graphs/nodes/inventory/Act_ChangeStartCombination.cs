namespace Lantern.Graphs;

/// <summary>Whether choosing an item begins to combine it.</summary>
[Palette("_QEV/Inventory", "INV0 Change Auto Start Combination")]
public sealed class Act_ChangeStartCombination : GraphLogic
{
    public bool Out => true;

    public void In(string Item, bool AutoStartCombination) => GameManager.Instance.Inventory.GetItemFromCatalog(Item)?.AutoStartCombine = AutoStartCombination;
}
