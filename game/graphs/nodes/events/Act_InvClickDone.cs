/*
 * Reports to the game logic that an inventory click is done.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Inventory", "INV0 Inventory Click Done")]
public sealed class Act_InvClickDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyInvClickDone();
}
