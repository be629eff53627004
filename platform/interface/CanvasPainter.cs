using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Draws the interface on a canvas: for pictures on disk, and where no graphics card does it.</summary>
public sealed class CanvasPainter(SKCanvas canvas) : IPainter
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    public void Draw(SKImage picture, SKRect place, Color tint, SKRect? part = null)
    {
        using var colours =
            tint == Color.White ? null : SKColorFilter.CreateColorMatrix([tint.R, 0, 0, 0, 0, 0, tint.G, 0, 0, 0, 0, 0, tint.B, 0, 0, 0, 0, 0, tint.A, 0]);
        using var paint = new SKPaint { ColorFilter = colours };
        canvas.DrawImage(picture, part ?? SKRect.Create(picture.Width, picture.Height), place, smooth, paint);
    }

    public void Fill(SKRect place, Color colour)
    {
        using var paint = new SKPaint { ColorF = new(colour.R, colour.G, colour.B, colour.A) };
        canvas.DrawRect(place, paint);
    }

    /// <summary>Places follow one another; they never lie in one another.</summary>
    public void Clip(SKRect? place)
    {
        canvas.RestoreToCount(1);
        canvas.Save();
        if (place is { } inside)
            canvas.ClipRect(inside);
    }
}
