using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A text broken into lines. Where it breaks does not depend on the screen, nor on whether there is one.</summary>
sealed class SetText
{
    readonly string text;
    readonly Font font;
    readonly float size;
    readonly float spacing;
    readonly float width;
    readonly List<string> lines;
    readonly float[] widths;

    /// <param name="width">0: it is broken only where it says so.</param>
    public SetText(string text, Font font, int size, float spacing, float width)
    {
        (this.text, this.font, this.size, this.spacing, this.width) = (text, font, size, spacing, width);
        var face = font.Typeface;
        lines = face.Wrap(text, Pixels, width > 0 ? width : float.PositiveInfinity);
        widths = [.. lines.Select(line => face.Measure(line.AsSpan().TrimEnd(' '), Pixels))];
    }

    public float Width => widths.Max();
    public float Height => Step * lines.Count;

    float Pixels => font.Pixels(size);
    float Step => font.Typeface.LineHeight(Pixels) * spacing;

    public bool Is(string otherText, Font otherFont, int otherSize, float otherSpacing, float otherWidth) =>
        text == otherText && font == otherFont && size == otherSize && spacing == otherSpacing && width == otherWidth;

    /// <summary>In white, to be tinted. Letters may reach a little beyond their lines: the margin leaves room for them.</summary>
    public SKImage Draw(float scale, FontStyle style, int side, float margin)
    {
        var info = new SKImageInfo((int)MathF.Ceiling((Width + 2 * margin) * scale), (int)MathF.Ceiling((Height + 2 * margin) * scale));
        using var surface = SKSurface.Create(info);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (style == FontStyle.Bold)
            (paint.Style, paint.StrokeWidth) = (SKPaintStyle.StrokeAndFill, Pixels * scale * .03f);
        for (var i = 0; i < lines.Count; i++)
        {
            var x = margin + (Width - widths[i]) * side / 2;
            var foot = margin + i * Step + (Step + Pixels * .45f) / 2;
            surface.Canvas.Save();
            surface.Canvas.Translate(x * scale, MathF.Round(foot * scale));
            if (style == FontStyle.Italic)
                surface.Canvas.Skew(-.2f, 0);
            font.Typeface.Draw(surface.Canvas, lines[i], 0, 0, Pixels * scale, paint);
            surface.Canvas.Restore();
        }
        return surface.Snapshot();
    }
}
