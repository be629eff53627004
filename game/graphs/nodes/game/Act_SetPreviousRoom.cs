namespace Lantern.Graphs;

/// <summary>For trying a room as if one came from another.</summary>
[Palette("_QEV/Scene", "DEBUG: Set the previous room for debugging purposes")]
public sealed class Act_SetPreviousRoom : GraphLogic
{
    public bool Out => true;

    public void In(string Value)
    {
        GameManager.Instance.PreviousRoom = Value;
        GameManager.Instance.Flags.SetFlagString("previous_room", Value);
    }
}
