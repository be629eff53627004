namespace Lantern.Graphs;

/// <summary>A walk that the player has begun leads to nothing.</summary>
public sealed class Act_LogicClearPendants : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.ClearAllPendings();
}
