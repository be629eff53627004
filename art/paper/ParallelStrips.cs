using SkiaSharp;

namespace Lantern.Art;

/// <summary>A large picture is drawn in strips, each on a processor of its own.</summary>
public static class ParallelStrips
{
    /// <summary>Fewer pixels are not worth a strip.</summary>
    const int Least = 60_000;

    /// <summary>Work that was begun on some of the cores stays on them.</summary>
    internal static ParallelOptions CallersCores => new() { TaskScheduler = TaskScheduler.Current };

    /// <param name="draw">Is called once, and on the caller's thread.</param>
    public static SKImage Paint(SKImageInfo info, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(info.Rect));
        using var drawing = recorder.EndRecording();
        var sheet = Blank(info);
        var count = Math.Clamp(info.Width * info.Height / Least, 1, Math.Min(Environment.ProcessorCount, info.Height));
        Parallel.For(0, count, CallersCores, strip => Draw(drawing, sheet, strip, count, SKColors.Empty));
        return Freeze(sheet);
    }

    /// <summary>Clear, without having been written to: what stays empty takes no memory.</summary>
    public static SKBitmap Blank(SKImageInfo info) => new(info, SKBitmapAllocFlags.ZeroPixels);

    internal static void Draw(SKPicture drawing, SKBitmap sheet, int strip, int count, SKColor ground, float size = 1)
    {
        var (top, bottom) = (strip * sheet.Height / count, (strip + 1) * sheet.Height / count);
        if (top == bottom)
            return;
        using var surface = SKSurface.Create(sheet.Info.WithSize(sheet.Width, bottom - top), sheet.GetAddress(0, top), sheet.RowBytes);
        if (ground != SKColors.Empty)
            surface.Canvas.Clear(ground);
        surface.Canvas.Translate(0, -top);
        surface.Canvas.Scale(size);
        surface.Canvas.DrawPicture(drawing);
    }

    /// <summary>The picture takes over its pixels.</summary>
    public static SKImage Freeze(SKBitmap sheet)
    {
        using var frozen = sheet;
        frozen.SetImmutable();
        return SKImage.FromBitmap(frozen);
    }
}
