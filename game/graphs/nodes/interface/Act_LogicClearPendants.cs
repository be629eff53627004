namespace Lantern.Graphs;

/// <summary>A walk that the player has begun leads to nothing.</summary>
[Palette("_QEV/Utils", "Logic Clear Pending")]
public sealed class Act_LogicClearPendants : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.ClearAllPendings();
}
