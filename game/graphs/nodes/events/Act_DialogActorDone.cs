/*
 * Reports to the game logic, through NotifyActorDone, that an actor is done.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Dialog", "DLG0 Actor Logic Done")]
public sealed class Act_DialogActorDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyActorDone();
}
