using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A picture that is made for the size at which it is shown.</summary>
/// <param name="Paint">Draws into 0,0 … size, in pixels of a picture 1080 high.</param>
/// <param name="Margin">How far it reaches beyond its rectangle: shadows, threads.</param>
/// <param name="Blur">Of a picture without sharp edges only one pixel in so many is made, across and down.</param>
public sealed record Painting(Action<SKCanvas, SKSize> Paint, float Margin = 0, int Blur = 1) : IPictured
{
    SKImage IPictured.Make(in Wanted wanted)
    {
        var scale = wanted.Scale / Blur;
        var (width, height) = ((wanted.Size.Width + 2 * Margin) * scale, (wanted.Size.Height + 2 * Margin) * scale);
        var (size, isMirrored) = (wanted.Size, wanted.Way < 0);
        return ParallelStrips.Paint(new(Math.Max(1, (int)MathF.Ceiling(width)), Math.Max(1, (int)MathF.Ceiling(height))), canvas =>
        {
            if (isMirrored)
                canvas.Scale(-1, 1, width / 2, 0);
            canvas.Scale(scale);
            canvas.Translate(Margin, Margin);
            Paint(canvas, size);
        });
    }

    internal void Draw(ControlCanvas sketch)
    {
        var (place, margin) = (sketch.Place, Margin * sketch.Scale);
        var size = new SKSize(place.Width / sketch.Scale, place.Height / sketch.Scale);
        sketch.Draw(new(this, size, sketch.Scale, sketch.Mirrored ? -1 : 1), place.Left - margin, place.Top - margin, Blur);
    }
}
