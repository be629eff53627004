using System.Numerics;
using Lantern.Rooms;
using SkiaSharp;

namespace Lantern;

/// <summary>Whether the player gets to everything that he can use in a room.</summary>
/// <param name="isDark">He can use only what is near him.</param>
sealed class ReachCheck(RoomScene room, bool isDark)
{
    /// <summary>The walk map is tried at places so many pixels apart.</summary>
    const int Step = 12;

    readonly ObjectBuilder[] entries = [.. room.Things.Where(thing => thing.Object.Get<SpawnPoint>() != null)];
    readonly ObjectBuilder[] usable = [.. room.Things.Where(thing => thing.Object.Get<Usable>() != null)];

    public IEnumerable<string> Complaints()
    {
        if (room.Map.IsEmpty)
            yield break;
        foreach (var entry in entries.Where(entry => !IsOnMap(entry.X, entry.Y)))
            yield return $"{entry.Place}: the entry from {entry.Object} is not on the walk map";
        var reached = Reached();
        foreach (var thing in usable.Where(thing => thing.StartsOn && thing.Rally != null && !reached.Contains(Cell(thing.Rally.X, thing.Rally.Y))))
            yield return $"{thing.Place}: {thing.Object} cannot be reached";
        foreach (var thing in usable.Where(thing => isDark && !reached.Any(cell => IsNear(thing, cell))))
            yield return $"{thing.Place}: {thing.Object} is out of reach in the dark, wherever he stands";
    }

    static bool IsNear(ObjectBuilder thing, (int X, int Y) cell) =>
        Vector2.DistanceSquared(RoomScene.ToWorld(new SKPoint(thing.X, thing.Y)), RoomScene.ToWorld(new SKPoint(cell.X * Step, cell.Y * Step)))
        <= InputManager.FAR_OBJECTS_DISTANCE;

    static (int X, int Y) Cell(float x, float y) => ((int)MathF.Round(x / Step), (int)MathF.Round(y / Step));

    /// <summary>Places on the very edge count.</summary>
    bool IsOnMap(float x, float y) =>
        room.Map.Contains(x, y) || room.Map.Contains(x + 3, y) || room.Map.Contains(x - 3, y) || room.Map.Contains(x, y + 3) || room.Map.Contains(x, y - 3);

    /// <summary>Every place that can be walked to from the first entry or, where a door leads into its own room, from there; and those beside it.</summary>
    HashSet<(int, int)> Reached()
    {
        var starts = entries.Where(entry => entry == entries[0] || entry.Object.Name == room.Name);
        HashSet<(int X, int Y)> reached = [.. starts.Select(entry => Cell(entry.X, entry.Y))];
        var next = new Stack<(int X, int Y)>(reached);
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
}
