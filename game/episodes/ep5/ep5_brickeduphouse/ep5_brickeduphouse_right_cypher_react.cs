namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_right_cypher_react : Graph
{
    public required SceneObject cypherRight;

    public ep5_brickeduphouse_right_cypher_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Delay(1);
        InventoryAddItem("INV_CYPHER_RIGHT");
        DisableObject("GFX_CYPHER_RIGHT");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        _ = FullImageShow(cypherRight);
        await Think("INV_CYPHER_RIGHT_DESC");
        _ = FullImageHide();
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
