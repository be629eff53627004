namespace Lantern.Graphs;

/// <summary>The deer makes the bulb red.</summary>
public sealed class ep4_combo_lightbulb_deer_forest : Graph
{
    public ep4_combo_lightbulb_deer_forest() => OnCombine("CMB_DEER", Dip);

    async Chain Dip()
    {
        CutsceneStart();
        await PlayCharacterAnimation("VarazaLamp", Crouch);
        _ = PlayCharacterCustomAnimation("VarazaLamp", "DipsBulb");
        await PlaySoundToEnd("FX_BLOOD_DEER");
        InventoryRemoveItem("INV_LIGHTBULB");
        InventoryAddItem("INV_LIGHTBULB_RED");
        await PlayCharacterAnimation("VarazaLamp", RiseUp, backToIdle: true);
        await Think("BULB_TINTED");
        CutsceneEnd();
    }
}
