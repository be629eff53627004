namespace Lantern.Graphs;

public sealed class ep7_alley_umbrella2_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";
    public required SceneObject Sprite;
    public required SceneObject Sprite2;
    public float Pre_image_delay;
    public float Post_image_delay;

    public ep7_alley_umbrella2_inspect() => OnInspect(Look);

    async Chain Look()
    {
        ShowInventory(false);
        CutsceneStart();
        HoldUp(Sprite);
        HoldUp(Sprite2);
        await Delay(Pre_image_delay);
        await Think(Sentence);
        ShowInventory(false);
        _ = PutAway(Sprite2, after: Post_image_delay);
        await PutAway(Sprite, after: Post_image_delay);
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
