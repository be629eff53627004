/*
 * Swaps INV_CHAINBROKEN and INV_LINK for INV_CHAINFIXED and shows the result close up; the graphs
 * of both parts derive from it, so either way round ends in the same Mend.
 */
namespace Lantern.Graphs;

/// <summary>Chain and link, whichever is used on the other.</summary>
public abstract class MendChainGraph : Graph
{
    public required SceneObject ChainFixed;

    protected async Chain Mend()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_CHAINBROKEN");
        InventoryRemoveItem("INV_LINK");
        InventoryAddItem("INV_CHAINFIXED");
        // Not awaited, so that the thought comes while the picture is still up.
        _ = FullImageShow(ChainFixed);
        await Delay(1.5f);
        await Think("CHAINFIXED_CREATED");
        await Delay(1);
        _ = FullImageHide();
        CutsceneEnd();
    }
}
