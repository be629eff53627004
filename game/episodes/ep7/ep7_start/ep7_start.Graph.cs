namespace Lantern.Graphs;

public sealed class ep7_start : StartScreenGraph
{
    protected override void Begin() => PlaySound("AMB_LIBRARY", loop: true);
}
