/*
 * Swaps INV_DISH and INV_RIBBON for INV_GONG when the two are used together, so both are used up.
 */
namespace Lantern.Graphs;

/// <summary>With the ribbon it makes a gong.</summary>
public sealed class ep7_inv_dish : Graph
{
    public ep7_inv_dish() => OnCombine("INV_RIBBON", MakeGong);

    async Chain MakeGong()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_DISH");
        InventoryRemoveItem("INV_RIBBON");
        InventoryAddItem("INV_GONG");
        CutsceneEnd();
    }
}
