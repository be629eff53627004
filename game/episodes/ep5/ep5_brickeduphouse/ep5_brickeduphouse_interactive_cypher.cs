namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_interactive_cypher : Graph
{
    public required SceneObject Full_Incomplete_Image;

    public ep5_brickeduphouse_interactive_cypher() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpRight);
        _ = FullImageShow(Full_Incomplete_Image);
        await Think("INCOMPLETE_TEXT");
        _ = FullImageHide();
        InventoryAddItem("INV_CYPHER");
        FlagBoolSet("SCN_CYPHER_TAKEN", true);
        DisableObject(Self);
        await PlayCharacterAnimation("", PickPong, Orientation.NormalRight, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
