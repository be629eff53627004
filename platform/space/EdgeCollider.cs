using System.Numerics;

namespace Lantern.Platform;

/// <summary>A line that is met where it is crossed.</summary>
public sealed class EdgeCollider : Collider
{
    IReadOnlyList<Vector2> points = [];

    public IReadOnlyList<Vector2> Points
    {
        get => points;
        set
        {
            points = value;
            Redraw();
        }
    }

    protected override bool IsClosed => false;

    protected override IReadOnlyList<Vector2> Outline() => points;
}
