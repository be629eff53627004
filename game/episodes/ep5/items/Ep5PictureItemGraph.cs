namespace Lantern.Graphs;

/// <summary>An item's script that shows a picture of it.</summary>
public abstract class Ep5PictureItemGraph : Graph
{
    /// <summary>Ends with the thought, while the picture still fades.</summary>
    protected async Chain ThinkOver([Has<SpriteWrapper>] SceneObject? picture, [Names(Named.Thought)] string phrase)
    {
        _ = FullImageShow(picture);
        await Think(phrase);
        _ = FullImageHide();
    }

    protected async Chain JoinHalves([Has<SpriteWrapper>] SceneObject? picture, [Names(Named.Thought)] string phrase)
    {
        CutsceneStart();
        InventoryRemoveItem("INV_CYPHER_LEFT");
        InventoryRemoveItem("INV_CYPHER_RIGHT_BURNT");
        InventoryAddItem("INV_CYPHER");
        _ = FullImageShow(picture);
        await Think(phrase);
        await FullImageHide();
        CutsceneEnd();
    }
}
