namespace Lantern.Graphs;

/// <summary>He dips the quill in the resin.</summary>
public sealed class ep3_combo_feather_resin_tree : Graph
{
    public ep3_combo_feather_resin_tree() => OnCombine("CMB_RESIN_TREE", Dip);

    async Chain Dip()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_FEATHER");
        await PlayCharacterAnimation("Varaza", PickPing);
        _ = PlayCharacterCustomAnimation("Varaza", "DipsFeather");
        await Delay(1);
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        await Think("SCN_LOGS_FEATHER");
        InventoryAddItem("INV_FEATHER_RESIN");
        CutsceneEnd();
    }
}
