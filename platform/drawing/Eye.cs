using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>What a camera sees, on the screen. Its pixels count from the upper left.</summary>
/// <param name="Place">The middle of the view in the world.</param>
/// <param name="Unit">Pixels in a world unit.</param>
readonly record struct Eye(Vector2 Place, float Unit, SKRectI View)
{
    /// <summary>Pixels of the screen for one of a room's plan.</summary>
    public float Pixels => Unit / Sprite.Unit;

    public static Eye Of(Camera camera, SKRectI screen)
    {
        var part = camera.Viewport;
        var left = MathF.Round(part.X * screen.Width);
        var top = MathF.Round((1 - part.Y - part.Height) * screen.Height);
        var view = SKRectI.Create((int)left, (int)top, (int)MathF.Round(part.Width * screen.Width), (int)MathF.Round(part.Height * screen.Height));
        var place = camera.Object.Position;
        return new(new(place.X, place.Y), view.Height / (2 * camera.HalfHeight), view);
    }

    public Vector2 See(Vector2 world) =>
        new((View.Left + View.Right) / 2f + (world.X - Place.X) * Unit, (View.Top + View.Bottom) / 2f - (world.Y - Place.Y) * Unit);

    public Vector2 See(Vector3 world) => See(new Vector2(world.X, world.Y));
}
