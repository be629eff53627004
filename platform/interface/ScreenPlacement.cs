using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Where an object of a canvas lies on the screen, y down, and how many of its pixels one of the layout takes there.</summary>
readonly record struct ScreenPlacement(SKPoint At, Vector2 Scale)
{
    public static ScreenPlacement Middle
    {
        get
        {
            var place = View.Place;
            return new(new(place.MidX, place.MidY), new(View.Scale));
        }
    }

    public ScreenPlacement Of(SceneObject child)
    {
        var (place, scale) = (child.LocalPosition * Sprite.Unit, child.LocalScale);
        return new(new(At.X + place.X * Scale.X, At.Y - place.Y * Scale.Y), new(Scale.X * scale.X, Scale.Y * scale.Y));
    }

    /// <param name="pivot">From the lower left, in fractions of the size.</param>
    public SKRect Place(Vector2 size, Vector2 pivot) =>
        new SKRect(
            At.X - size.X * pivot.X * Scale.X,
            At.Y - size.Y * (1 - pivot.Y) * Scale.Y,
            At.X + size.X * (1 - pivot.X) * Scale.X,
            At.Y + size.Y * pivot.Y * Scale.Y
        ).Standardized;
}
