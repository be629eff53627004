using SkiaSharp;

namespace Lantern.Art;

/// <summary>Draws cut-outs: every sheet shows a thin lit edge on the side of the light and covers the sheets below.</summary>
public static class CutRenderer
{
    public static void Draw(SKCanvas canvas, Cut cut, float x, float y, float size, bool flip, in Lighting look)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(flip ? -size : size, -size);
        using var paint = new SKPaint { IsAntialias = true };
        if (look.Rim is { } rim)
            DrawRim(canvas, cut, rim, size);
        else if (look.Fringe is { } fringe)
            DrawRim(canvas, cut, fringe, MathF.Max(size, .8f)); // on somebody small it is finer
        var bounds = cut.Bounds();
        var area = bounds.Width * bounds.Height;
        var edge = new SKPoint(look.Light.X * look.Edge / size * (flip ? -1 : 1), look.Light.Y * look.Edge / size);
        var first = 0;
        while (first < cut.Scraps.Count)
        {
            var end = SheetEnd(cut.Scraps, first);
            if (look.Edge > 0)
                DrawEdges(canvas, cut.Scraps, first, end, edge, area, look, paint);
            for (; first < end; first++)
                DrawScrap(canvas, cut.Scraps[first], look, paint);
        }
        canvas.Restore();
    }

    /// <summary>The outline alone, for shadows on the floor.</summary>
    public static void Silhouette(SKCanvas canvas, Cut cut, SKPaint paint)
    {
        foreach (var scrap in cut.Scraps)
        {
            if (scrap.Edge)
                canvas.DrawPath(scrap.Path, paint);
        }
    }

    static int SheetEnd(List<Scrap> scraps, int first)
    {
        var sheet = scraps[first].Sheet;
        var end = first + 1;
        while (sheet != 0 && end < scraps.Count && scraps[end].Sheet == sheet)
            end++;
        return end;
    }

    /// <summary>The fine line of light round what can be touched lies under all its papers.</summary>
    static void DrawRim(SKCanvas canvas, Cut cut, SKColor color, float size)
    {
        using var pen = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 3.4f / size,
            StrokeJoin = SKStrokeJoin.Round,
            Color = color,
        };
        Silhouette(canvas, cut, pen);
    }

    static void DrawEdges(SKCanvas canvas, List<Scrap> scraps, int first, int end, SKPoint edge, float area, in Lighting look, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(edge);
        for (var i = first; i < end; i++)
        {
            var scrap = scraps[i];
            if (!scrap.Edge)
                continue;
            var bounds = scrap.Path.Bounds;
            paint.Color = look.EdgeOf(scrap, big: bounds.Width * bounds.Height > area * .03f);
            canvas.DrawPath(scrap.Path, paint);
        }
        canvas.Restore();
    }

    static void DrawScrap(SKCanvas canvas, Scrap scrap, in Lighting look, SKPaint paint)
    {
        paint.Color = look.Of(scrap);
        if (look.Mist <= 0 || scrap.Mark is not (Mark.Body or Mark.Lift or Mark.Deep))
        {
            canvas.DrawPath(scrap.Path, paint);
            return;
        }
        var foot = (look with { Tone = look.Tone + look.Mist }).Of(scrap);
        using var fog = SKShader.CreateLinearGradient(new(0, 0), new(0, 190), [foot, paint.Color], SKShaderTileMode.Clamp);
        paint.Shader = fog;
        canvas.DrawPath(scrap.Path, paint);
        paint.Shader = null;
    }
}
