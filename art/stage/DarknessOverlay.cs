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
    /// <param name="night">Out of doors: the sky, which never gets as dark as the ground.</param>
    public static SKImage AroundLamp(Mood mood, SKColor? night = null)
    {
        const int width = 2 * Scene.View + 240;
        const int height = 1560;
        const int headHigh = height / 2;
        const int horizon = headHigh + 110;
        using var surface = Begin(width, height);
        using var paint = new SKPaint { Shader = Glow(mood[0], 24, 200, 243) };
        if (night is { } sky)
        {
            paint.Shader = Where(paint.Shader, SKColors.Transparent, SKColors.Black);
            surface.Canvas.DrawPaint(paint);
            (paint.Shader, paint.BlendMode) = (Where(Glow(sky, 30, 130, 180), SKColors.Black, SKColors.Transparent), SKBlendMode.Plus);
        }
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();

        SKShader Glow(SKColor dark, byte near, byte far, byte farthest) =>
            Gradient.Round(
                new(width / 2f, height / 2f),
                680,
                [mood.FlameColor.WithAlpha(46), mood.FlameColor.WithAlpha(20), dark.WithAlpha(near), dark.WithAlpha(far), dark.WithAlpha(farthest)],
                [0, .24f, .46f, .74f, 1]
            );

        SKShader Where(SKShader shade, SKColor above, SKColor below) =>
            SKShader.CreateCompose(shade, Gradient.Down(headHigh, horizon, [above, below]), SKBlendMode.DstIn);
    }

    static SKSurface Begin(int width, int height)
    {
        var surface = SKSurface.Create(new SKImageInfo(width / Coarse, height / Coarse, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(1f / Coarse);
        return surface;
    }
}
