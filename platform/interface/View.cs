using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Where the picture lies on the screen. Everything over it is laid out as if it were 1920 × 1080.</summary>
public static class View
{
    public const float Width = 1920,
        Height = 1080;

    /// <summary>Of the usual view, in world units.</summary>
    internal const float HalfHeight = 5;

    /// <summary>Pixels of the screen in one of the layout.</summary>
    public static float Scale => MathF.Min(Screen.Width / Width, Screen.Height / Height);

    /// <summary>In pixels of the screen, y down.</summary>
    public static SKRect Place
    {
        get
        {
            var (width, height) = (Width * Scale, Height * Scale);
            return SKRect.Create((Screen.Width - width) / 2, (Screen.Height - height) / 2, width, height);
        }
    }

    /// <summary>A point of the screen as devices give it, from the lower left, with y down.</summary>
    internal static SKPoint Flip(Vector2 point) => new(point.X, Screen.Height - point.Y);
}
