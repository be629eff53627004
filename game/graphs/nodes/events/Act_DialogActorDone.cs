namespace Lantern.Graphs;

public sealed class Act_DialogActorDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyActorDone();
}
