namespace Lantern.Graphs;

/// <summary>A note that counts towards the collection: a thought, and then its pages.</summary>
public abstract class Ep4NoteGraph : Graph
{
    protected Ep4NoteGraph(string statistic, [Names(Named.Thought)] string thought, [Names(Named.Paper)] params string[] pages) =>
        OnInspect(() => Read(statistic, thought, pages));

    protected virtual void Done() => InspectDone();

    async Chain Read(string statistic, string thought, string[] pages)
    {
        CutsceneStart();
        await Think(thought);
        await LeafThrough(pages);
        StatBoolSet(statistic, true);
        CutsceneEnd();
        Done();
    }
}
