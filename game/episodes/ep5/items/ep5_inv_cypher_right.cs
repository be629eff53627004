namespace Lantern.Graphs;

public sealed class ep5_inv_cypher_right : Ep5PictureItemGraph
{
    public required SceneObject RightBurnt;
    public required SceneObject BothNotBurnt;

    [Names(Named.Thought)]
    public string PhraseAlreadyBurnt = "INV_CYPHER_BURNT_ALREADY";

    [Names(Named.Thought)]
    public string JustBurntPhrase = "INV_CYPHER_JUST_BURN";

    public ep5_inv_cypher_right()
    {
        OnCombine("INV_CANDLE", Warm);
        OnCombine("INV_CYPHER_LEFT", HoldTogether);
    }

    async Chain Warm()
    {
        if (FlagBoolCheck("PAPER_ILUMINATED"))
        {
            await ThinkInCutscene(PhraseAlreadyBurnt);
            return;
        }
        CutsceneStart();
        PlaySound("SFX_CYPHER");
        InventoryRemoveItem("INV_CYPHER_RIGHT");
        InventoryAddItem("INV_CYPHER_RIGHT_BURNT");
        await ThinkOver(RightBurnt, JustBurntPhrase);
        FlagBoolSet("PAPER_ILUMINATED", true);
        CutsceneEnd();
    }

    async Chain HoldTogether()
    {
        CutsceneStart();
        await FullImageShow(BothNotBurnt);
        await Delay(.25f);
        await Think("INV_CYPHER_COMBINED");
        await FullImageHide();
        CutsceneEnd();
    }
}
