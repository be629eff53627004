namespace Lantern.Graphs;

/// <summary>With the gloves he takes the doorknob out of the ashes.</summary>
public sealed class ep3_combo_gloves_fireplace : Graph
{
    public ep3_combo_gloves_fireplace() => OnCombine("CMB_FIREPLACE", Rake);

    async Chain Rake()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("Varaza", Crouch, Orientation.UpRight);
        await Delay(1);
        PlaySound("FX_OLD_LADY_DOORKNOB");
        await PlayCharacterCustomAnimation("Varaza", "RakesAshes");
        DisableObject("gfx_KnobInAshes");
        InventoryRemoveItem("INV_GLOVES");
        InventoryAddItem("INV_DOORKNOB");
        _ = PlayCharacterAnimation("Varaza", RiseUp, Orientation.UpRight, backToIdle: true);
        await Think("SCN_CHIMNEY_DONE");
        DisableObject("INT_FIREPLACE");
        EnableObject("INT_FIREPLACE_RAKED");
        CutsceneEnd();
    }
}
