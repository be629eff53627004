namespace Lantern.Graphs;

/// <summary>Does nothing: it holds a place.</summary>
public sealed class Act_QEVDebug : GraphLogic
{
    public bool Out => true;

    public void In() { }
}
