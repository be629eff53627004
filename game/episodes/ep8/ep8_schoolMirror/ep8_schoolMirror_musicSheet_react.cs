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
        await PlayCharacterAnimation("", OpenTheDoorPing);
        InventoryAddItem("INV_MUSICSHEET");
        DisableObject(Self);
        DisableObject("GFX_MUSICSHEET");
        _ = PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        _ = FullImageShow(Texture);
        await Think(InspectInventorySentence);
        await FullImageHide();
        CutsceneEnd();
        ReactDone();
    }
}
