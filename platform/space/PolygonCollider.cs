/*
 * A closed outline of given points; once drawn, a list changed in place goes unnoticed until it is
 * set again or the object moves.
 */
using System.Numerics;

namespace Lantern.Platform;

public sealed class PolygonCollider : Collider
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

    protected override IReadOnlyList<Vector2> Outline() => points;
}
