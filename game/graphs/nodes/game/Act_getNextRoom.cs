namespace Lantern.Graphs;

/// <summary>The room that is about to be entered; none unless one is being left.</summary>
[Palette("_QEV/Scene", "SCN0 Get Next Room")]
public sealed class Act_getNextRoom : GraphLogic
{
    public bool Out => true;

    public void In(out string NextRoom) => NextRoom = GameManager.Instance.RoomBeingLoaded;
}
