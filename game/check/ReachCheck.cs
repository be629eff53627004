using Lantern.Rooms;
using SkiaSharp;

namespace Lantern;

/// <summary>Whether the player gets to everything that he can use in a room, and can touch it.</summary>
sealed class ReachCheck(RoomScene room)
{
    /// <summary>The walk map is tried at places so many pixels apart.</summary>
    const int Step = 12;

    /// <summary>The least visible area of what can be touched, in square pixels.</summary>
    const int Least = 900;

    readonly ObjectBuilder[] entries = [.. room.Things.Where(thing => thing.Object.Get<SpawnPoint>() != null)];
    readonly ObjectBuilder[] usable = [.. room.Things.Where(thing => thing.Object.Get<Usable>() != null)];

    public static IEnumerable<string> Complaints(RoomScene room)
    {
        var reach = new ReachCheck(room);
        return (room.Map.IsEmpty ? [] : reach.OnFoot()).Concat(reach.ByHand()).Select(complaint => $"{room.Name}: {complaint}");
    }

    IEnumerable<string> OnFoot()
    {
        foreach (var entry in entries.Where(entry => !IsOnMap(entry.X, entry.Y)))
            yield return $"the entry from {entry.Object} is not on the walk map";
        var reached = Reached();
        foreach (var thing in usable.Where(thing => thing.StartsOn && thing.Rally != null && !reached.Contains(Cell(thing.Rally.X, thing.Rally.Y))))
            yield return $"{thing.Object} cannot be reached";
    }

    IEnumerable<string> ByHand() =>
        usable.Where(thing => FreeArea(thing) < Least).Select(thing => $"{thing.Object} is covered by others or by the inventory bar");

    static (int X, int Y) Cell(float x, float y) => ((int)MathF.Round(x / Step), (int)MathF.Round(y / Step));

    /// <summary>Places on the very edge count.</summary>
    bool IsOnMap(float x, float y) =>
        room.Map.Contains(x, y) || room.Map.Contains(x + 3, y) || room.Map.Contains(x - 3, y) || room.Map.Contains(x, y + 3) || room.Map.Contains(x, y - 3);

    /// <summary>Every place that can be walked to from the first entry, and those beside it.</summary>
    HashSet<(int, int)> Reached()
    {
        var start = Cell(entries[0].X, entries[0].Y);
        var reached = new HashSet<(int X, int Y)> { start };
        var next = new Stack<(int X, int Y)>([start]);
        while (next.TryPop(out var cell))
        {
            (int X, int Y)[] sides = [(cell.X + 1, cell.Y), (cell.X - 1, cell.Y), (cell.X, cell.Y + 1), (cell.X, cell.Y - 1)];
            foreach (var side in sides)
            {
                if (room.Map.Contains(side.X * Step, side.Y * Step) && reached.Add(side))
                    next.Push(side);
            }
        }
        return [.. reached.SelectMany(cell => Around(cell.X, cell.Y))];
    }

    static IEnumerable<(int, int)> Around(int x, int y) =>
        from column in Enumerable.Range(x - 1, 3)
        from row in Enumerable.Range(y - 1, 3)
        select (column, row);

    /// <summary>How much of a thing can be touched. What is written later lies nearer.</summary>
    float FreeArea(ObjectBuilder thing)
    {
        using var whole = Geometry.Path(thing.Outline!);
        using var bar = Geometry.Path(Geometry.Box(-Scene.View, Scene.Near, room.Picture.Width + Scene.View, Scene.Height * 2));
        var free = whole.Op(bar, SKPathOp.Difference);
        foreach (var nearer in usable.SkipWhile(other => other != thing).Skip(1).Where(other => Covers(other, thing)))
        {
            using var cover = Geometry.Path(nearer.Outline!);
            free = free.Op(cover, SKPathOp.Difference);
        }
        return Geometry.Area(free);
    }

    /// <summary>Targets for items lie on a layer of their own, and the uses of one thing take turns.</summary>
    static bool Covers(ObjectBuilder nearer, ObjectBuilder thing) =>
        nearer.StartsOn && nearer.Prop != thing.Prop && nearer.Object.Get<CombinableObject>() == null == (thing.Object.Get<CombinableObject>() == null);
}
