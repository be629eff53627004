namespace Lantern.Graphs;

public sealed class ep7_credits_cycle : CreditsCycle
{
    public required SceneObject[] Slides;
    public float DelayToStart;

    protected override Chain Run() => Cycle(DelayToStart, Slides);
}
