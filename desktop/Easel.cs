using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>
/// Lays prints with the graphics card. The picture stays on the easel, and only those places are drawn again where something has changed.
/// Whatever stands still behind all that moves is laid together into one sheet, and what stands still before it into another.
/// </summary>
sealed class Easel(GraphicsDevice device) : IDisposable
{
    /// <summary>So many more still prints are worth laying together anew.</summary>
    const int Worth = 4;

    readonly Changes changes = new();
    readonly Textures textures = new(device);
    readonly Brush brush = new(device);
    readonly Calm head = new();
    readonly Calm tail = new();
    Sheets? sheets;
    bool keepsPicture;

    /// <summary>How many prints lie on the sheet below, and how many on those above.</summary>
    int below;
    int above;

    /// <summary>Whether it looks different from the picture on the easel.</summary>
    public bool HasChanged(IReadOnlyList<Print> prints, int width, int height)
    {
        if (sheets?.Canvas.Width != width || sheets.Canvas.Height != height)
        {
            sheets?.Dispose();
            sheets = new(device, width, height);
            changes.Forget();
        }
        changes.Find(prints);
        return changes.Any;
    }

    public void Draw(IReadOnlyList<Print> prints)
    {
        textures.Turn(prints);
        LayTogether(prints);
        On(sheets!.Canvas);
        foreach (var place in changes.Places)
            Draw(prints, place);
        brush.Finish();
        device.SetRenderTarget(null);
    }

    /// <summary>Hangs it in the window.</summary>
    public void Show()
    {
        brush.Begin(sheets!.Canvas.Width, sheets.Canvas.Height);
        if (!keepsPicture || !changes.Any)
            Copy(sheets.Canvas, BlendState.Opaque, sheets.Whole);
        else
            foreach (var place in changes.Places)
                Copy(sheets.Canvas, BlendState.Opaque, place);
        brush.Finish();
    }

    /// <summary>A graphics card is slow at everything that it does for the first time: better before there is something to see.</summary>
    public void Wake()
    {
        var grain = Paper.Grain;
        var place = Quad.Of(0, 0, 8, 8);
        Print dot = new(grain, place, place, new(0, 0, 8, 8), Color.White);
        Print[] all = [dot, dot with { Soft = false }, dot with { Glow = Color.White }];
        HasChanged(all, 16, 9);
        Draw(all);
        Show();
        keepsPicture = KeepsPicture();
    }

    /// <summary>As a player sees it.</summary>
    public void Save(string file)
    {
        var canvas = sheets!.Canvas;
        var pixels = new byte[4 * canvas.Width * canvas.Height];
        canvas.GetData(pixels);
        using var picture = SKImage.FromPixelCopy(new SKImageInfo(canvas.Width, canvas.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        sheets?.Dispose();
        textures.Dispose();
        brush.Dispose();
    }

    /// <summary>Most windows give back an older picture after they have shown one; some keep it, and then need only what is new.</summary>
    bool KeepsPicture()
    {
        var pixel = new Microsoft.Xna.Framework.Color[1];
        var kept = 0;
        for (byte shade = 1; shade < 5; shade++)
        {
            Microsoft.Xna.Framework.Color dark = new(shade, 0, 0);
            device.Clear(dark);
            device.Present();
            device.GetBackBufferData(new(0, 0, 1, 1), pixel, 0, 1);
            kept = pixel[0] == dark ? kept + 1 : 0;
        }
        return kept > 2; // a window that has just opened may lose the first
    }

    void On(RenderTarget2D sheet)
    {
        device.SetRenderTarget(sheet);
        brush.Begin(sheet.Width, sheet.Height);
    }

    void LayTogether(IReadOnlyList<Print> prints)
    {
        if (HasTurned(ref below, changes.Head, head.Least(changes.Head)))
            LayOn(sheets!.Below, prints, 0, below);
        if (HasTurned(ref above, changes.Tail, tail.Least(changes.Tail)))
            LayOn(sheets!.Above, prints, prints.Count - above, prints.Count);
    }

    /// <summary>Whether a sheet has to be laid anew, since some print on it has changed, or since many more have come to rest.</summary>
    static bool HasTurned(ref int laid, int still, int calm)
    {
        if (laid <= still && calm < laid + Worth)
            return false;
        laid = calm;
        return true;
    }

    void LayOn(RenderTarget2D sheet, IReadOnlyList<Print> prints, int first, int end)
    {
        On(sheet);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        Lay(prints, Math.Max(first, Lowest(prints, sheets!.Whole, end)), end, sheets.Whole);
        brush.Finish();
    }

    void Draw(IReadOnlyList<Print> prints, SKRectI place)
    {
        var (first, end) = (Lowest(prints, place, prints.Count), prints.Count - above);
        if (first < below)
        {
            Copy(sheets!.Below, BlendState.Opaque, place);
            first = below;
        }
        if (above < 2 || first > end)
            end = prints.Count;
        Lay(prints, first, end, place);
        if (end < prints.Count)
            Copy(sheets!.Above, BlendState.AlphaBlend, place);
    }

    void Copy(RenderTarget2D sheet, BlendState how, SKRectI place)
    {
        var quad = Quad.Of(place);
        brush.Dip(sheet, how, soft: false, default, place);
        brush.Lay(quad, quad, Color.White);
    }

    void Lay(IReadOnlyList<Print> prints, int first, int end, SKRectI place)
    {
        for (var i = first; i < end; i++)
        {
            var print = prints[i];
            if (!print.Touched.IntersectsWith(place))
                continue;
            var how = print.IsOpaque ? BlendState.Opaque : BlendState.AlphaBlend;
            brush.Dip(textures.Find(print.Picture), how, print.Soft, print.Glow, SKRectI.Intersect(place, print.Clip));
            brush.Lay(print.From, print.To, print.Tint);
        }
    }

    /// <summary>What lies below a paper that covers the whole place need not be drawn.</summary>
    static int Lowest(IReadOnlyList<Print> prints, SKRectI place, int end)
    {
        for (var i = end - 1; i > 0; i--)
        {
            if (prints[i].Covers(place))
                return i;
        }
        return 0;
    }
}
