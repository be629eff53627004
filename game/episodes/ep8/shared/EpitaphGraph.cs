namespace Lantern.Graphs;

/// <summary>The words on a statue, over its picture, until a tap.</summary>
public abstract class EpitaphGraph : CloseLookGraph
{
    public required SceneObject Sprite;
    public required SceneObject Floating_Text_;

    protected EpitaphGraph() => OnInspect(Read);

    Chain Read() => LookUntilTap(Sprite);
}
