namespace Lantern.Graphs;

/// <summary>Shows a picture before the camera and says one line about it.</summary>
public sealed class QEV_interactive_inspect_image_attached_camera : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";

    [Names(Named.Shown)]
    public SceneObject? Sprite;

    public QEV_interactive_inspect_image_attached_camera() => OnInspect(Inspect);

    async Chain Inspect()
    {
        ShowInventory(false);
        CutsceneStart();
        EnableObject(Sprite);
        await Delay(1);
        await Think(Sentence);
        DisableObject(Sprite);
        CutsceneEnd();
        InspectDone();
    }
}
