/*
 * Passes the door's name on to CloseDoor of the game logic.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Door", "DOO0 Door Close")]
public sealed class Act_DoorClose : GraphLogic
{
    public bool Out => true;

    public void In(string Door) => GameManager.Instance.Logic.CloseDoor(Door);
}
