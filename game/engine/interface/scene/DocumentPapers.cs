using SkiaSharp;

namespace Lantern;

/// <summary>Sheets that people have written on, carried about and left lying.</summary>
static class DocumentPapers
{
    /// <summary>How far shadows reach beyond a sheet.</summary>
    public const float Margin = 50;

    /// <summary>A little yellow, its corners worn, and folded as often as its size asks for.</summary>
    public static void Letter(SKCanvas canvas, SKSize size)
    {
        using var sheet = Sheet(size, seed: 7, wear: 3.2f);
        Shadow(canvas, sheet);
        Ground(canvas, sheet, size, [new(247, 238, 212), new(236, 221, 184), new(205, 178, 132)]);
        canvas.Save();
        canvas.ClipPath(sheet, SKClipOperation.Intersect, true);
        var leaves = Math.Clamp((int)(size.Height / 280), 1, 3);
        if (leaves > 1)
            Stain(canvas, size.Width - 120, 110, 74);
        for (var fold = 1; fold < leaves; fold++)
            Fold(canvas, size.Width, size.Height * fold / leaves);
        canvas.Restore();
        Edge(canvas, sheet, new(255, 250, 232, 210));
    }

    /// <summary>A plain card, with a red line round it.</summary>
    public static void Card(SKCanvas canvas, SKSize size)
    {
        using var sheet = Sheet(size, seed: 11, wear: 1.6f);
        Shadow(canvas, sheet);
        Ground(canvas, sheet, size, [new(247, 238, 212), new(238, 224, 190), new(212, 188, 146)]);
        Edge(canvas, sheet, new(255, 250, 232, 210));
        using var pen = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 2.4f,
            Color = UiColors.Thread.WithAlpha(170),
        };
        canvas.DrawRoundRect(26, 26, size.Width - 52, size.Height - 52, 6, 6, pen);
    }

    /// <summary>A page of an old book, with the frame that the printer gave it.</summary>
    public static void Tale(SKCanvas canvas, SKSize size)
    {
        using var sheet = Sheet(size, seed: 23, wear: 6);
        Shadow(canvas, sheet);
        Ground(canvas, sheet, size, [new(232, 208, 160), new(214, 184, 130), new(150, 110, 66)]);
        Edge(canvas, sheet, new(250, 230, 186, 160));
        using var pen = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            Color = new(96, 34, 28, 190),
        };
        foreach (var (inset, width) in ((float, float)[])[(30, 4), (40, 1.4f)])
        {
            pen.StrokeWidth = width;
            canvas.DrawRect(inset, inset, size.Width - 2 * inset, size.Height - 2 * inset, pen);
        }
        pen.Style = SKPaintStyle.Fill;
        foreach (var x in (float[])[35, size.Width - 35])
        {
            foreach (var y in (float[])[35, size.Height - 35])
            {
                using var leaf = Outline.Closed(
                    $"{x},{y - 19} ~{x + 5},{y - 5} {x + 19},{y} ~{x + 5},{y + 5} {x},{y + 19} ~{x - 5},{y + 5} {x - 19},{y} ~{x - 5},{y - 5}"
                );
                canvas.DrawPath(leaf, pen);
            }
        }
    }

    /// <summary>Any shape, cut from the same card.</summary>
    public static void CutOut(SKCanvas canvas, SKPath shape, SKSize size)
    {
        Shadow(canvas, shape);
        Ground(canvas, shape, size, [new(240, 226, 190), new(216, 192, 146), new(168, 134, 92)]);
        Edge(canvas, shape, new(255, 250, 232, 210));
    }

    /// <summary>Cut by hand: no side is quite straight.</summary>
    static SKPath Sheet(SKSize size, int seed, float wear)
    {
        var random = new Random(seed);
        var knots = new List<Knot>();
        SKPoint[] corners = [new(0, 0), new(size.Width, 0), new(size.Width, size.Height), new(0, size.Height)];
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            var steps = (int)(SKPoint.Distance(from, to) / 46);
            for (var step = 0; step < steps; step++)
            {
                var part = step / (float)steps;
                knots.Add(new(from.X + (to.X - from.X) * part + Stray(), from.Y + (to.Y - from.Y) * part + Stray(), step > 0));
            }
        }
        return Outline.Path(knots, closed: true);

        float Stray() => (random.NextSingle() - .5f) * wear;
    }

    static void Shadow(SKCanvas canvas, SKPath sheet)
    {
        foreach (var (reach, alpha) in ((float, byte)[])[(22, 150), (5, 120)])
        {
            using var shadow = new SKPaint
            {
                IsAntialias = true,
                Color = SKColors.Black.WithAlpha(alpha),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, reach * .5f),
            };
            canvas.Save();
            canvas.Translate(reach * .2f, reach * .5f);
            canvas.DrawPath(sheet, shadow);
            canvas.Restore();
        }
    }

    static void Ground(SKCanvas canvas, SKPath sheet, SKSize size, SKColor[] colours)
    {
        var middle = new SKPoint(size.Width * .44f, size.Height * .38f);
        using var paper = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(middle, MathF.Max(size.Width, size.Height) * .78f, colours, [0, .58f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(sheet, paper);
        canvas.Save();
        canvas.ClipPath(sheet, SKClipOperation.Intersect, true);
        using var grain = new SKPaint
        {
            BlendMode = SKBlendMode.Overlay,
            Color = SKColors.White.WithAlpha(130),
            Shader = Paper.Tile(Paper.Grain, 1, 1, 31, 17),
        };
        canvas.DrawPaint(grain);
        using var cloud = new SKPaint
        {
            Color = new(120, 84, 40, 34),
            Shader = Paper.Tile(Paper.Fog, 1.9f, 1.5f, 210, 90),
            ColorFilter = SKColorFilter.CreateBlendMode(new(120, 84, 40), SKBlendMode.SrcIn),
        };
        canvas.DrawPaint(cloud);
        canvas.Restore();
    }

    static void Edge(SKCanvas canvas, SKPath sheet, SKColor colour)
    {
        using var edge = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 1.6f,
            Color = colour,
        };
        canvas.DrawPath(sheet, edge);
    }

    /// <summary>Dark where the paper bends away, light where it comes back.</summary>
    static void Fold(SKCanvas canvas, float width, float y)
    {
        SKColor[] colours = [new(90, 60, 30, 0), new(90, 60, 30, 46), new(255, 250, 230, 96), new(255, 250, 230, 0)];
        using var fold = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, y - 26), new(0, y + 14), colours, [0, .64f, .68f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, y - 26, width, 40, fold);
    }

    /// <summary>Where a cup has stood.</summary>
    static void Stain(SKCanvas canvas, float x, float y, float radius)
    {
        using var ring = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 7,
            Color = new(120, 74, 30, 30),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f),
        };
        canvas.DrawCircle(x, y, radius, ring);
        (ring.StrokeWidth, ring.Color) = (2, new(120, 74, 30, 46));
        canvas.DrawCircle(x, y, radius + 3, ring);
    }
}
