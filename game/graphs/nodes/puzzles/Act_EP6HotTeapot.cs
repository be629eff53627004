namespace Lantern.Graphs;

public sealed class Act_EP6HotTeapot : GraphLogic
{
    public bool Out => true;

    public void In() => Lookup.Carried<Ep6InvHotTeapot>("INV_TEAPOT")?.SetHot();
}
