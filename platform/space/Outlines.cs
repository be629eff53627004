using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>The geometry of outlines: rows of points, joined by straight lines.</summary>
static class Outlines
{
    public static bool Contains(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        var inside = false;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            var (a, b) = (outline[i], outline[last]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }

    public static float Distance(ReadOnlySpan<Vector2> outline, bool closed, Vector2 point)
    {
        var nearest = Vector2.Distance(outline[0], point);
        for (var i = closed ? 0 : 1; i < outline.Length; i++)
            nearest = MathF.Min(nearest, Vector2.Distance(Nearest(outline[i == 0 ? ^1 : i - 1], outline[i], point), point));
        return nearest;
    }

    /// <summary>0 when their lines meet; what one of them encloses does not count.</summary>
    public static float Distance(ReadOnlySpan<Vector2> a, bool aClosed, ReadOnlySpan<Vector2> b, bool bClosed)
    {
        for (var i = aClosed ? 0 : 1; i < a.Length; i++)
        {
            for (var j = bClosed ? 0 : 1; j < b.Length; j++)
            {
                if (Cross(a[i == 0 ? ^1 : i - 1], a[i], b[j == 0 ? ^1 : j - 1], b[j]))
                    return 0;
            }
        }
        // lines that do not cross are nearest at the end of one of them
        var nearest = float.MaxValue;
        foreach (var point in a)
            nearest = MathF.Min(nearest, Distance(b, bClosed, point));
        foreach (var point in b)
            nearest = MathF.Min(nearest, Distance(a, aClosed, point));
        return nearest;
    }

    /// <summary>The place on a line that is nearest to a point.</summary>
    public static Vector2 Nearest(Vector2 from, Vector2 to, Vector2 point)
    {
        var way = to - from;
        var length = way.LengthSquared();
        return length == 0 ? from : from + way * Math.Clamp(Vector2.Dot(point - from, way) / length, 0, 1);
    }

    /// <summary>Whether two lines cut through each other; those that only touch don't.</summary>
    public static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;

    /// <summary>Positive where a point lies to the left of a line.</summary>
    public static float Side(Vector2 from, Vector2 to, Vector2 point) => (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);

    public static float Area(ReadOnlySpan<Vector2> outline)
    {
        var area = 0f;
        for (var i = 2; i < outline.Length; i++)
            area += Side(outline[0], outline[i - 1], outline[i]);
        return MathF.Abs(area) / 2;
    }

    /// <summary>The outlines of a path that is made of straight lines.</summary>
    public static List<Vector2[]> Of(SKPath path)
    {
        var outlines = new List<Vector2[]>();
        var outline = new List<Vector2>();
        var points = new SKPoint[4];
        using var steps = path.CreateRawIterator();
        for (var step = steps.Next(points); step != SKPathVerb.Done; step = steps.Next(points))
        {
            if (step == SKPathVerb.Move)
            {
                Close();
                outline.Add(new(points[0].X, points[0].Y));
            }
            else if (step == SKPathVerb.Line)
            {
                outline.Add(new(points[1].X, points[1].Y));
            }
        }
        Close();
        return outlines;

        void Close()
        {
            // a closed path comes back to its first point
            if (outline.Count > 3 && outline[0] == outline[^1])
                outline.RemoveAt(outline.Count - 1);
            if (outline.Count > 2)
                outlines.Add([.. outline]);
            outline.Clear();
        }
    }
}
