namespace Lantern.Graphs;

/// <summary>Says a clue once, when a flag is set; several of them can share a flag under suffixes of their own.</summary>
public sealed class QEV_interactive_inspect_once_if_flag : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string CLUE_SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string DEFAULT_INSPECT = "";

    [Names(Named.Asked)]
    public string FLAG = "";
    public string SUFIX = "";

    public QEV_interactive_inspect_once_if_flag() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Think(FlagFirstTime(FLAG, true, SUFIX) ? CLUE_SENTENCE : DEFAULT_INSPECT);
        CutsceneEnd();
        InspectDone();
    }
}
