/*
 * Reports to the game logic that an inventory inspection is done.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Inventory", "INV0 Inventory Inspect Done")]
public sealed class Act_InvInspectDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyInvInspectDone();
}
