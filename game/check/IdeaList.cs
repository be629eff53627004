using Lantern.Rooms;

namespace Lantern;

/// <summary>For authors to read: what players will try in silence, and what was written for nobody. None of it is a fault.</summary>
public sealed class IdeaList
{
    /// <summary>So many things answer each item with a line of their own, beside its use.</summary>
    const int Enough = 3;

    readonly CheckedGame game;
    readonly ILookup<(string Episode, string Item), Reply> replies;

    /// <summary>That a target has more for an item than the crossed cursor.</summary>
    /// <param name="IsUse">Something may come of it; else there is only something to say.</param>
    sealed record Reply(string Episode, string Item, string Target, string Line, string Place, bool IsUse = false, string? Before = null);

    IdeaList(CheckedGame game)
    {
        this.game = game;
        replies = OfTargets().Concat(OfItems()).ToLookup(reply => (reply.Episode, reply.Item));
    }

    public static IReadOnlyList<string> Of(CheckedGame game)
    {
        var list = new IdeaList(game);
        return [.. list.Unanswered().Concat(list.Unheard()).Distinct()];
    }

    IEnumerable<Reply> OfTargets() =>
        from room in game.Written
        from thing in room.Things.DistinctBy(thing => thing.Object)
        from wrong in thing.Object.Get<CombinableObject>()?.WrongObjects ?? []
        select new Reply(room.Episode, wrong.InventoryItem, thing.Object.Name, wrong.PhraseId, thing.Place, Before: TargetBefore(thing, room));

    /// <summary>Another target on the whole of its place, always there, takes every item instead.</summary>
    string? TargetBefore(ObjectBuilder thing, RoomScene room)
    {
        if (thing.Object.Get<CombinableObject>() is not { YieldsToOthers: true } || thing.Object.Get<Door>() != null)
            return null;
        return room
            .Things.Where(other => other.StartsOn && other.Object.Get<CombinableObject>() is { YieldsToOthers: false })
            .Where(other => Geometry.Bounds(other.Outline!).Contains(Geometry.Bounds(thing.Outline!)))
            .Select(other => other.Object.Name)
            .FirstOrDefault(name => !game.GraphsIn(room).Any(graph => Hides(graph, name) && !Hides(graph, thing.Object.Name)));
    }

    /// <summary>Of what a script does on several targets, the first counts as its use.</summary>
    IEnumerable<Reply> OfItems() =>
        from placed in game.Graphs
        where placed.Component.Object?.Get<InventoryItem>() != null
        let script = placed.Component.Graph as Graph
        from target in script?.Targets ?? []
        let isUse = target == script.Targets[0] && Acts(placed)
        select new Reply(placed.Episode, placed.Component.Object!.Name, target, $"what it says there", script.GetType().Name, isUse);

    static bool Acts(PlacedGraph placed) => placed.Uses.Any(use => use.Kind is Named.Item or Named.Flag or Named.Shown or Named.Hidden or Named.Room);

    IEnumerable<string> Unanswered() =>
        from catalogue in game.Catalogues
        from item in catalogue.Carried
        where item.Name != InventoryItem.Lens && CanBeHeld(catalogue.Episode, item) && GiversOf(catalogue.Episode, item.Name).Any()
        let answers = replies[(catalogue.Episode, item.Name)].DistinctBy(reply => reply.Target).ToArray()
        let lines = answers.Count(reply => !reply.IsUse)
        where lines < Enough
        orderby lines
        select $"{catalogue.Episode}: {item.Name} has {lines} of {Enough} lines{(answers.Length == 0 ? "" : ", and is answered by ")}{string.Join(", ", answers.Select(reply => reply.Target))}";

    IEnumerable<string> Unheard() =>
        from catalogue in game.Catalogues
        from item in catalogue.Carried
        from reply in replies[(catalogue.Episode, item.Name)]
        let why = WhyUnheard(reply, item)
        where why != null
        select $"{reply.Place}: {reply.Line} is never heard: {why}";

    string? WhyUnheard(Reply reply, SceneObject item)
    {
        if (!CanBeHeld(reply.Episode, item))
            return $"{item.Name} can't be taken in hand";
        if (GoneWithTarget(reply))
            return $"{reply.Target} goes when {item.Name} comes";
        if (reply.Before != null)
            return $"{reply.Before} lies before {reply.Target} and takes the item";
        return null;
    }

    /// <summary>A click on some items is answered by their graph; that one may still take them in hand.</summary>
    bool CanBeHeld(string episode, SceneObject item) =>
        item.Get<InventoryItem>()!.AutoStartCombine || game.Graphs.Any(graph => graph.Episode == episode && Names(graph, Named.Held, item.Name));

    bool GoneWithTarget(Reply reply)
    {
        var givers = GiversOf(reply.Episode, reply.Item).ToArray();
        return givers.Length > 0 && givers.All(graph => Hides(graph, reply.Target));
    }

    IEnumerable<PlacedGraph> GiversOf(string episode, string item) =>
        game.Graphs.Where(graph => graph.Episode == episode && !graph.IsUnplaced && Names(graph, Named.Gained, item));

    static bool Hides(PlacedGraph graph, string name) => graph.Hidden.Any(use => use.Means(name));

    static bool Names(PlacedGraph graph, Named kind, string name) => graph.Uses.Any(use => use.Kind == kind && use.Means(name));
}
