namespace Lantern.Graphs;

public sealed class ep6_credits_cycle : CreditsCycle
{
    public required SceneObject[] Slides;

    protected override Chain Run() => Cycle(6, Slides);
}
