using Lantern.Rooms;
using Lantern.Words;
using static Lantern.Words.ConversationEntry;

namespace Lantern;

/// <summary>Whether the conversations of one room find their speakers there, and graphs that let them go on after each event.</summary>
sealed class TalkCheck(RoomScene room, IReadOnlyList<PlacedGraph> graphs, ConversationDatabase conversations)
{
    readonly NameReference[] uses = [.. graphs.SelectMany(graph => graph.Uses)];

    public IEnumerable<string> Complaints()
    {
        var speakers = Speakers();
        foreach (var conversation in conversations.Conversations.Where(IsHeld))
        {
            foreach (var entry in conversation.entries)
            {
                if (entry.LineText != "" && conversations.FindActor(entry.ActorId)!.Name is var actor && !speakers.Contains(actor))
                    yield return $"{entry.Place} is said by {actor}, who is not in {room.Name}{Namesake(actor, speakers)}";
                if (entry.Type == EntryType.Event && Unanswered(entry, conversation) is { } why)
                    yield return $"{entry.Place} waits for {entry.RaiseEvent}, {why}";
            }
        }
    }

    /// <summary>An item's graph can run in any room: its talk counts where its words lie.</summary>
    bool IsHeld(ConversationRecord talk) =>
        room.Objects.Any(thing => thing.Get<DialogActor>() is { HasCustomLogic: false } actor && actor.Conversation == talk.Title)
        || graphs.Any(graph =>
            (graph.Room == room.Name || talk.Source.Name == room.Name) && graph.Uses.Any(use => use.Kind == Named.Conversation && use.Means(talk.Title))
        );

    /// <summary>Somebody has two names, often told apart by a capital alone.</summary>
    static string Namesake(string actor, HashSet<string> speakers) =>
        speakers.FirstOrDefault(speaker => speaker.Equals(actor, StringComparison.OrdinalIgnoreCase)) is { } other ? $"; {other} is" : "";

    HashSet<string> Speakers()
    {
        var spawned = room.Cast.Where(person => Names(Named.Template, person.Name)).Select(person => person.Make());
        return [.. room.Objects.Concat(spawned).SelectMany(thing => thing.GetAllBelow<DialogActor>()).Select(actor => actor.ActorName)];
    }

    string? Unanswered(ConversationEntry entry, ConversationRecord conversation)
    {
        if (!Names(Named.Event, entry.RaiseEvent))
            return $"which no graph of {room.Name} hears";
        var goesOn = Answers(entry, VerbEffect.ContinuesTalk) || conversation.EndsAfter(entry) && Answers(entry, VerbEffect.GivesControl);
        return goesOn ? null : "whose handler neither resumes nor ends the talk";
    }

    bool Names(Named kind, string name) => uses.Any(use => use.Kind == kind && use.Means(name));

    bool Answers(ConversationEntry entry, VerbEffect effect) =>
        uses.Any(use => use.Kind == Named.Answered && use.Means(entry.RaiseEvent) && use.Owner!.Name == effect.ToString());
}
