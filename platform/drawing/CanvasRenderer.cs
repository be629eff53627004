using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Lays prints on a canvas: for pictures on disk, and for what the game itself looks at.</summary>
public static class CanvasRenderer
{
    public static void Lay(SKCanvas canvas, IReadOnlyList<DrawCommand> prints)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var print in prints)
        {
            canvas.Save();
            canvas.ClipRect(print.Clip);
            using var colours = Colours(print);
            paint.ColorFilter = colours;
            if (print.From.IsUpright && print.To.IsUpright && print.To.A.X <= print.To.B.X)
                canvas.DrawImage(print.Picture, print.From.Bounds, print.To.Bounds, Sampling(print), paint);
            else
                LayTurned(canvas, print, paint);
            canvas.Restore();
        }
    }

    static SKSamplingOptions Sampling(in DrawCommand print) => new(print.Soft ? SKFilterMode.Linear : SKFilterMode.Nearest);

    static SKColorFilter? Colours(in DrawCommand print)
    {
        var (tint, glow) = (print.Tint, print.Glow);
        if (tint == Color.White && glow is { R: 0, G: 0, B: 0 })
            return null;
        return SKColorFilter.CreateColorMatrix([tint.R, 0, 0, 0, glow.R, 0, tint.G, 0, 0, glow.G, 0, 0, tint.B, 0, glow.B, 0, 0, 0, tint.A, 0]);
    }

    static void LayTurned(SKCanvas canvas, in DrawCommand print, SKPaint paint)
    {
        var (from, to) = (print.From, print.To);
        using var vertices = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [to.A.Point(), to.B.Point(), to.C.Point(), to.A.Point(), to.C.Point(), to.D.Point()],
            [from.A.Point(), from.B.Point(), from.C.Point(), from.A.Point(), from.C.Point(), from.D.Point()],
            null
        );
        using var picture = print.Picture.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, Sampling(print));
        paint.Shader = picture;
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        paint.Shader = null;
    }

    static SKPoint Point(this System.Numerics.Vector2 place) => new(place.X, place.Y);
}
