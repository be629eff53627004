namespace Lantern.Graphs;

public sealed class ep6_deadEnd_inspect_strange_gadget : Ep6DeadEndFindGraph
{
    public ep6_deadEnd_inspect_strange_gadget() => OnInspect(Look);

    Chain Look()
    {
        FlagBoolSet("STRANGE_GADGET_WATCHED", true);
        return Examine("STRANGE_GADGET_INSPECT");
    }
}
