using Lantern.Rooms;
using SkiaSharp;

namespace Lantern;

/// <summary>Whether enough of everything that can be used stays free to be touched, also after hidden things have appeared.</summary>
sealed class CoverCheck(RoomScene room, IReadOnlyList<PlacedGraph> graphs)
{
    /// <summary>The least free area, in square pixels.</summary>
    const int Least = 900;

    /// <summary>Whoever taps a door expects to go through it: so much of it must be free.</summary>
    const float LeastOfDoor = .3f;

    /// <summary>From back to front, as the pointer picks: a thing before a door before a person, and of one kind what is written later.</summary>
    readonly ObjectBuilder[] usable = [.. room.Things.Where(thing => thing.Object.Get<Usable>() != null).OrderBy(Precedence)];

    readonly (NameReference[] Shown, NameReference[] Hidden)[] switches = [.. graphs.Select(graph => (graph.Shown.ToArray(), graph.Hidden.ToArray()))];

    public IEnumerable<string> Complaints()
    {
        foreach (var thing in usable)
        {
            var whole = FreeArea(thing, []);
            var covers = CoversOf(thing);
            if (whole < Least)
                yield return $"{thing.Place}: {thing.Object} is too small, or under the inventory bar";
            else if (FreeArea(thing, covers) < Math.Max(Least, thing.Object.Get<Door>() == null ? 0 : whole * LeastOfDoor))
                yield return $"{thing.Place}: {thing.Object} is covered by {string.Join(", ", covers.Select(cover => cover.Object))}";
        }
    }

    static int Precedence(ObjectBuilder thing) =>
        thing.Object.Get<Usable>() switch
        {
            DialogActor => 0,
            Door => 1,
            _ => 2,
        };

    /// <summary>Targets for items lie on a layer of their own, and the uses of one drawing take turns.</summary>
    ObjectBuilder[] CoversOf(ObjectBuilder thing)
    {
        ObjectBuilder[] overlapping = [.. usable.Where(other => IsTarget(other) == IsTarget(thing) && Bounds(other).IntersectsWith(Bounds(thing)))];
        var versions = VersionsOf(thing, overlapping).Concat(overlapping.Where(other => other.IsAlternative)).ToHashSet();
        return
        [
            .. overlapping.SkipWhile(other => other != thing).Where(other => !versions.Contains(other) && (thing.Prop == null || other.Prop != thing.Prop)),
        ];
    }

    /// <summary>The thing, and all that graphs put in its place one after another.</summary>
    List<ObjectBuilder> VersionsOf(ObjectBuilder thing, ObjectBuilder[] overlapping)
    {
        List<ObjectBuilder> versions = [thing];
        for (var i = 0; i < versions.Count; i++)
            versions.AddRange([.. overlapping.Except(versions).Where(other => Replaces(other, versions[i]) || Replaces(versions[i], other))]);
        return versions;
    }

    bool Replaces(ObjectBuilder next, ObjectBuilder last) =>
        !(next.StartsOn && last.StartsOn)
        && switches.Any(graph => graph.Shown.Any(use => use.Means(next.Object.Name)) && graph.Hidden.Any(use => use.Means(last.Object.Name)));

    static bool IsTarget(ObjectBuilder thing) => thing.Object.Get<Usable>() is CombinableObject;

    static SKRect Bounds(ObjectBuilder thing) => Geometry.Bounds(thing.Outline!);

    float FreeArea(ObjectBuilder thing, ObjectBuilder[] covers)
    {
        using var whole = Geometry.Path(thing.Outline!);
        using var bar = Geometry.Path(Geometry.Box(-Scene.View, Scene.Near, room.Picture.Width + Scene.View, Scene.Height * 2));
        var free = whole.Op(bar, SKPathOp.Difference);
        foreach (var nearer in covers)
        {
            using var cover = Geometry.Path(nearer.Outline!);
            free = free.Op(cover, SKPathOp.Difference);
        }
        return Geometry.Area(free);
    }
}
