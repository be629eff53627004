namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 Set Teapot Hot")]
public sealed class Act_EP6HotTeapot : GraphLogic
{
    public bool Out => true;

    public void In() => Lookup.Carried<Ep6InvHotTeapot>("INV_TEAPOT")?.SetHot();
}
