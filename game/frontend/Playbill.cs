using SkiaSharp;

namespace Lantern;

/// <summary>What menus are written on.</summary>
static class Playbill
{
    /// <summary>What a board needs round its place for its shadow.</summary>
    public const float Margin = 60;

    public const float Thread = 44;

    /// <summary>Hung on two red threads.</summary>
    public static void Board(SKCanvas canvas, SKSize size)
    {
        foreach (var x in (float[])[size.Width * .16f, size.Width * .84f])
        {
            using var thread = Outline.Path(Outline.Parse($"{x},{-Thread} {x},{Thread / 2}"), closed: false);
            Looks.Thread(canvas, thread, 3);
        }
        Paper(canvas, size);
    }

    /// <summary>Dark, with a gilt line.</summary>
    public static void Paper(SKCanvas canvas, SKSize size)
    {
        var (w, h) = (size.Width, size.Height);
        using var sheet = Outline.Closed($"18,0 {w - 18},3 {w},20 {w - 3},{h - 18} {w - 20},{h} 16,{h - 3} 0,{h - 20} 3,18");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.Black.WithAlpha(150),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14),
        };
        canvas.Save();
        canvas.Translate(4, 14);
        canvas.DrawPath(sheet, paint);
        canvas.Restore();
        paint.MaskFilter = null;
        paint.Color = new(27, 20, 32);
        canvas.DrawPath(sheet, paint);
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, 2, Inks.Gold.WithAlpha(170));
        canvas.DrawRoundRect(9, 9, w - 18, h - 18, 8, 8, paint);
    }
}
