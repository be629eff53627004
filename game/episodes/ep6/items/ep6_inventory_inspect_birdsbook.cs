namespace Lantern.Graphs;

public sealed class ep6_inventory_inspect_birdsbook : Graph
{
    public SceneObject? Texture;

    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public ep6_inventory_inspect_birdsbook()
    {
        OnInvInspect(Read);
        OnInvClick(Read);
    }

    async Chain Read()
    {
        CutsceneStart();
        AbortMovement();
        _ = FullImageShow(Texture);
        await Think(InspectInventorySentence);
        _ = FullImageHide();
        await ReadPaper("BIRDSBOOK_CONTENT_1", "BIRDSBOOK_CONTENT_2", "BIRDSBOOK_CONTENT_3");
        CutsceneEnd();
        InvInspectDone();
    }
}
