namespace Lantern.Graphs;

/// <summary>Says one line the first time, and another ever after.</summary>
public sealed class QEV_interactive_inspect_once : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string FIRST_SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string DEFAULT_SENTENCE = "";

    public QEV_interactive_inspect_once() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Think(Once(Self.Name + "_ONCE_INSPECT") ? FIRST_SENTENCE : DEFAULT_SENTENCE);
        CutsceneEnd();
        InspectDone();
    }
}
