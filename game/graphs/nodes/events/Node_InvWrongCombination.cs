namespace Lantern.Graphs;

/// <summary>Says, with the cursor, that two things don't go together.</summary>
public sealed class Node_InvWrongCombination : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.WrongCombination();
}
