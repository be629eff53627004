using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Lays draw commands on a canvas: for pictures on disk, and for what the game itself looks at.</summary>
public static class CanvasRenderer
{
    public static void Lay(SKCanvas canvas, IReadOnlyList<DrawCommand> commands)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var command in commands)
        {
            canvas.Save();
            canvas.ClipRect(command.Clip);
            using var colours = Colours(command);
            paint.ColorFilter = colours;
            if (command.From.IsUpright && command.To.IsUpright && command.To.A.X <= command.To.B.X && command.To.A.Y <= command.To.C.Y)
                canvas.DrawImage(command.Picture, command.From.Bounds, command.To.Bounds, Sampling(command), paint);
            else
                LayTurned(canvas, command, paint);
            canvas.Restore();
        }
    }

    static SKSamplingOptions Sampling(in DrawCommand command) => new(command.Soft ? SKFilterMode.Linear : SKFilterMode.Nearest);

    static SKColorFilter? Colours(in DrawCommand command)
    {
        var (tint, glow) = (command.Tint, command.Glow);
        if (tint == Color.White && glow is { R: 0, G: 0, B: 0 })
            return null;
        return SKColorFilter.CreateColorMatrix([tint.R, 0, 0, 0, glow.R, 0, tint.G, 0, 0, glow.G, 0, 0, tint.B, 0, glow.B, 0, 0, 0, tint.A, 0]);
    }

    static void LayTurned(SKCanvas canvas, in DrawCommand command, SKPaint paint)
    {
        var (from, to) = (command.From, command.To);
        using var vertices = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [to.A.Point(), to.B.Point(), to.C.Point(), to.A.Point(), to.C.Point(), to.D.Point()],
            [from.A.Point(), from.B.Point(), from.C.Point(), from.A.Point(), from.C.Point(), from.D.Point()],
            null
        );
        using var picture = command.Picture.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, Sampling(command));
        paint.Shader = picture;
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        paint.Shader = null;
    }

    static SKPoint Point(this System.Numerics.Vector2 place) => new(place.X, place.Y);
}
