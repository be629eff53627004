namespace Lantern.Graphs;

/// <summary>Two thoughts before a painting.</summary>
public sealed class ep2_patientsCorridor_painting_01_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string SENTENCE_1 = "";

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE_2 = "";

    public ep2_patientsCorridor_painting_01_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        LookAtObject(Self);
        await ThinkInCutscene(SENTENCE_1, SENTENCE_2);
    }
}
