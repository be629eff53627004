namespace Lantern.Graphs;

public sealed class ep6_graveyard_grave_inspect : CloseLookGraph
{
    [Names(Named.Shown)]
    public required SceneObject Sprite;

    [Names(Named.Thought)]
    public string Sentence = "BURIAL1_INSPECT";

    public ep6_graveyard_grave_inspect() => OnInspect(() => Study(Sprite, Sentence));
}
