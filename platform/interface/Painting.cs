using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A picture that is made for the size at which it is shown.</summary>
/// <param name="Draw">Draws into 0,0 … size, in pixels of a picture 1080 high.</param>
/// <param name="Margin">How far it reaches beyond its rectangle: shadows, threads.</param>
public sealed record Painting(Action<SKCanvas, SKSize> Draw, float Margin = 0)
{
    internal SKImage Make(SKSize size, float scale, bool mirrored)
    {
        var (width, height) = ((size.Width + 2 * Margin) * scale, (size.Height + 2 * Margin) * scale);
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(width), (int)MathF.Ceiling(height)));
        var canvas = surface.Canvas;
        if (mirrored)
            canvas.Scale(-1, 1, width / 2, 0);
        canvas.Scale(scale);
        canvas.Translate(Margin, Margin);
        Draw(canvas, size);
        return surface.Snapshot();
    }
}
