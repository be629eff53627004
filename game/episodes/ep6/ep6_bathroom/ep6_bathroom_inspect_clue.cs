namespace Lantern.Graphs;

/// <summary>The first look after the letter has come connects it with this room, unless the mirror has been steamed already.</summary>
public sealed class ep6_bathroom_inspect_clue : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string CLUE_SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string DEFAULT_INSPECT = "";

    public ep6_bathroom_inspect_clue() => OnInspect(Look);

    async Chain Look()
    {
        var isNews = !FlagBoolCheck("TEAPOT_SOLVED") && FlagFirstTime("ENVELOPE_GIVEN", true, "_BATHROOM");
        await ThinkInCutscene(isNews ? CLUE_SENTENCE : DEFAULT_INSPECT);
        InspectDone();
    }
}
