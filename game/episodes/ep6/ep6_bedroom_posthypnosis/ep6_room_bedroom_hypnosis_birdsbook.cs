namespace Lantern.Graphs;

public sealed class ep6_room_bedroom_hypnosis_birdsbook : Graph
{
    public SceneObject? walkmap;
    public SceneObject? Image;

    public ep6_room_bedroom_hypnosis_birdsbook() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(1);
        _ = FullImageShow(Image);
        await Delay(1);
        await Think("BIRDS_REACT_TEXT");
        await Delay(.5f);
        _ = FullImageHide();
        ShowInventory(false);
        await LeafThrough("BIRDSBOOK_CONTENT_1", "BIRDSBOOK_CONTENT_2", "BIRDSBOOK_CONTENT_3");
        InventoryAddItem("INV_BIRDSBOOK");
        DisableObjects("INT_BIRDSBOOK", "GFX_BIRDSBOOK", "birdsbook_obs");
        await PlayCharacterAnimation("", RiseUp);
        FlagBoolSet("BIRDS_BOOK_TAKEN", true);
        CutsceneEnd();
        ReactDone();
    }
}
