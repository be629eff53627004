namespace Lantern.Graphs;

/// <summary>Says one line about an item under the lens, over a picture of it.</summary>
public sealed class QEV_inventory_inspect_with_image : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";
    public SceneObject? Texture;

    public QEV_inventory_inspect_with_image() => OnInvInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        _ = FullImageShow(Texture);
        await Think(InspectInventorySentence);
        _ = FullImageHide();
        CutsceneEnd();
        InvInspectDone();
    }
}
