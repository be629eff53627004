using System.Reflection;
using Lantern.Rooms;

namespace Lantern;

/// <summary>A script where it stands: in a room, or on an item that is carried through every room of its episode.</summary>
/// <param name="Place">The room, or the episode.</param>
/// <param name="Here">What it can meet there.</param>
sealed record PlacedGraph(GraphComponent Component, string Place, string Episode, IReadOnlyList<SceneObject> Here)
{
    public IReadOnlyList<NameReference> Uses { get; } = [.. Lantern.NameReferences.Of(Component)];

    /// <summary>What it may mean by that, of the things here.</summary>
    public IEnumerable<SceneObject> Find(NameReference use) => use.Thing is { } thing ? [thing] : Here.Where(here => use.Means(here.Name));

    public static PlacedGraph[] All(IReadOnlyList<RoomScene> rooms, IReadOnlyList<ItemCatalogue> catalogues)
    {
        var written = rooms.Where(room => room.HasPlan).ToArray();
        var inRooms = written.SelectMany(room => GraphsOf(room.Objects).Select(graph => new PlacedGraph(graph, room.Name, room.Episode, [.. room.Objects])));
        // where an episode's items are not written yet, their scripts stand for them
        var unwritten = OfItems(rooms).Where(graph => catalogues.All(catalogue => catalogue.Episode != EpisodeOf(graph)));
        var onItems =
            from graph in catalogues.SelectMany(catalogue => GraphsOf(catalogue.Carried)).Concat(unwritten)
            let episode = graph.Object is { } item ? catalogues.First(catalogue => catalogue.Carried.Contains(item)).Episode : EpisodeOf(graph)
            select new PlacedGraph(graph, episode, episode, [.. written.Where(room => room.Episode == episode).SelectMany(room => room.Objects)]);
        return [.. inRooms, .. onItems];
    }

    /// <summary>Everything that can be carried in these rooms.</summary>
    public static ItemCatalogue[] ItemsBeside(IReadOnlyList<RoomScene> rooms) =>
        [.. AssembliesOf(rooms).SelectMany(Catalogues.Of).Where(catalogue => rooms.Any(room => room.Episode == catalogue.Episode))];

    /// <summary>Those that wait for combinations, made anew.</summary>
    public static IEnumerable<GraphComponent> OfItems(IReadOnlyList<RoomScene> rooms) =>
        AssembliesOf(rooms)
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(GraphComponent)) && !type.IsAbstract)
            .Select(type => (GraphComponent)Activator.CreateInstance(type)!)
            .Where(graph => graph.Graph.Hears<Node_InvCombineEvent>() && rooms.Any(room => room.Episode == EpisodeOf(graph)));

    public static string EpisodeOf(GraphComponent graph) => EpisodeId.Of(graph.Graph.GetType().Name);

    static IEnumerable<Assembly> AssembliesOf(IEnumerable<RoomScene> rooms) => rooms.Select(room => room.GetType().Assembly).Distinct();

    static IEnumerable<GraphComponent> GraphsOf(IEnumerable<SceneObject> things) => things.SelectMany(thing => thing.Behaviours.OfType<GraphComponent>());
}
