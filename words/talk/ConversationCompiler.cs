/*
 * Compiles the steps of one conversation into linked entries and adds them to its record. Stage is
 * the way in: the constructor makes the END entry, Write goes through the steps backwards, so that
 * what follows a step is there before it, and START is put in front. Until then a link points to a
 * Spot, not to an id, because marks and offers can be gone to before they are filled. Link turns
 * spots into ids, and the last checks run after it. Mistakes in the text go to complaints, and the
 * work goes on.
 */
using static Lantern.Words.ConversationEntry;

namespace Lantern.Words;

/// <summary>Turns a screenplay into the entries of a conversation, from its last step to its first.</summary>
sealed class ConversationCompiler
{
    /// <summary>Where a link leads; known at the end, since a conversation goes back and forth.</summary>
    sealed class Spot
    {
        /// <summary>
        /// A spot has an entry of its own or follows Same to another spot; with neither, it is a
        /// place that nothing has filled yet.
        /// </summary>
        public ConversationEntry? Entry;
        public Spot? Same;
    }

    /// <summary>Steps without words are counted from here on: nothing outside remembers them.</summary>
    public const int Wordless = 10_000;

    /// <summary>The title of the entry that all ways out lead to. It has no links, and so the conversation is over.</summary>
    public const string End = "END";

    readonly ConversationRecord conversation;
    readonly ConversationDatabase database;
    readonly List<string> complaints;
    readonly ConversationCheck check;
    readonly List<ConversationEntry> entries = [];
    readonly List<Term> terms = [];
    readonly Dictionary<string, Spot> marks = [];
    readonly List<(ConversationEntry From, Spot To)> links = [];
    readonly Spot end;

    ConversationCompiler(ConversationRecord conversation, ConversationDatabase database, List<string> complaints)
    {
        this.conversation = conversation;
        this.database = database;
        this.complaints = complaints;
        check = new(conversation, complaints);
        end = New(
            new()
            {
                Type = EntryType.VariableCheck,
                Place = conversation.Place,
                Title = End,
            }
        );
    }

    public static void Stage(ConversationRecord conversation, int last, List<Step> steps, ConversationDatabase database, List<string> complaints)
    {
        var staging = new ConversationCompiler(conversation, database, complaints);
        var first = staging.Write(steps, staging.end, null);
        staging.New(
            new()
            {
                Type = EntryType.None,
                Place = conversation.Place,
                Title = "START",
            },
            first
        );
        staging.Link();
        staging.check.Numbers(last);
        staging.check.Flow();
    }

    /// <summary>
    /// For steps A, B before N, B is written to lead to N, then A to lead to B. An empty list gives
    /// back next, so an empty arm of a branch simply goes on.
    /// </summary>
    Spot Write(List<Step> steps, Spot next, Spot? choices)
    {
        foreach (var step in Enumerable.Reverse(steps))
            next = Write(step, next, choices);
        return next;
    }

    /// <summary>
    /// Gives the spot where the step begins. choices is the offer that Go.Back returns to, null
    /// outside of one. Both arms of a branch get the same next and so meet again, while a Go
    /// ignores next.
    /// </summary>
    Spot Write(Step step, Spot next, Spot? choices) =>
        step switch
        {
            Spoken line => New(Said(line, EntryType.Phrase, Condition.None), next),
            Choices offer => Offer(offer, next),
            Branch branch => Ask(branch.Place, branch.If, Write(branch.Then, next, choices), Write(branch.Else, next, choices)),
            SetFlags set => New(Entry(EntryType.VariableSet, set.Place, set: set.Flags, value: set.Value), next),
            Raise raise => New(Entry(EntryType.Event, raise.Place, raises: raise.Event), next),
            Mark mark => Place(mark, next),
            Go { To: Go.End } => end,
            Go { To: Go.Back } back => choices ?? Lost(back),
            Go go => MarkNamed(go.To),
            _ => throw new NotSupportedException(step.ToString()),
        };

    Spot New(ConversationEntry entry, params Spot[] next)
    {
        // Put in front, since writing runs backwards; the sort in Link is stable, so entries of
        // one line keep this order.
        entries.Insert(0, entry);
        links.AddRange(next.Select(spot => (entry, spot)));
        return new() { Entry = entry };
    }

    ConversationEntry Entry(EntryType type, SourceLocation place, string set = "", string check = "", bool value = false, string raises = "") =>
        new()
        {
            Type = type,
            Place = place,
            conversationId = conversation.id,
            VariableSet = set,
            VariableCheck = check,
            VariableValue = value,
            RaiseEvent = raises,
        };

    /// <summary>Its text gets the conversation's title and its own number for an id.</summary>
    ConversationEntry Said(Spoken words, EntryType type, Condition asked)
    {
        var isChoice = type == EntryType.GroupChoice;
        // Title hall and number 12 make HALL_12. Number 0 adds no term, and Link numbers its
        // entry.
        var term = $"{conversation.Title}_{words.Number}".ToUpperInvariant();
        if (words.Number > 0)
            terms.Add(new(term, words.Text, words.Comment, words.Place) { Frame = isChoice ? Frame.Choice : Frame.Line });
        // An entry holds one kind of flag: if any must be set, the clear ones are left out here,
        // since Group puts a check for them in front.
        return new()
        {
            Type = type,
            Place = words.Place,
            id = words.Number,
            conversationId = conversation.id,
            ActorId = words.Speaker == "" ? -1 : database.ActorNamed(words.Speaker),
            LineText = words.Speaker == "" ? "" : term,
            ChoiceText = isChoice ? term : "",
            VariableCheck = string.Join(",", asked.Set.Length > 0 ? asked.Set : asked.Clear),
            VariableValue = asked.Set.Length > 0,
        };
    }

    Spot Offer(Choices offer, Spot next)
    {
        // Made before its group, because an answer can go back to it while the group is still to
        // be written.
        var again = new Spot();
        var offered = offer.Offered.Select(choice => (choice.Place, If: WithOnce(choice), Entry: new Spot())).ToList();
        check.Offer(offer.Place, [.. offered.Select(choice => choice.If)]);
        for (var i = offered.Count - 1; i >= 0; i--)
        {
            var answer = Write(offer.Offered[i].Answer, next, again);
            offered[i].Entry.Same = New(Said(offer.Offered[i].Words, EntryType.GroupChoice, offered[i].If), answer);
        }
        again.Same = Group(offer.Place, offered, 0);
        return again;
    }

    /// <summary>
    /// A choice can ask for flags that are set or for flags that are clear. Where one asks for both,
    /// the clear ones decide between a group with it and a group without it.
    /// </summary>
    Spot Group(SourceLocation place, List<(SourceLocation Place, Condition If, Spot Entry)> offered, int from)
    {
        var mixed = offered.FindIndex(from, choice => choice.If is { Set.Length: > 0, Clear.Length: > 0 });
        if (mixed < 0)
            return New(Entry(EntryType.Group, place), [.. offered.Select(choice => choice.Entry)]);
        var with = Group(place, offered, mixed + 1);
        // With the choice at mixed gone, the next one moves to that index, so the search goes on
        // there. For A, B, C with B and C mixed, this gives four groups: ABC, AB, AC and A.
        var without = Group(place, [.. offered.Where((_, i) => i != mixed)], mixed);
        return Ask(place, new([], offered[mixed].If.Clear), with, without);
    }

    /// <summary>A used choice is remembered by a flag, which can be asked for like any other.</summary>
    Condition WithOnce(Choice choice) =>
        choice.If.Once ? choice.If with { Clear = [.. choice.If.Clear, $"_CH_{conversation.id}_{choice.Words.Number}"] } : choice.If;

    /// <summary>
    /// For set a and clear b, a is checked first, then b, and either failing leads to otherwise. If
    /// nothing is asked, then comes back as it is and otherwise is not linked.
    /// </summary>
    Spot Ask(SourceLocation place, Condition asked, Spot then, Spot otherwise)
    {
        if (asked.Clear.Length > 0)
            then = New(Entry(EntryType.VariableCheck, place, check: string.Join(",", asked.Clear)), then, otherwise);
        if (asked.Set.Length > 0)
            then = New(Entry(EntryType.VariableCheck, place, check: string.Join(",", asked.Set), value: true), then, otherwise);
        return then;
    }

    Spot MarkNamed(string name) => marks.TryGetValue(name, out var spot) ? spot : marks[name] = new();

    Spot Place(Mark mark, Spot next)
    {
        var spot = MarkNamed(mark.Name);
        if (spot.Same != null)
            complaints.Add($"{mark.Place} there is another = {mark.Name}");
        // The mark handled last wins, which in a plain run of steps is the one higher up in the
        // text.
        spot.Same = next;
        return spot;
    }

    Spot Lost(Go go)
    {
        complaints.Add($"{go.Place} goes back, but nothing was offered");
        return end;
    }

    /// <summary>Back in the order in which it is written.</summary>
    void Link()
    {
        conversation.entries.AddRange(entries.OrderBy(entry => entry.Place.Line));
        foreach (var term in terms.OrderBy(term => term.Place.Line))
            conversation.Source.Add(term, complaints);
        foreach (var (name, _) in marks.Where(mark => mark.Value.Same == null))
            complaints.Add($"{conversation.Place} goes to {name}, which it has not");
        var wordless = Wordless;
        foreach (var entry in conversation.entries.Where(entry => entry.id == 0))
            entry.id = wordless++;
        // Must follow the numbering, as links hold ids: before it, all wordless entries have 0.
        foreach (var (from, to) in links)
            from.links.Add(new(EntryAt(to).id));
    }

    /// <summary>
    /// The bound lets any chain without a loop through: besides marks, only offers and their
    /// choices fill Same, and each of those adds an entry too.
    /// </summary>
    ConversationEntry EntryAt(Spot spot)
    {
        // marks that lead only to one another never arrive
        for (var steps = 0; spot.Same != null && steps < entries.Count + marks.Count; steps++)
            spot = spot.Same;
        // A mark never placed, or one in a loop, has no entry, and so its links lead to END.
        return spot.Entry ?? end.Entry!;
    }
}
