/*
 * Reports to the game logic that the locked door's handling is done.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Door", "DOO0 Door Locked Done")]
public sealed class Act_DoorLockedDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyDoorLockedDone();
}
