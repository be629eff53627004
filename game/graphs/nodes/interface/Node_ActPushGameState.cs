namespace Lantern.Graphs;

/// <summary>The state before it comes back with a pop.</summary>
[Palette("_QEV", "Push Game State")]
public sealed class Node_ActPushGameState : GraphLogic
{
    public bool Out => true;

    public void In(LogicManager.LogicStates state) => GameManager.Instance.Logic.PushState(state);
}
