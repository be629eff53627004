namespace Lantern.Graphs;

public sealed class ep5_inv_cypher_both_notburnt : Ep5PictureItemGraph
{
    public required SceneObject BothBurnt;

    [Names(Named.Thought)]
    public string PhraseJustBurnt = "CYPHER_JUST_BURNT";

    public ep5_inv_cypher_both_notburnt() => OnCombine("INV_CANDLE", Warm);

    async Chain Warm()
    {
        CutsceneStart();
        PlaySound("SFX_CYPHER");
        InventoryRemoveItem("INV_CYPHER_BOTH_NOT_BURN");
        InventoryAddItem("INV_CYPHER");
        await ThinkOver(BothBurnt, PhraseJustBurnt);
        FlagBoolSet("PAPER_ILUMINATED", true);
        CutsceneEnd();
    }
}
