namespace Lantern.Graphs;

/// <summary>The statue gets her tear back.</summary>
public sealed class ep2_combo_teardrop_holymary : Graph
{
    public ep2_combo_teardrop_holymary() => OnCombine("CMB_HOLYMARY", PutBack);

    async Chain PutBack()
    {
        CutsceneStart();
        EnableObjects("gfx_teardrop", "INT_HOLYMARY2");
        DisableObject("INT_HOLYMARY");
        InventoryRemoveItem("INV_TEARDROP");
        FlagBoolSet("TEAR_IN_HOLYMARY", true);
        await Think("COMBINE_TEARDROP_HOLYMARY");
        CutsceneEnd();
    }
}
