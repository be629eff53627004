namespace Lantern.Graphs;

/// <summary>He lights the lamp at the fortune teller's fire.</summary>
public sealed class ep3_combo_oillamp_oil_fireplace_fortunetellerstreet : Graph
{
    public ep3_combo_oillamp_oil_fireplace_fortunetellerstreet() => OnCombine("CMB_FIREPLACE_FT", Light);

    async Chain Light()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        InventoryRemoveItem("INV_OILLAMP_OIL");
        var lit = PlayCharacterCustomAnimation("Varaza", "LightsLampAtFire");
        await Delay(1.2f);
        await PlaySoundToEnd("FX_LAMP_ON");
        await lit;
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        InventoryAddItem("INV_OILLAMP_LIGHTED");
        CutsceneEnd();
    }
}
