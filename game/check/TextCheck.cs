using Lantern.Rooms;
using Lantern.Sound;
using Lantern.Words;

namespace Lantern;

/// <summary>Asks for the words on behalf of rooms, people and graphs.</summary>
public static class TextCheck
{
    public static IReadOnlyList<string> Complaints(CheckedGame game) => Complaints(game, TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes")));

    public static IReadOnlyList<string> Complaints(CheckedGame game, TextDatabase book)
    {
        var check = new WordCheck(book);
        foreach (var room in game.Written)
        {
            foreach (
                var actor in room
                    .Objects.SelectMany(thing => thing.GetAllBelow<DialogActor>())
                    .Where(actor => actor is { HasCustomLogic: false, Conversation: not "" })
            )
                check.Holds(actor.Conversation, room.Name, actor.ActorName);
            foreach (var caption in room.Objects.SelectMany(thing => thing.Behaviours.OfType<IShowsCaptions>()).SelectMany(shown => shown.Captions))
                check.Shows(caption, Frame.Caption, room.Name, room.Name);
            foreach (var puzzle in room.Objects.SelectMany(thing => thing.Behaviours.OfType<PianoPuzzle>()).Where(puzzle => puzzle.FlagWhenFail != ""))
                check.Sets(puzzle.FlagWhenFail, room.Episode);
            foreach (var wrong in room.Objects.SelectMany(thing => thing.Get<CombinableObject>()?.WrongObjects ?? []).Where(wrong => wrong.PhraseId != ""))
                check.Shows(wrong.PhraseId, Frame.Thought, room.Name, wrong.InventoryItem);
            foreach (var target in room.Objects.Where(thing => thing.Get<CombinableObject>() is { PhraseForOthers: not "" }))
                check.Shows(target.Get<CombinableObject>()!.PhraseForOthers, Frame.Thought, room.Name, target.Name);
        }
        foreach (var catalogue in game.Catalogues)
        {
            foreach (var (name, item) in catalogue.Carried.Select(thing => (thing.Name, thing.Get<InventoryItem>()!)))
            {
                check.Shows(item.Description, Frame.Label, catalogue.Episode, name);
                if (item.PhraseElsewhere != "")
                    check.Shows(item.PhraseElsewhere, Frame.Thought, catalogue.Episode, name);
            }
        }
        foreach (var graph in game.Graphs)
            Ask(check, book, graph, game.HasFlagsChecked(graph.Episode));
        foreach (var episode in game.Rooms.Select(room => room.Episode).Distinct())
        {
            var heard = game.SoundsOf(episode);
            foreach (var sound in heard.Effects.Keys.Concat(heard.Songs.Keys))
                check.MayShow(sound, Frame.Caption, episode);
        }
        var talks = game.Written.SelectMany(room => new TalkCheck(room, [.. game.GraphsIn(room)], book.ConversationsOf(room.Episode)).Complaints());
        return [.. game.FaultsInSounds, .. check.Complaints(), .. talks, .. game.Catalogues.SelectMany(catalogue => ForNobody(book, catalogue))];
    }

    /// <summary>Texts for those who carry something that nobody can carry.</summary>
    static IEnumerable<string> ForNobody(TextDatabase book, ItemCatalogue catalogue) =>
        from term in book.Sources.Where(source => source.Episode == catalogue.Episode).SelectMany(source => source.Terms)
        where term.Id.Contains(Term.Carrying)
        let item = "INV_" + term.Id.Split(Term.Carrying)[1].Replace(Term.OnceMore, "")
        where catalogue.Carried.All(thing => thing.Name != item)
        select $"{term.Place} {term.Id} waits for {item}, which is no item";

    static void Ask(WordCheck check, TextDatabase book, PlacedGraph graph, bool withFlags)
    {
        foreach (var use in graph.Uses)
        {
            var place = use.Place.Contains(':') ? use.Place : graph.Place;
            if (use.Kind == Named.Flag && !graph.IsUnplaced)
                check.Sets(use.Name, graph.Episode);
            else if (use.Kind == Named.FirstTime && !graph.IsUnplaced)
                check.Sets(use.Name + "_FIRST_TIMES", graph.Episode);
            else if (use is { Kind: Named.Asked, IsPattern: false } && withFlags && !graph.IsUnplaced)
                check.Asks(use.Name, graph.Episode, place);
            else if (use.Kind == Named.Conversation)
                Meant(use, TitlesOf(book, graph.Episode)).ForEach(title => check.Holds(title, graph.Room, place));
            else if (FrameOf(use.Kind) is { } frame)
                Meant(use, HeardIn(book, graph.Room)).ForEach(id => check.Shows(id, frame, graph.Room, place));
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
