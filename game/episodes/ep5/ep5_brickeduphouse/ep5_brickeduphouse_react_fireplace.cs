namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_react_fireplace : Graph
{
    public required SceneObject cypherLeft;

    [Names(Named.Thought)]
    public string PhraseInspect = "CYPHER_FIREPLACE_INSPECT";

    public ep5_brickeduphouse_react_fireplace() => OnReact(Search);

    async Chain Search()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(1);
        await Think(PhraseInspect);
        InventoryAddItem("INV_CYPHER_LEFT");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        _ = FullImageShow(cypherLeft);
        await Think("CYPHER_LEFT_INSPECT");
        _ = FullImageHide();
        DisableObject("CMB_FIREPLACE");
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
