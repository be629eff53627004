namespace Lantern.Graphs;

/// <summary>Says one line about an object.</summary>
public abstract class InspectTemplate : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string SENTENCE = "";
    public bool DoLookAt;

    protected InspectTemplate() => OnInspect(Inspect);

    protected virtual void AfterWords() { }

    async Chain Inspect()
    {
        CutsceneStart();
        if (DoLookAt)
            LookAtObject(Self);
        await Think(SENTENCE);
        AfterWords();
        CutsceneEnd();
        InspectDone();
    }
}
