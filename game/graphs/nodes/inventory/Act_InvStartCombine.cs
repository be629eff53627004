/*
 * Begins combining an item as the logic manager does it; the name goes there as it is given.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Inventory", "INV0 Inventory Start Combine")]
public sealed class Act_InvStartCombine : GraphLogic
{
    public bool Out => true;

    public void In(string Item) => GameManager.Instance.Logic.StartCombine(Item);
}
