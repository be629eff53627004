namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_cypherburnt_react : Graph
{
    public required SceneObject CypherBurnt;

    public ep5_brickeduphouse_cypherburnt_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await FullImageShow(CypherBurnt);
        await Think("EMPTY_CYPHER_REACT");
        InventoryAddItem("INV_BURNTCYPHER1");
        await FullImageHide();
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(.15f);
        DisableObject(Self);
        DisableObject("GFX_EMPTY_CYPHER");
        CutsceneEnd();
        ReactDone();
    }
}
