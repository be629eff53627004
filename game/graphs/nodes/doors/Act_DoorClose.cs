namespace Lantern.Graphs;

public sealed class Act_DoorClose : GraphLogic
{
    public bool Out => true;

    public void In(string Door) => GameManager.Instance.Logic.CloseDoor(Door);
}
