namespace Lantern.Graphs;

/// <summary>Whether the bar shows items or a thought.</summary>
[Palette("_QEV/Conditions", "COND0 Is UI Visible")]
public sealed class Cond_IsUIVisible : GraphLogic
{
    public bool True { get; private set; }
    public bool False => !True;
    public bool Out => true;

    public void In(out bool visibility) => visibility = True = GameManager.Instance.GameUI.State != UIManager.InventoryStates.Hidden;
}
