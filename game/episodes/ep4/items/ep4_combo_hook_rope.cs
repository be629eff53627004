namespace Lantern.Graphs;

public sealed class ep4_combo_hook_rope : Graph
{
    public ep4_combo_hook_rope() => OnCombine("INV_ROPE", Tie);

    async Chain Tie()
    {
        InventoryRemoveItem("INV_ROPE");
        InventoryRemoveItem("INV_HOOK");
        InventoryAddItem("INV_ROPE_HOOK");
    }
}
