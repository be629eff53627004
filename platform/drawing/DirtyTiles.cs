using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A picture in small squares of which some are marked; it tells them as a few boxes that don't overlap.</summary>
public sealed class DirtyTiles(int width, int height)
{
    const int Side = 16;

    static readonly byte[] nothing = new byte[4 * Side];

    readonly int columns = (width + Side - 1) / Side;
    readonly bool[] marked = new bool[(width + Side - 1) / Side * ((height + Side - 1) / Side)];

    public SKRectI Whole { get; } = new(0, 0, width, height);

    /// <summary>Where anything can be seen of a picture, with a pixel to spare for soft edges.</summary>
    public static List<SKRectI> SeenOf(SKImage picture)
    {
        var tiles = new DirtyTiles(picture.Width, picture.Height);
        using var pixels = picture.PeekPixels();
        if (pixels is not { BytesPerPixel: 4, AlphaType: SKAlphaType.Premul })
            return [tiles.Whole];
        var bytes = pixels.GetPixelSpan();
        for (var y = 0; y < tiles.Whole.Height; y++)
            tiles.MarkRow(bytes.Slice(y * pixels.RowBytes, 4 * tiles.Whole.Width), y);
        List<SKRectI> boxes = [];
        tiles.Take(boxes);
        return boxes;
    }

    public void Mark(SKRectI place)
    {
        place = SKRectI.Intersect(place, Whole);
        if (place.Width <= 0 || place.Height <= 0)
            return;
        var (left, right) = (place.Left / Side, (place.Right - 1) / Side);
        for (var row = place.Top / Side; row * Side < place.Bottom; row++)
            marked.AsSpan(row * columns + left, right - left + 1).Fill(true);
    }

    /// <summary>Adds the boxes, and leaves no square marked.</summary>
    public void Take(List<SKRectI> boxes)
    {
        for (int first; (first = marked.AsSpan().IndexOf(true)) >= 0; )
        {
            var (top, left) = Math.DivRem(first, columns);
            var rest = marked.AsSpan(first, columns - left);
            var run = rest.IndexOf(false) is >= 0 and var end ? end : rest.Length;
            var bottom = top;
            for (var at = first; at < marked.Length && !marked.AsSpan(at, run).Contains(false); at += columns, bottom++)
                marked.AsSpan(at, run).Clear();
            boxes.Add(SKRectI.Intersect(new(left * Side, top * Side, (left + run) * Side, bottom * Side), Whole));
        }
    }

    /// <summary>From the first pixel that is seen on, until a square's width of them is not.</summary>
    void MarkRow(ReadOnlySpan<byte> row, int y)
    {
        for (var from = 0; row[from..].IndexOfAnyExcept((byte)0) is >= 0 and var gap; )
        {
            var start = from + gap;
            var length = row[start..].IndexOf(nothing);
            from = length < 0 ? row.Length : start + length;
            Mark(new(start / 4 - 1, y - 1, (from + 3) / 4 + 1, y + 2));
        }
    }
}
