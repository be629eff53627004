using Lantern.Rooms;
using Lantern.Sound;
using Lantern.Words;

namespace Lantern;

/// <summary>Asks for the words on behalf of rooms, people and graphs.</summary>
public static class TextCheck
{
    /// <param name="rooms">All scenes of the build, made.</param>
    public static IReadOnlyList<string> Complaints(IReadOnlyList<RoomScene> rooms) =>
        Complaints(rooms, TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes")));

    public static IReadOnlyList<string> Complaints(IReadOnlyList<RoomScene> rooms, TextDatabase book)
    {
        var check = new WordCheck(book);
        foreach (var room in rooms.Where(room => room.HasPlan))
        {
            foreach (var person in EpisodeCast.Of(room.Episode))
                check.Knows(person.CharacterName, room.Episode);
            foreach (var actor in room.Objects.Select(thing => thing.Get<DialogActor>()).OfType<DialogActor>())
            {
                check.Knows(actor.ActorName, room.Episode);
                if (!actor.HasCustomLogic)
                    check.Holds(actor.Conversation, room.Name, actor.ActorName);
            }
            foreach (var caption in room.Objects.SelectMany(thing => thing.Behaviours.OfType<IShowsCaptions>()).SelectMany(shown => shown.Captions))
                check.Shows(caption, Frame.Caption, room.Name, room.Name);
            foreach (var wrong in room.Objects.SelectMany(thing => thing.Get<CombinableObject>()?.WrongObjects ?? []))
                check.Shows(wrong.PhraseId, Frame.Thought, room.Name, wrong.InventoryItem);
        }
        var catalogues = PlacedGraph.ItemsBeside(rooms);
        foreach (var catalogue in catalogues)
        {
            foreach (var item in catalogue.Carried)
                check.Shows(item.Get<InventoryItem>()!.Description, Frame.Label, catalogue.Episode, item.Name);
        }
        var graphs = PlacedGraph.All(rooms, catalogues);
        foreach (var graph in graphs)
            Ask(check, book, graph);
        // what an unwritten room would set can't be asked for yet, and the menus' flags are set by their buttons
        var whole = rooms
            .GroupBy(room => room.Episode)
            .Where(episode => episode.Key != "general" && episode.All(room => room.HasPlan))
            .Select(episode => episode.Key)
            .ToHashSet();
        foreach (var graph in graphs.Where(graph => whole.Contains(graph.Episode)))
        {
            foreach (var use in graph.Uses.Where(use => use is { Kind: Named.Asked, IsPattern: false }))
                check.Asks(use.Name, graph.Episode, use.Place);
        }
        foreach (var episode in rooms.Select(room => room.Episode).Distinct())
        {
            var heard = Catalogue.Of(episode);
            foreach (var sound in heard.Effects.Keys.Concat(heard.Songs.Keys))
                check.MayShow(sound, Frame.Caption, episode);
        }
        return check.Complaints();
    }

    static void Ask(WordCheck check, TextDatabase book, PlacedGraph graph)
    {
        foreach (var use in graph.Uses)
        {
            var place = use.Place.Contains(':') ? use.Place : graph.Place;
            if (use.Kind == Named.Flag)
                check.Sets(use.Name, graph.Episode);
            else if (use.Kind == Named.Event)
                check.Hears(use.Name, graph.Episode);
            else if (use.Kind == Named.Conversation)
                Meant(use, TitlesOf(book, graph.Episode)).ForEach(title => check.Holds(title, graph.Place, place));
            else if (FrameOf(use.Kind) is { } frame)
                Meant(use, HeardIn(book, graph.Place)).ForEach(id => check.Shows(id, frame, graph.Place, place));
        }
    }

    /// <summary>A pattern that fits nothing is complained about as it stands.</summary>
    static List<string> Meant(NameReference use, IEnumerable<string> written) =>
        use.IsPattern ? [.. written.Where(use.Means).DefaultIfEmpty(use.Name)] : [use.Name];

    static IEnumerable<string> HeardIn(TextDatabase book, string room) =>
        book.Sources.SelectMany(source => source.Terms).Where(term => book.Find(term.Id, room) == term).Select(term => term.Id);

    static IEnumerable<string> TitlesOf(TextDatabase book, string episode) => book.ConversationsOf(episode).Conversations.Select(known => known.Title);

    static Frame? FrameOf(Named kind) =>
        kind == Named.Sound ? Frame.Caption
        : Enum.TryParse<Frame>(kind.ToString(), out var frame) ? frame
        : null;
}
