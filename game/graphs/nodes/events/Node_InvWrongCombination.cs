namespace Lantern.Graphs;

/// <summary>Says, with the cursor, that two things don't go together.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Wrong Combination")]
public sealed class Node_InvWrongCombination : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.WrongCombination();
}
