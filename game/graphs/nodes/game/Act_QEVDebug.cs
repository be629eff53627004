namespace Lantern.Graphs;

/// <summary>Does nothing: it holds a place.</summary>
[Palette("_QEV/Game", "GAM0 Debug QEVEngine")]
public sealed class Act_QEVDebug : GraphLogic
{
    public bool Out => true;

    public void In() { }
}
