/*
 * A circle is an outline of one point, its middle, with the radius as its reach beyond that.
 */
using System.Numerics;

namespace Lantern.Platform;

public sealed class CircleCollider : Collider
{
    float radius = .5f;
    Vector2 offset;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Redraw();
        }
    }

    /// <summary>Its middle, from the object's place.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            Redraw();
        }
    }

    /// <summary>
    /// One point encloses nothing, so only the distance to it decides what is inside.
    /// </summary>
    protected override bool IsClosed => false;
    protected override float Round => radius;

    protected override IReadOnlyList<Vector2> Outline() => [offset];
}
