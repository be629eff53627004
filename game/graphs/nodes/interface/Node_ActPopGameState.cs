namespace Lantern.Graphs;

public sealed class Node_ActPopGameState : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.PopState();
}
