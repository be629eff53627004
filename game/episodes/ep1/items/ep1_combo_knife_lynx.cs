namespace Lantern.Graphs;

/// <summary>He cuts the thread; she has kept the key very well.</summary>
public sealed class ep1_combo_knife_lynx : Graph
{
    public ep1_combo_knife_lynx() => OnCombine("CMB_LYNX", OpenMouth);

    async Chain OpenMouth()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        _ = PlayCharacterCustomAnimation("Varaza", "CutsThread");
        await PlaySoundToEnd("FX_LYNX_MOUTH_CUT");
        InventoryRemoveItem("INV_KNIFE");
        EnableObjects("gfx_lynx_open", "gfx_lynx_key");
        DisableObject("CMB_LYNX");
        await PlayCharacterAnimation("Varaza", PickPong);
        await Think("DISSECTED_LYNX_SAY_2");
        _ = PlayCharacterAnimation("Varaza", PickPing);
        await Delay(0.33f);
        DisableObject("gfx_lynx_key");
        InventoryAddItem("INV_GOLDEN_KEY");
        await PlayCharacterAnimation("Varaza", PickPong);
        FlagBoolSet("LYNX_OPEN", true);
        CutsceneEnd();
    }
}
