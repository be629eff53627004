namespace Lantern.Graphs;

/// <summary>The rag soaks up the thinner.</summary>
public sealed class ep1_combo_rag_thinner : Graph
{
    public ep1_combo_rag_thinner() => OnCombine("INV_THINNER", Soak);

    async Chain Soak()
    {
        CutsceneStart();
        var soaked = PlayCharacterCustomAnimation("", "SoaksRag");
        await PlaySoundToEnd("FX_THINNER_BOTTLE");
        await soaked;
        await Think("RAG_WITH_THINNER_COMBINE_SAY");
        InventoryRemoveItem("INV_RAG");
        InventoryRemoveItem("INV_THINNER");
        InventoryAddItem("INV_RAG_WITH_THINNER");
        CutsceneEnd();
    }
}
