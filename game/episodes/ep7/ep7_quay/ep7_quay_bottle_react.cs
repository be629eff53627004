namespace Lantern.Graphs;

public sealed class ep7_quay_bottle_react : Graph
{
    public bool DoLookAt;

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE = "";

    public ep7_quay_bottle_react() => OnReact(Reach);

    async Chain Reach()
    {
        if (DoLookAt)
            LookAtObject(Self);
        await ThinkInCutscene(SENTENCE);
        ReactDone();
    }
}
