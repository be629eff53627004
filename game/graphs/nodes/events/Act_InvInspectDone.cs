namespace Lantern.Graphs;

public sealed class Act_InvInspectDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyInvInspectDone();
}
