namespace Lantern.Graphs;

/// <summary>Is hung on the tree before the keeper's window.</summary>
public sealed class ep7_inv_gong : Graph
{
    public ep7_inv_gong() => OnCombine("CMB_LIGHTHOUSETREE", Hang);

    async Chain Hang()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_GONG");
        EnableAllChildren("GONG");
        await Think("GONG_ON_TREE");
        CutsceneEnd();
    }
}
