namespace Lantern.Graphs;

/// <summary>Two things that he carries become one.</summary>
public sealed class house_combo_clapper_bell : Graph
{
    public house_combo_clapper_bell() => OnCombine("INV_BELL", Mend);

    async Chain Mend()
    {
        InventoryRemoveItem("INV_CLAPPER");
        InventoryRemoveItem("INV_BELL");
        InventoryAddItem("INV_WHOLE_BELL");
    }
}
