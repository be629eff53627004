using SkiaSharp;

namespace Lantern.Letters.Drawing;

/// <summary>What all letters are made with: stems, serifs, bowls and arches, in the measures of one cast.</summary>
abstract class GlyphBuilder(FaceMetrics cast)
{
    protected Pen Pen { get; private set; } = null!;
    protected FaceMetrics Cast => cast;

    protected float X => cast.Small;
    protected float H => cast.Capital;
    protected float S => cast.Stem;
    protected float T => cast.Thin;
    protected float O => cast.Overshoot;

    /// <summary>The thinnest place of what rests on the line.</summary>
    protected float B => cast.Thin + cast.Weight;

    /// <summary>What a round letter stands on.</summary>
    protected float Sole => Math.Min(B * 1.35f, S * 1.02f);

    protected abstract Dictionary<char, Action> Letters { get; }

    public IEnumerable<char> Known => Letters.Keys;

    public SKPath Draw(char letter)
    {
        Pen = new(cast.Fullness, cast.Facets);
        Letters[letter]();
        return Pen.Lift();
    }

    protected virtual float W(float width) => width * cast.Width;

    /// <summary>The end of a round stroke: a multiple of the thinnest place, but never heavier than a stem.</summary>
    protected float Tip(float times) => Math.Min(T * times, S * 1.02f);

    protected static Nib At(float x, float y, float way, float width) => Nib.At(x, y, way, width);

    protected static Nib At(float x, float y, float way, float width, float angle) => Nib.At(x, y, way, width, angle);

    protected static SKPoint P(float x, float y) => new(x, y);

    /// <summary>A stem from its left edge; serifs are added apart.</summary>
    protected void Stem(float x, float bottom, float top, float width = 0) => Pen.Box(x, bottom, x + (width > 0 ? width : S), top);

    /// <summary>The wedge under a stem (or, with up = -1, above it). A slanted stem moves sideways by slope as it rises by 1.</summary>
    protected void Foot(float x, float y = 0, float width = 0, float left = 1, float right = 1, float up = 1, float slope = 0)
    {
        var end = x + (width > 0 ? width : S);
        if (!cast.HasSerifs)
        {
            Spread(x, end, y, up, slope);
            return;
        }
        var (l, r) = (x - left * cast.Serif, end + right * cast.Serif);
        var edge = y + up * cast.SerifEdge;
        var rise = edge + up * cast.SerifRise;
        var lean = slope * (rise - y);
        Pen.Piece(P(l, y), P(r, y), P(r, edge), P(end + lean, right > 0 ? rise : edge), P(x + lean, left > 0 ? rise : edge), P(l, edge));
    }

    void Spread(float x, float end, float y, float up, float slope)
    {
        var (more, rise) = (cast.Weight * 0.4f, X * 0.5f);
        if (more > 0 && up > 0)
            Pen.Piece(P(x - more, y), P(end + more, y), P(end + slope * rise, y + rise), P(x + slope * rise, y + rise));
    }

    protected void Head(float x, float y, float width = 0, float left = 1, float right = 1, float slope = 0) => Foot(x, y, width, left, right, -1, slope);

    /// <summary>The slanted cut on top of a small letter's stem, with its flag to the left; the stem goes with it.</summary>
    protected void Flagged(float x, float bottom, float top)
    {
        var reach = cast.Serif * 0.95f;
        var drop = (reach + S) * 0.24f * (cast.HasSerifs ? 1 : 0);
        var under = top - drop - cast.SerifEdge;
        Pen.Piece(P(x, bottom), P(x + S, bottom), P(x + S, top), P(x - reach, top - drop), P(x - reach, under), P(x, under - cast.SerifRise));
    }

    /// <summary>From the stem ending at <paramref name="edge"/> over to a second stem beginning at <paramref name="x"/>.</summary>
    protected void Arch(float edge, float x, float bottom = 0)
    {
        var top = T * 1.3f;
        Pen.Stroke(
            At(edge - S * 0.3f, X * 0.74f, 58, T * 0.9f),
            At(edge + (x + S - edge) * 0.52f, X + O - top / 2, 0, top),
            At(x + S / 2, X * 0.62f, 270, S),
            At(x + S / 2, bottom, 270, S)
        );
    }

    /// <summary>A bowl that leaves a stem's edge at the top and comes back to it at the bottom.</summary>
    protected void Bowl(float edge, float far)
    {
        var side = MathF.Sign(far - edge);
        var (top, bottom) = (T * 1.15f, T * 1.15f + cast.Weight);
        var middle = edge + (far - edge) * 0.44f;
        float Way(float way) => side > 0 ? way : 180 - way;
        Pen.Stroke(
            At(edge - side * S * 0.3f, X * 0.76f, Way(52), T * 0.9f),
            At(middle + side * 6, X + O - top / 2, Way(0), top),
            At(far - side * S * 0.53f, X * 0.49f, 270, S * 1.06f),
            At(middle, -O + bottom / 2, Way(180), bottom),
            At(edge - side * S * 0.3f, X * 0.2f, Way(132), T * 0.9f + cast.Weight * 0.5f)
        );
    }

    /// <summary>An o of any size.</summary>
    protected void Round(float left, float right, float bottom, float top, float stem, float thin, float foot)
    {
        var (x, y, lean) = ((left + right) / 2, (bottom + top) / 2, cast.Lean);
        Pen.Ring(
            new(P(x - lean, top - thin), P(x + lean * 0.2f, top), 180),
            At(left + stem / 2, y, 270, stem),
            new(P(x + lean, bottom + foot), P(x - lean * 0.2f, bottom), 0),
            At(right - stem / 2, y, 90, stem)
        );
    }

    /// <summary>A slanted stroke between two heights; x is its left edge, width is measured along the line.</summary>
    protected void Slant(float x, float y, float toX, float toY, float width) => Pen.Piece(P(x, y), P(x + width, y), P(toX + width, toY), P(toX, toY));

    /// <summary>Two slanted strokes that meet: a V when the tip lies below the opening, an A when it lies above.</summary>
    /// <returns>The slope of the second stroke.</returns>
    protected float Vee(float left, float right, float open, float tip, float first, float second, float blunt, float serif = 1)
    {
        var point = (left + right) / 2 + (first - second) * 0.22f;
        var (a, b) = ((point - blunt / 2 - left) / (tip - open), (point + blunt / 2 - right) / (tip - open));
        var fork = open + (right - second - left - first) / (a - b);
        Pen.Piece(
            P(left, open),
            P(left + first, open),
            P(left + first + a * (fork - open), fork),
            P(right - second, open),
            P(right, open),
            P(point + blunt / 2, tip),
            P(point - blunt / 2, tip)
        );
        var up = tip > open ? 1 : -1;
        Foot(left, open, first, serif, serif * 0.75f, up, a);
        Foot(right - second, open, second, serif * 0.85f, serif * 0.85f, up, b);
        return b;
    }

    /// <summary>The arm of a K that grows from a stem's edge, and the leg that leans on it.</summary>
    protected void Fork(float edge, float y, float top, float arm, float leg, float thin, float thick)
    {
        var rise = (arm - edge) / (top - y);
        Slant(edge - thin, y - thin / rise, arm, top, thin);
        Head(arm, top, thin, 0.9f, 0.8f, rise);
        var high = y + top * 0.125f;
        var hold = edge + rise * (high - y);
        var lean = (hold - leg) / high;
        var more = (thick - thin) / (rise - lean);
        Pen.Piece(P(leg, 0), P(leg + thick, 0), P(hold + thick + lean * more, high + more), P(hold, high));
        Foot(leg, 0, thick, 0.6f, 0.8f, 1, lean);
    }

    protected void Dot(float x, float y, float size)
    {
        var half = size / 2;
        Pen.Ring(At(x, y + half / 2, 180, half), At(x - half / 2, y, 270, half), At(x, y - half / 2, 0, half), At(x + half / 2, y, 90, half));
    }
}
