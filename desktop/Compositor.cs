using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>
/// Lays prints in the window. Whatever stands still behind all that moves is laid together into one sheet, and what stands still before it
/// into another. Where the processor has to do a graphics card's work, only those places are drawn again where something has changed.
/// </summary>
sealed class Compositor(GraphicsDevice device) : IDisposable
{
    /// <summary>So many more still prints are worth laying together anew.</summary>
    const int Worth = 4;

    readonly Textures textures = new(device);
    readonly QuadBatch brush = new(device);
    readonly RollingMinimum head = new();
    readonly RollingMinimum tail = new();
    readonly BackBufferProbe keeping = new(device);
    CachedLayers? sheets;

    /// <summary>How many prints lie on the sheet below, and how many on those above.</summary>
    int below;
    int above;

    /// <summary>Whether it looks different from the picture in the window.</summary>
    public bool HasChanged(IReadOnlyList<DrawCommand> prints, int width, int height)
    {
        if (sheets?.Whole.Size != new SKSizeI(width, height))
        {
            sheets?.Dispose();
            sheets = new(device, width, height);
        }
        sheets.Changes.Find(prints);
        return sheets.Changes.Any;
    }

    /// <summary>The window has lost its picture.</summary>
    public void Forget() => sheets?.Changes.Forget();

    public void Draw(IReadOnlyList<DrawCommand> prints)
    {
        textures.Turn(prints);
        LayTogether(prints);
        var places = keeping.IsPreserved ? sheets!.Changes.Places : sheets!.Everywhere;
        var (first, end) = (Lowest(prints, prints.Count), prints.Count - above);
        On(null);
        if (first < below)
        {
            Copy(sheets.Below, BlendState.Opaque, places);
            first = below;
        }
        if (above < 2 || first > end)
            end = prints.Count;
        Lay(prints, first, end, places);
        if (end < prints.Count)
            Copy(sheets.Above, BlendState.AlphaBlend, places);
        keeping.Mark(brush);
        brush.Finish();
    }

    /// <summary>After the window has shown what was drawn.</summary>
    public void Shown() => keeping.Look();

    /// <summary>What has just been drawn, as a player will see it.</summary>
    public void Save(string file)
    {
        var info = new SKImageInfo(sheets!.Whole.Width, sheets.Whole.Height, SKColorType.Rgb888x, SKAlphaType.Opaque);
        var pixels = new byte[info.BytesSize];
        device.GetBackBufferData(pixels);
        using var picture = SKImage.FromPixelCopy(info, pixels);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        sheets?.Dispose();
        keeping.Dispose();
        textures.Dispose();
        brush.Dispose();
    }

    /// <param name="sheet">None is the window.</param>
    void On(RenderTarget2D? sheet)
    {
        device.SetRenderTarget(sheet);
        device.Viewport = new(0, 0, sheets!.Whole.Width, sheets.Whole.Height);
        brush.Begin(sheets.Whole.Width, sheets.Whole.Height);
    }

    void LayTogether(IReadOnlyList<DrawCommand> prints)
    {
        var changes = sheets!.Changes;
        if (HasTurned(ref below, changes.Head, head.Least(changes.Head)))
            LayOn(sheets.Below, prints, 0, below);
        if (HasTurned(ref above, changes.Tail, tail.Least(changes.Tail)))
            LayOn(sheets.Above, prints, prints.Count - above, prints.Count);
    }

    /// <summary>Whether a sheet has to be laid anew, since some print on it has changed, or since many more have come to rest.</summary>
    static bool HasTurned(ref int laid, int still, int calm)
    {
        if (laid <= still && calm < laid + Worth)
            return false;
        laid = calm;
        return laid > 0;
    }

    void LayOn(RenderTarget2D sheet, IReadOnlyList<DrawCommand> prints, int first, int end)
    {
        On(sheet);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        Lay(prints, Math.Max(first, Lowest(prints, end)), end, sheets!.Everywhere);
        brush.Finish();
    }

    void Copy(RenderTarget2D sheet, BlendState how, IReadOnlyList<SKRectI> places)
    {
        var whole = Quad.Of(sheets!.Whole);
        brush.SetTexture(sheet, how, soft: false, default);
        for (var i = 0; i < places.Count; i++)
            brush.Add(whole, whole, sheets.Whole, places[i], Color.White);
    }

    void Lay(IReadOnlyList<DrawCommand> prints, int first, int end, IReadOnlyList<SKRectI> places)
    {
        for (var i = first; i < end; i++)
        {
            var (print, touched) = (prints[i], prints[i].Touched);
            for (var j = 0; j < places.Count; j++)
            {
                if (touched.IntersectsWith(places[j]))
                    Lay(print, SKRectI.Intersect(touched, places[j]));
            }
        }
    }

    void Lay(in DrawCommand print, SKRectI place)
    {
        var (texture, parts) = textures.Find(print.Picture);
        brush.SetTexture(texture, print.IsOpaque ? BlendState.Opaque : BlendState.AlphaBlend, print.Soft, print.Glow);
        foreach (var part in parts)
            brush.Add(print.From, print.To, part, place, print.Tint);
    }

    /// <summary>What lies below a paper that covers the whole window need not be drawn.</summary>
    int Lowest(IReadOnlyList<DrawCommand> prints, int end)
    {
        for (var i = end - 1; i > 0; i--)
        {
            if (prints[i].Covers(sheets!.Whole))
                return i;
        }
        return 0;
    }
}
