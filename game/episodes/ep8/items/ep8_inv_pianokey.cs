namespace Lantern.Graphs;

public sealed class ep8_inv_pianokey : Graph
{
    public ep8_inv_pianokey() => OnCombine("CMB_PIANO", Fit);

    async Chain Fit()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", OpenTheDoor, Orientation.UpRight);
        InventoryRemoveItem("INV_PIANOKEY");
        FlagBoolSet("PIANO_HAS_KEY", true);
        EnableObject("GFX_PIANOKEY_FITTED");
        if (FlagBoolCheck("PIANO_HAS_MUSICSHEET"))
            DisableObject("CMB_PIANO");
        await Delay(2);
        await Think("PIANO_KEY_FIT");
        CutsceneEnd();
    }
}
