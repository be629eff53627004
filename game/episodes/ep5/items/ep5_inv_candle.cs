namespace Lantern.Graphs;

/// <summary>The matches come only after the candle is gone, so this is never seen in play.</summary>
public sealed class ep5_inv_candle : Graph
{
    public ep5_inv_candle() => OnCombine("INV_MATCHES", Light);

    async Chain Light()
    {
        InventoryRemoveItem("INV_MATCHES");
        InventoryRemoveItem("INV_CANDLE");
        InventoryAddItem("INV_CYPHER");
        await ThinkInCutscene("INV_COMB_CYPHER");
    }
}
