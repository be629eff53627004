namespace Lantern.Graphs;

public sealed class ep7_alley_umbrella2_inspect : NearViewGraph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";
    public required SceneObject Sprite;
    public required SceneObject Sprite2;

    public ep7_alley_umbrella2_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        EnableObject(Sprite2);
        await ShowNear(Sprite, Sentence);
        DisableObject(Sprite2);
        CutsceneEnd();
        InspectDone();
    }
}
