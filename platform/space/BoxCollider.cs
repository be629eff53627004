/*
 * A rectangle kept as size and middle; a change only marks the outline stale, and the base class
 * asks for the corners when next needed.
 */
using System.Numerics;

namespace Lantern.Platform;

public sealed class BoxCollider : Collider
{
    Vector2 size = Vector2.One;
    Vector2 offset;

    public Vector2 Size
    {
        get => size;
        set
        {
            size = value;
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

    protected override IReadOnlyList<Vector2> Outline()
    {
        // Half to each side: size (2, 1) at offset (0, 0) runs from (-1, -0.5) to (1, 0.5).
        var (x, y) = (size.X / 2, size.Y / 2);
        return [offset + new Vector2(-x, -y), offset + new Vector2(x, -y), offset + new Vector2(x, y), offset + new Vector2(-x, y)];
    }
}
