namespace Lantern.Graphs;

public sealed class Act_InvClickDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyInvClickDone();
}
