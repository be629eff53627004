namespace Lantern.Graphs;

/// <summary>The sticky feather mends the mask.</summary>
public sealed class ep3_combo_feather_resin_mask_broken : Graph
{
    public ep3_combo_feather_resin_mask_broken() => OnCombine("INV_MASK_BROKEN", Mend);

    async Chain Mend()
    {
        InventoryRemoveItem("INV_FEATHER_RESIN");
        InventoryRemoveItem("INV_MASK_BROKEN");
        InventoryAddItem("INV_MASK_FIXED");
        await ThinkInCutscene("INV_COMBO_MASK_BROKEN_FEATHER_RESIN");
    }
}
