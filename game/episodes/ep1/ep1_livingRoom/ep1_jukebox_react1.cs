namespace Lantern.Graphs;

/// <summary>What he thinks before the gramophone.</summary>
public sealed class ep1_jukebox_react1 : Graph
{
    [Names(Named.Thought)]
    public string SENTENCE_PRECATCH = "";
    public SceneObject? LookAt;

    public ep1_jukebox_react1() => OnReact(Think);

    async Chain Think()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think(SENTENCE_PRECATCH);
        CutsceneEnd();
        ReactDone();
    }
}
