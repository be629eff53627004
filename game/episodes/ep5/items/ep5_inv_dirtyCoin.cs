namespace Lantern.Graphs;

[Unplaced("No room has a dirty coin or a teapot.", Room = typeof(Rooms.ep5_recreationWard))]
public sealed class ep5_inv_dirtyCoin : Graph
{
    public ep5_inv_dirtyCoin() => OnCombine(other => other == "CMB_TEAPOT" ? Clean() : Chain.Done);

    async Chain Clean()
    {
        InventoryRemoveItem("INV_DIRTYCOIN");
        InventoryAddItem("INV_CLEANCOIN");
        InventoryAddItem("INV_BITUMEN");
        await ThinkInCutscene("INV_COMB_DIRTYCOIN");
    }
}
