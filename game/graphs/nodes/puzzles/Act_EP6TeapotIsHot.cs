namespace Lantern.Graphs;

[Palette("_QEV/Puzzles", "PLZ0 Teapot Is Hot?")]
public sealed class Act_EP6TeapotIsHot : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In()
    {
        Yes = Lookup.Carried<Ep6InvHotTeapot>("INV_TEAPOT") is { Hot: true };
        No = !Yes;
    }
}
