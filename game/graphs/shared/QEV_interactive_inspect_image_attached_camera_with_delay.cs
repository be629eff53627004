namespace Lantern.Graphs;

/// <summary>The same with waits of its own, and without the inventory until the very end.</summary>
public sealed class QEV_interactive_inspect_image_attached_camera_with_delay : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";

    [Names(Named.Shown)]
    public SceneObject? Sprite;
    public float Pre_image_delay;
    public float Post_image_delay;

    public QEV_interactive_inspect_image_attached_camera_with_delay() => OnInspect(Inspect);

    async Chain Inspect()
    {
        ShowInventory(false);
        CutsceneStart();
        EnableObject(Sprite);
        await Delay(Pre_image_delay);
        await Think(Sentence);
        ShowInventory(false);
        await Delay(Post_image_delay);
        DisableObject(Sprite);
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
