/*
 * Takes back the game state that Node_ActPushGameState put on, so the two belong in pairs.
 */
namespace Lantern.Graphs;

[Palette("_QEV", "Pop Game State")]
public sealed class Node_ActPopGameState : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.PopState();
}
