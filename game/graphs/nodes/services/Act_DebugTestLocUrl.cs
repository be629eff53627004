namespace Lantern.Graphs;

/// <summary>Asks the room for a translation from nowhere.</summary>
[Palette("_QEV/Util", "Debug Test LocUrl")]
public sealed class Act_DebugTestLocUrl : GraphLogic
{
    public bool Out => true;

    public void In() => World.Current.Find("Room")?.Get<Room>()?.UseLocalization("");
}
