using System.Reflection;
using Lantern.Rooms;
using Lantern.Sound;

namespace Lantern;

/// <summary>What the checks read: scenes, items, and the graphs that are placed on both.</summary>
public sealed class CheckedGame
{
    readonly Dictionary<string, Catalogue> sounds = [];
    readonly HashSet<string> faultsInSounds = [];

    /// <param name="rooms">All scenes of the episodes to check, made.</param>
    public CheckedGame(IReadOnlyList<RoomScene> rooms)
    {
        Rooms = rooms;
        Written = [.. rooms.Where(room => room.HasPlan)];
        Assembly[] assemblies = [.. rooms.Select(room => room.GetType().Assembly).Distinct()];
        Catalogues = [.. assemblies.SelectMany(Lantern.Rooms.Catalogues.Of).Where(catalogue => Has(catalogue.Episode))];
        Scripts =
        [
            .. assemblies
                .SelectMany(assembly => assembly.GetTypes())
                .Where(type => type.IsSubclassOf(typeof(GraphComponent)) && !type.IsAbstract && Has(EpisodeId.Of(type.Name)))
                .Select(type => (GraphComponent)Activator.CreateInstance(type)!),
        ];
        Graphs =
        [
            .. Written.SelectMany(InRoom),
            .. Catalogues.SelectMany(OnItems),
            .. Scripts.SelectMany(IfMeantToBeUnplaced),
            .. Scripts.Where(AwaitsItems).Select(OnFutureItem),
        ];
    }

    public IReadOnlyList<RoomScene> Rooms { get; }
    public IReadOnlyList<RoomScene> Written { get; }

    /// <summary>Episodes that players are offered: they must be whole.</summary>
    public IReadOnlySet<string> Offered { get; init; } = GameBootstrap.OfferedEpisodes;

    internal IReadOnlyList<ItemCatalogue> Catalogues { get; }

    /// <summary>A new instance of every graph that is named after one of the episodes.</summary>
    internal IReadOnlyList<GraphComponent> Scripts { get; }
    internal IReadOnlyList<PlacedGraph> Graphs { get; }

    /// <summary>In the lists that have been read so far.</summary>
    public IReadOnlySet<string> FaultsInSounds => faultsInSounds;

    /// <summary>A line that can't be read is left out.</summary>
    public Catalogue SoundsOf(string episode) =>
        sounds.TryGetValue(episode, out var known) ? known : sounds[episode] = Catalogue.Of(episode, fault => faultsInSounds.Add(fault));

    /// <summary>While a scene is unwritten, nobody knows which flags it will set.</summary>
    public bool HasFlagsChecked(string episode) =>
        EpisodeId.IsStory(episode) && (Offered.Contains(episode) || Rooms.All(room => room.Episode != episode || room.HasPlan));

    /// <summary>Its own, and those of the items that can be carried into it.</summary>
    internal IEnumerable<PlacedGraph> GraphsIn(RoomScene room) =>
        Graphs.Where(graph => !graph.IsUnplaced && (graph.Room == room.Name || graph.Room == room.Episode));

    bool Has(string episode) => Rooms.Any(room => room.Episode == episode);

    SceneObject[] ObjectsOf(string episode) => [.. Written.Where(room => room.Episode == episode).SelectMany(room => room.Objects)];

    static IEnumerable<PlacedGraph> InRoom(RoomScene room)
    {
        SceneObject[] here = [.. room.Objects];
        var places = room.Things.ToDictionary(thing => thing.Object, thing => thing.Place);
        return GraphsOn(here).Select(graph => new PlacedGraph(graph, room.Name, room.Episode, here, places.GetValueOrDefault(graph.Object, room.SourceLine)));
    }

    IEnumerable<PlacedGraph> OnItems(ItemCatalogue catalogue)
    {
        var here = ObjectsOf(catalogue.Episode);
        return GraphsOn(catalogue.Carried).Select(graph => new PlacedGraph(graph, catalogue.Episode, catalogue.Episode, here, catalogue.GetType().Name));
    }

    /// <summary>Where an episode's items are not written yet, their scripts stand for them.</summary>
    bool AwaitsItems(GraphComponent graph) =>
        graph.Graph.Hears<Node_InvCombineEvent>() && !Catalogues.Any(catalogue => catalogue.Episode == EpisodeId.Of(graph.GetType().Name));

    PlacedGraph OnFutureItem(GraphComponent graph)
    {
        var episode = EpisodeId.Of(graph.GetType().Name);
        return new(graph, episode, episode, ObjectsOf(episode), episode);
    }

    IEnumerable<PlacedGraph> IfMeantToBeUnplaced(GraphComponent graph)
    {
        if (PlacedGraph.MarkOf(graph) is not { } mark)
            yield break;
        var episode = EpisodeId.Of(graph.GetType().Name);
        var room = Written.FirstOrDefault(room => room.GetType() == mark.Room);
        yield return new(graph, room?.Name ?? episode, episode, room == null ? ObjectsOf(episode) : [.. room.Objects], episode);
    }

    static IEnumerable<GraphComponent> GraphsOn(IEnumerable<SceneObject> things) => things.SelectMany(thing => thing.Behaviours.OfType<GraphComponent>());
}
