namespace Lantern.Graphs;

public sealed class ep6_deadEnd_inspect_blocked_tunnel : Ep6DeadEndFindGraph
{
    public ep6_deadEnd_inspect_blocked_tunnel() => OnInspect(Look);

    Chain Look()
    {
        FlagBoolSet("BLOCKED_TUNNEL_WATCHED", true);
        return Examine("BLOCKED_TUNNEL_INSPECT");
    }
}
