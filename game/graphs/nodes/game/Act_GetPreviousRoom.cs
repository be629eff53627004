namespace Lantern.Graphs;

public sealed class Act_GetPreviousRoom : GraphLogic
{
    public bool Out => true;

    public void In(out string PreviousRoom) => PreviousRoom = GameManager.Instance.PreviousRoom;
}
