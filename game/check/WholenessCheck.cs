namespace Lantern;

/// <summary>What an episode may lack while it is being written, but not once it is offered to players.</summary>
public static class WholenessCheck
{
    public static IEnumerable<string> Complaints(CheckedGame game, string episode) =>
        EpisodeId.IsStory(episode) ? [.. Unwritten(game, episode), .. WithoutRoomGraph(game, episode), .. Unplaced(game, episode)] : [];

    static IEnumerable<string> Unwritten(CheckedGame game, string episode) =>
        from room in game.Rooms
        where room.Episode == episode && !room.HasPlan
        select $"{WaysTo(game, room.Name).FirstOrDefault(episode)}: the scene {room.Name} is not written";

    static IEnumerable<string> WaysTo(CheckedGame game, string scene)
    {
        var doors = game.Written.SelectMany(room => room.Things).Where(thing => IsIt(thing.Object.Get<Door>()?.Room));
        var graphs = game.Graphs.Where(graph => graph.Uses.Any(use => use.Kind == Named.Room && IsIt(use.Name)));
        return doors.Select(door => door.Place).Concat(graphs.Select(graph => graph.Place));

        bool IsIt(string? name) => scene.Equals(name, StringComparison.OrdinalIgnoreCase);
    }

    static IEnumerable<string> WithoutRoomGraph(CheckedGame game, string episode) =>
        from room in game.Written
        where room.Episode == episode && !game.GraphsIn(room).Any(graph => graph.Component.Graph.Hears<Node_RoomEvents>())
        select $"{room.SourceLine}: {room.Name} has no room graph, and stays black";

    static IEnumerable<string> Unplaced(CheckedGame game, string episode)
    {
        var placed = game.Graphs.SelectMany(graph => NameReferences.ClassesIn(graph.Component)).ToHashSet();
        return from script in game.Scripts
            let graph = script.Graph.GetType()
            where EpisodeId.Of(graph.Name) == episode && !placed.Contains(graph)
            select $"{graph.Name}.cs: {graph.Name} is placed nowhere, and not marked [Unplaced]";
    }
}
