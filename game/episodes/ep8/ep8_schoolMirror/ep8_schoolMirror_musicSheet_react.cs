namespace Lantern.Graphs;

public sealed class ep8_schoolMirror_musicSheet_react : Graph
{
    public required SceneObject Texture;

    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public ep8_schoolMirror_musicSheet_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        InventoryAddItem("INV_MUSICSHEET");
        DisableObject(Self);
        DisableObject("GFX_MUSICSHEET");
        _ = FullImageShow(Texture);
        await Think(InspectInventorySentence);
        await FullImageHide();
        CutsceneEnd();
        ReactDone();
    }
}
