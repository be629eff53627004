using static Lantern.Words.ConversationEntry;

namespace Lantern.Tests;

/// <summary>Holds a conversation by the game's own rules, and writes down what is heard and offered.</summary>
sealed class Talk(TextDatabase book, string episode, Func<int, int> pick)
{
    const string Hangs = "hangs";

    readonly ConversationDatabase database = book.ConversationsOf(episode);
    ConversationRecord conversation = null!;

    public HashSet<string> Flags { get; } = [];
    public List<string> Heard { get; } = [];

    /// <summary>Whether it comes to an end by itself within so many steps.</summary>
    public bool Hold(string title, int patience = 2000)
    {
        conversation = database.Find(title)!;
        var entry = conversation.entries.Find(entry => entry.Title == "START");
        while (entry != null && patience-- > 0)
        {
            var link = entry.Type == EntryType.VariableCheck && !Agree(entry) ? 1 : 0;
            entry = entry.links.Count > link ? Arrive(conversation.Find(entry.links[link].destinationEntryId)!) : null;
        }
        return entry == null && Heard.LastOrDefault() != Hangs;
    }

    /// <summary>Does what an entry does; the conversation goes on from the one returned.</summary>
    ConversationEntry? Arrive(ConversationEntry entry)
    {
        switch (entry.Type)
        {
            case EntryType.Phrase:
                Heard.Add($"{database.FindActor(entry.ActorId)!.Name}: {TextOf(entry.LineText)}");
                break;
            case EntryType.Group:
                return Choose(entry);
            case EntryType.VariableSet:
                foreach (var flag in entry.VariableSet.Split(','))
                    Set(flag, entry.VariableValue);
                break;
            case EntryType.Event:
                Heard.Add($"[{entry.RaiseEvent}]");
                break;
            case EntryType.None or EntryType.GroupChoice:
                Heard.Add(Hangs);
                return null;
        }
        return entry;
    }

    ConversationEntry? Choose(ConversationEntry group)
    {
        var offered = group
            .links.Select(link => conversation.Find(link.destinationEntryId)!)
            .Where(choice => choice.VariableCheck == "" || Agree(choice))
            .ToArray();
        if (offered.Length == 0)
        {
            Heard.Add(Hangs);
            return null;
        }
        Heard.Add(string.Join(" / ", offered.Select(choice => TextOf(choice.ChoiceText))));
        var picked = offered[pick(offered.Length)];
        Set($"_CH_{picked.conversationId}_{picked.id}", true);
        if (picked.LineText != "")
            Heard.Add($"{database.FindActor(picked.ActorId)!.Name}: {TextOf(picked.LineText)}");
        return picked;
    }

    bool Agree(ConversationEntry entry) => entry.VariableCheck.Split(',').All(flag => Flags.Contains(flag) == entry.VariableValue);

    void Set(string flag, bool value) => _ = value ? Flags.Add(flag) : Flags.Remove(flag);

    string TextOf(string id) => conversation.Source.Find(id)?.Text ?? $"({id})";
}
