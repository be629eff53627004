using SkiaSharp;

namespace Lantern.Platform;

/// <summary>
/// Compares what is seen with what was seen before, and says which places of the screen must be drawn anew. Whatever moved, came, went or now
/// lies under something else is found without anybody telling.
/// </summary>
public sealed class DirtyRegions(int width, int height)
{
    /// <summary>How far it looks for a draw command that others have come before.</summary>
    const int Reach = 24;

    readonly List<DrawCommand> before = [];
    readonly List<SKRectI> places = [];
    readonly DirtyTiles stale = new(width, height);

    /// <summary>So many draw commands from the back are the same as before.</summary>
    public int Head { get; private set; }

    /// <summary>So many from the front are.</summary>
    public int Tail { get; private set; }

    /// <summary>They don't overlap.</summary>
    public IReadOnlyList<SKRectI> Places => places;

    public bool Any => places.Count > 0;

    public void Find(IReadOnlyList<DrawCommand> now)
    {
        places.Clear();
        Head = 0;
        while (Head < now.Count && Head < before.Count && now[Head] == before[Head])
            Head++;
        Tail = 0;
        while (Tail < Math.Min(now.Count, before.Count) - Head && now[^(Tail + 1)] == before[^(Tail + 1)])
            Tail++;
        var (old, next) = (Head, Head);
        while (old < before.Count && next < now.Count)
        {
            if (before[old] == now[next])
            {
                (old, next) = (old + 1, next + 1);
                continue;
            }
            var (gone, come) = Meet(now, old, next);
            for (; gone > 0; gone--)
                stale.Mark(before[old++].Touched);
            for (; come > 0; come--)
                stale.Mark(now[next++].Touched);
        }
        for (; old < before.Count; old++)
            stale.Mark(before[old].Touched);
        for (; next < now.Count; next++)
            stale.Mark(now[next].Touched);
        stale.Take(places);
        before.Clear();
        before.AddRange(now);
    }

    /// <summary>Everything is drawn anew the next time.</summary>
    public void Forget() => stale.Mark(stale.Whole);

    /// <summary>How many draw commands have gone and come before the two rows go on alike.</summary>
    (int Gone, int Come) Meet(IReadOnlyList<DrawCommand> now, int old, int next)
    {
        for (var sum = 1; sum <= Reach; sum++)
        {
            for (var gone = 0; gone <= sum; gone++)
            {
                var (i, j) = (old + gone, next + sum - gone);
                if (i < before.Count && j < now.Count && before[i] == now[j])
                    return (gone, sum - gone);
            }
        }
        return (1, 1);
    }
}
