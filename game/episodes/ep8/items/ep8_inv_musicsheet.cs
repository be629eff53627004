namespace Lantern.Graphs;

public sealed class ep8_inv_musicsheet : Graph
{
    public ep8_inv_musicsheet() => OnCombine("CMB_PIANO", PutOnStand);

    async Chain PutOnStand()
    {
        EnableObject("GFX_MUSICSHEET_PIANO");
        InventoryRemoveItem("INV_MUSICSHEET");
        FlagBoolSet("PIANO_HAS_MUSICSHEET", true);
        if (FlagBoolCheck("PIANO_HAS_KEY"))
            DisableObject("CMB_PIANO");
    }
}
