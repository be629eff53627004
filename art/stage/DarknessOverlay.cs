using SkiaSharp;

namespace Lantern.Art;

/// <summary>Darkness that is laid over a finished picture. It has no edges, so it is drawn small and shown large.</summary>
public static class DarknessOverlay
{
    /// <summary>So many pixels of a room are one of its own.</summary>
    public const int Coarse = 6;

    /// <summary>Thin at its left side, where it begins with a ragged line, and then all but black.</summary>
    public static SKImage Wall(Mood mood, int width)
    {
        const float blur = 80;
        using var surface = Begin(width, Scene.Height);
        using var dark = Outline.Closed($"260,-400 ~190,120 ~290,380 ~230,640 ~150,860 90,1480 {width + 400},1480 {width + 400},-400");
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = mood[0].WithAlpha(250), MaskFilter = soft };
        surface.Canvas.DrawPath(dark, paint);
        return surface.Snapshot();
    }

    /// <summary>With a lamp in its middle, and large enough to fill the view from any place in it.</summary>
    public static SKImage AroundLamp(Mood mood)
    {
        const int width = 2 * Scene.View + 240;
        const int height = 1560;
        var (flame, ink) = (mood.FlameColor, mood[0]);
        SKColor[] colors = [flame.WithAlpha(46), flame.WithAlpha(20), ink.WithAlpha(24), ink.WithAlpha(200), ink.WithAlpha(243)];
        using var surface = Begin(width, height);
        using var paint = new SKPaint { Shader = Gradient.Round(new(width / 2f, height / 2f), 680, colors, [0, .24f, .46f, .74f, 1]) };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    static SKSurface Begin(int width, int height)
    {
        var surface = SKSurface.Create(new SKImageInfo(width / Coarse, height / Coarse, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(1f / Coarse);
        return surface;
    }
}
