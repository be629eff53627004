namespace Lantern.Graphs;

public sealed class Act_InvStartCombine : GraphLogic
{
    public bool Out => true;

    public void In(string Item) => GameManager.Instance.Logic.StartCombine(Item);
}
