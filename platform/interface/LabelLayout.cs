using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A text broken into lines. Where it breaks does not depend on the screen, nor on whether there is one.</summary>
sealed class LabelLayout : IPictured
{
    /// <summary>Smaller than this a text is never set.</summary>
    const float Smallest = .5f;

    /// <summary>Pixels: the largest texture that every graphics card takes. A text that needs more is cut off.</summary>
    const int Largest = 4096;

    readonly string text;
    readonly Font font;
    readonly float size;
    readonly float spacing;
    readonly float width;
    readonly bool isCentred;
    readonly List<string> lines;
    readonly float[] widths;
    readonly float[] tops;

    /// <param name="width">0: it is broken only where it says so.</param>
    public LabelLayout(string text, Font font, float size, float spacing, float width, bool isCentred)
    {
        (this.text, this.font, this.size, this.spacing, this.width, this.isCentred) = (text, font, size, spacing, width, isCentred);
        var face = font.Typeface;
        lines = width > 0 && isCentred ? face.WrapEvenly(text, Pixels, width) : face.Wrap(text, Pixels, width > 0 ? width : float.PositiveInfinity);
        widths = [.. lines.Select(line => face.Measure(line.AsSpan().TrimEnd(' '), Pixels))];
        tops = new float[lines.Count];
        for (var i = 0; i < lines.Count; i++)
        {
            tops[i] = Height;
            // half a line is enough between two paragraphs
            Height += lines[i] == "" && lines.Count > 1 ? Step / 2 : Step;
        }
    }

    public float Width => widths.Max();
    public float Height { get; }

    /// <summary>Letters may reach a little beyond their lines.</summary>
    public float Margin => MathF.Ceiling(Pixels * .3f);

    /// <summary>The text in its full size, of which this is a smaller one.</summary>
    public LabelLayout? Whole { get; private init; }

    float Pixels => font.Pixels(size);
    float Step => font.Typeface.LineHeight(Pixels) * spacing;

    public bool Is(string otherText, Font otherFont, float otherSize, float otherSpacing, float otherWidth, bool isOtherCentred) =>
        text == otherText && font == otherFont && size == otherSize && spacing == otherSpacing && width == otherWidth && isCentred == isOtherCentred;

    public bool FitsInto(Vector2 box) => Width <= box.X + 1 && Height <= box.Y + 1;

    public LabelLayout Shrink(Vector2 box)
    {
        var smaller = this;
        for (var scale = .96f; scale >= Smallest && !smaller.FitsInto(box); scale -= .04f)
            smaller = new(text, font, size * scale, spacing, width, isCentred) { Whole = this };
        return smaller;
    }

    /// <summary>In white, to be tinted, with a margin all round.</summary>
    public SKImage Make(in Wanted wanted)
    {
        var (scale, margin, side) = (wanted.Scale, Margin, wanted.Way);
        var info = new SKImageInfo(Side(Width), Side(Height));
        using var surface = SKSurface.Create(info);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (wanted.Style == FontStyle.Bold)
            (paint.Style, paint.StrokeWidth) = (SKPaintStyle.StrokeAndFill, Pixels * scale * .03f);
        for (var i = 0; i < lines.Count; i++)
        {
            var x = margin + (Width - widths[i]) * side / 2;
            var foot = margin + tops[i] + (Step + Pixels * .45f) / 2;
            surface.Canvas.Save();
            surface.Canvas.Translate(x * scale, MathF.Round(foot * scale));
            if (wanted.Style == FontStyle.Italic)
                surface.Canvas.Skew(-.2f, 0);
            font.Typeface.Draw(surface.Canvas, lines[i], 0, 0, Pixels * scale, paint);
            surface.Canvas.Restore();
        }
        return surface.Snapshot();

        int Side(float length) => Math.Min(Largest, (int)MathF.Ceiling((length + 2 * margin) * scale));
    }
}
