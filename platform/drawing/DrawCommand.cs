using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Four corners, from the upper left on round; a triangle's last two are one.</summary>
public readonly record struct Quad(Vector2 A, Vector2 B, Vector2 C, Vector2 D)
{
    public static Quad Of(float left, float top, float right, float bottom) => new(new(left, top), new(right, top), new(right, bottom), new(left, bottom));

    public static Quad Of(SKRect box) => Of(box.Left, box.Top, box.Right, box.Bottom);

    public bool IsUpright => A.Y == B.Y && B.X == C.X && C.Y == D.Y && D.X == A.X;

    public SKRect Bounds
    {
        get
        {
            var min = Vector2.Min(Vector2.Min(A, B), Vector2.Min(C, D));
            var max = Vector2.Max(Vector2.Max(A, B), Vector2.Max(C, D));
            return new(min.X, min.Y, max.X, max.Y);
        }
    }
}

/// <summary>One picture laid on the screen, in pixels from its upper left: its colours times the tint, plus the glow.</summary>
/// <param name="From">Its part that is seen, in its own pixels.</param>
/// <param name="Clip">Seen only there.</param>
/// <param name="Soft">Its pixels don't meet those of the screen.</param>
public readonly record struct DrawCommand(SKImage Picture, Quad From, Quad To, SKRectI Clip, Color Tint, Color Glow = default, bool Soft = true)
{
    /// <summary>The pixels that it can touch.</summary>
    public SKRectI Touched
    {
        get
        {
            var bounds = To.Bounds;
            var touched = new SKRectI(
                (int)MathF.Floor(bounds.Left),
                (int)MathF.Floor(bounds.Top),
                (int)MathF.Ceiling(bounds.Right),
                (int)MathF.Ceiling(bounds.Bottom)
            );
            return SKRectI.Intersect(touched, Clip);
        }
    }

    public bool IsOpaque => Tint.A == 1 && Picture.AlphaType == SKAlphaType.Opaque;

    /// <summary>Nothing below it can be seen there.</summary>
    public bool Covers(SKRectI place) => IsOpaque && To.IsUpright && Touched.Contains(place);
}
