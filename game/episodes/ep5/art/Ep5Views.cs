using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>Limits for the camera that a graph can switch to.</summary>
public static class Ep5Views
{
    const int PixelsPerDot = 120;

    /// <summary>Never seen: the camera stays within so many pixels around its object, and the height of a view.</summary>
    public static SpriteRenderer Bounds(int width)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width / PixelsPerDot, Scene.Height / PixelsPerDot));
        return new() { Sprite = new(surface.Snapshot(), Sprite.Unit / PixelsPerDot) };
    }
}
