namespace Lantern;

/// <summary>Tells how far something has come between two points, from left to right or from right to left.</summary>
public sealed class PositionInterpolator : Behaviour
{
    public SceneObject? TrackedObject { get; set; }
    public SceneObject? PointA { get; set; }
    public SceneObject? PointB { get; set; }

    /// <summary>0 at the first point and beyond, 1 at the second.</summary>
    public float HValue { get; private set; }

    protected override void Update()
    {
        if (TrackedObject.OrNull() is not { } tracked || PointA.OrNull() is not { } a || PointB.OrNull() is not { } b)
            return;
        var way = b.Position.X - a.Position.X;
        HValue = way == 0 ? 0 : Math.Clamp((tracked.Position.X - a.Position.X) / way, 0, 1);
    }
}
