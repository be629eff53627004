using SkiaSharp;

namespace Lantern;

/// <summary>A small painted stage: what an episode is about, before one knows it.</summary>
sealed record Backcloth(Mood Mood, SKPoint Light, params (Cut What, float X, float Foot, float Size, float Tone)[] Set)
{
    const float Rim = 14;

    /// <summary>At which the set has the size that is written there.</summary>
    const float Height = 460;

    /// <summary>Places are fractions of its width and height.</summary>
    public void Draw(SKCanvas canvas, SKSize size)
    {
        var frame = SKRect.Create(size);
        using var paint = new SKPaint { IsAntialias = true, Color = new(20, 14, 22) };
        canvas.DrawRoundRect(frame, 8, 8, paint);
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, 3, Inks.Gold.WithAlpha(200));
        canvas.DrawRoundRect(Rim / 2, Rim / 2, size.Width - Rim, size.Height - Rim, 6, 6, paint);

        canvas.Save();
        canvas.ClipRect(SKRect.Create(Rim, Rim, size.Width - 2 * Rim, size.Height - 2 * Rim));
        DrawSky(canvas, size);
        foreach (var (what, x, foot, scale, tone) in Set)
            Knife.Draw(canvas, what, x * size.Width, foot * size.Height, scale * size.Height / Height, false, new(Mood, tone, new(Light.X - x, .6f)));
        DrawDusk(canvas, size);
        canvas.Restore();
    }

    void DrawSky(SKCanvas canvas, SKSize size)
    {
        SKColor[] colours = [Mood[1], Mood[.8f], Mood[.5f]];
        using var sky = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(Light.X * size.Width, Light.Y * size.Height), size.Width * .75f, colours, SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(SKRect.Create(size), sky);
    }

    static void DrawDusk(SKCanvas canvas, SKSize size)
    {
        SKColor[] colours = [Inks.Night.Skia(0), Inks.Night.Skia(.65f)];
        using var dusk = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(size.Width / 2, size.Height / 2), size.Width * .62f, colours, [.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(SKRect.Create(size), dusk);
    }
}
