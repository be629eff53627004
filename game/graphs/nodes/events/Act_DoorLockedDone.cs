namespace Lantern.Graphs;

public sealed class Act_DoorLockedDone : GraphLogic
{
    public void In() => GameManager.Instance.Logic.NotifyDoorLockedDone();
}
