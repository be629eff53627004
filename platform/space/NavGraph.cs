using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Where one can stand and how one gets from place to place. Made once, it never changes.</summary>
sealed class NavGraph
{
    /// <summary>Skia counts in pixels; world units would be too coarse for it.</summary>
    const float Pixels = 100;

    /// <summary>So far from every edge, a corner can be passed.</summary>
    const float Margin = .01f;

    readonly Shore[] shores;
    readonly Vector2[] corners;

    public NavGraph(IEnumerable<Vector2[]> floor, IEnumerable<Vector2[]> obstacles)
    {
        shores = Shores(Cut(floor, obstacles));
        corners = [.. shores.SelectMany(shore => CornersOf(shore.Outline))];
    }

    public bool IsEmpty => shores.Length == 0;

    /// <summary>The places to walk to, one after another, the last as near to the goal as one can get from here.</summary>
    public List<Vector2> Way(Vector2 from, Vector2 to)
    {
        var island = IslandOf(from);
        var start = from;
        if (island < 0)
        {
            start = Nearest(from, -1);
            island = IslandOf(start);
        }
        var goal = IslandOf(to) == island ? to : Nearest(to, island);
        var way = Search(start, goal);
        if (Vector2.Distance(start, from) > Margin * 3)
            way.Insert(0, start);
        return way;
    }

    public bool Contains(Vector2 point) => IslandOf(point) >= 0;

    static SKPath Cut(IEnumerable<Vector2[]> floor, IEnumerable<Vector2[]> obstacles)
    {
        var land = Draw(floor);
        land.FillType = SKPathFillType.EvenOdd;
        foreach (var obstacle in obstacles)
        {
            using var hole = Draw([obstacle]);
            var left = land.Op(hole, SKPathOp.Difference);
            if (left == null)
                continue;
            land.Dispose();
            land = left;
        }
        return land;
    }

    static SKPath Draw(IEnumerable<Vector2[]> outlines)
    {
        using var path = new SKPathBuilder();
        foreach (var outline in outlines)
            path.AddPoly([.. outline.Select(point => new SKPoint(point.X * Pixels, point.Y * Pixels))], true);
        return path.Detach();
    }

    static Shore[] Shores(SKPath land)
    {
        Vector2[][] outlines = [.. Outlines.Of(land).Select(outline => outline.Select(point => point / Pixels).ToArray())];
        land.Dispose();
        var shores = new Shore[outlines.Length];
        for (var i = 0; i < outlines.Length; i++)
        {
            // the smallest one round it is the island that a lake lies in
            var around = Enumerable.Range(0, outlines.Length).Where(other => other != i && Outlines.Contains(outlines[other], outlines[i][0])).ToArray();
            var isLake = around.Length % 2 == 1;
            shores[i] = new(outlines[i], isLake, isLake ? around.MinBy(other => Outlines.Area(outlines[other])) : i);
        }
        return shores;
    }

    /// <summary>Where the way round a shore can bend: every corner that juts out into the ground.</summary>
    IEnumerable<Vector2> CornersOf(Vector2[] outline)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            var here = outline[i];
            var between = Towards(here, outline[(i + 1) % outline.Length]) + Towards(here, outline[(i + outline.Length - 1) % outline.Length]);
            if (between.Length() < 1e-3f)
                continue;
            var aside = Vector2.Normalize(between) * Margin;
            if (!Contains(here + aside) && Contains(here - aside))
                yield return here - aside;
        }
    }

    static Vector2 Towards(Vector2 from, Vector2 to) => Vector2.Normalize(to - from);

    /// <summary>-1 in the water.</summary>
    int IslandOf(Vector2 point)
    {
        var island = -1;
        var depth = 0;
        var least = float.MaxValue;
        for (var i = 0; i < shores.Length; i++)
        {
            if (!Outlines.Contains(shores[i].Outline, point))
                continue;
            depth++;
            if (shores[i].IsLake || shores[i].Area >= least)
                continue;
            (island, least) = (i, shores[i].Area);
        }
        return depth % 2 == 1 ? island : -1;
    }

    /// <param name="island">-1: any.</param>
    Vector2 Nearest(Vector2 to, int island)
    {
        var (nearest, least) = (to, float.MaxValue);
        foreach (var shore in shores)
        {
            if (island >= 0 && shore.Island != island)
                continue;
            for (var i = 0; i < shore.Outline.Length; i++)
            {
                var place = Outlines.Nearest(shore.Outline[i], shore.Outline[(i + 1) % shore.Outline.Length], to);
                var distance = Vector2.DistanceSquared(place, to);
                if (distance < least)
                    (nearest, least) = (place, distance);
            }
        }
        return Ashore(nearest);
    }

    /// <summary>A place on the very edge, moved onto the ground.</summary>
    Vector2 Ashore(Vector2 place)
    {
        for (var turn = 0f; turn < MathF.Tau; turn += MathF.Tau / 16)
        {
            var aside = place + new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * Margin;
            if (Contains(aside))
                return aside;
        }
        return place;
    }

    /// <summary>Always the open corner that promises the shortest way.</summary>
    List<Vector2> Search(Vector2 from, Vector2 to)
    {
        if (Sees(from, to))
            return [to];
        Vector2[] places = [from, to, .. corners];
        var length = new float[places.Length];
        var before = new int[places.Length];
        var done = new bool[places.Length];
        Array.Fill(length, float.MaxValue);
        length[0] = 0;
        var open = new PriorityQueue<int, float>([(0, 0)]);
        while (open.TryDequeue(out var here, out _) && here != 1)
        {
            if (done[here])
                continue;
            done[here] = true;
            for (var next = 1; next < places.Length; next++)
            {
                var way = length[here] + Vector2.Distance(places[here], places[next]);
                if (done[next] || way >= length[next] || !Sees(places[here], places[next]))
                    continue;
                (length[next], before[next]) = (way, here);
                open.Enqueue(next, way + Vector2.Distance(places[next], to));
            }
        }
        var found = new List<Vector2>();
        for (var at = 1; at != 0; at = before[at])
            found.Insert(0, places[at]);
        return found;
    }

    bool Sees(Vector2 from, Vector2 to)
    {
        foreach (var shore in shores)
        {
            var last = shore.Outline[^1];
            foreach (var next in shore.Outline)
            {
                if (Outlines.Cross(from, to, last, next))
                    return false;
                last = next;
            }
        }
        return true;
    }

    /// <summary>An edge of the ground.</summary>
    /// <param name="IsLake">The ground lies round it, not in it.</param>
    /// <param name="Island">The shore round the whole island.</param>
    sealed record Shore(Vector2[] Outline, bool IsLake, int Island)
    {
        public float Area { get; } = Outlines.Area(Outline);
    }
}
