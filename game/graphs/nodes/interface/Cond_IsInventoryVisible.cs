/*
 * Compares the interface state with Inventory alone, so a bar that shows a thought counts as not
 * visible here, unlike in Cond_IsUIVisible.
 */
namespace Lantern.Graphs;

/// <summary>Whether the bar shows the items.</summary>
[Palette("_QEV/Conditions", "COND0 Is Inventory Visible")]
public sealed class Cond_IsInventoryVisible : GraphLogic
{
    public bool True { get; private set; }
    public bool False => !True;

    public void In(out bool visibility) => visibility = True = GameManager.Instance.GameUI.State == UIManager.InventoryStates.Inventory;
}
