using SkiaSharp;

namespace Lantern.Letters;

/// <summary>Text as it was asked for: broken at a width (0: only where it says so), its lines flush left or centred.</summary>
public sealed record Setting(Typeface Typeface, string Text, float Size, SKColor Colour, float Width = 0, bool Centred = false);

/// <summary>Keeps pictures of set text, so that a text is set once for as long as it is shown. The longest unused go first.</summary>
public sealed class TextLayout(int most = 64) : IDisposable
{
    readonly Dictionary<Setting, LinkedListNode<(Setting Setting, SKImage Picture)>> places = [];
    readonly LinkedList<(Setting Setting, SKImage Picture)> pictures = [];

    /// <summary>The picture stays the sheet's own: copy it, or draw it at once.</summary>
    public SKImage Picture(Setting setting)
    {
        if (places.TryGetValue(setting, out var place))
            pictures.Remove(place);
        else
            places[setting] = place = new((setting, Set(setting)));
        pictures.AddFirst(place);
        if (pictures.Count > most)
            Drop(pictures.Last!);
        return place.Value.Picture;
    }

    public void Dispose()
    {
        while (pictures.Last is { } last)
            Drop(last);
    }

    void Drop(LinkedListNode<(Setting Setting, SKImage Picture)> place)
    {
        places.Remove(place.Value.Setting);
        pictures.Remove(place);
        place.Value.Picture.Dispose();
    }

    static SKImage Set(Setting setting)
    {
        var (face, size) = (setting.Typeface, setting.Size);
        var lines = face.Wrap(setting.Text, size, setting.Width > 0 ? setting.Width : float.PositiveInfinity);
        var widths = lines.Select(line => face.Measure(line, size)).ToArray();
        var (step, margin) = (face.LineHeight(size), MathF.Ceiling(size * 0.12f));
        var (width, height) = (widths.Max() + 2 * margin, step * (lines.Count - 1) + size * (Typeface.Above + Typeface.Below) / 1000);
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(width), (int)MathF.Ceiling(height)));
        using var paint = new SKPaint { Color = setting.Colour, IsAntialias = true };
        for (var i = 0; i < lines.Count; i++)
        {
            var x = setting.Centred ? (width - widths[i]) / 2 : margin;
            face.Draw(surface.Canvas, lines[i], x, MathF.Round(size * Typeface.Above / 1000) + i * step, size, paint);
        }
        return surface.Snapshot();
    }
}
