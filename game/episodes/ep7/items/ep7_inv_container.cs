/*
 * Turns INV_CONTAINER into INV_OIL at the barrel that the brace has drilled, shows the full bottle
 * close up on the way, and puts the barrel's used targets away.
 */
namespace Lantern.Graphs;

/// <summary>The bottle is filled at the drilled barrel.</summary>
public sealed class ep7_inv_container : Graph
{
    public required SceneObject BottleOil;

    public ep7_inv_container() => OnCombine("CMB_BARREL2", Fill);

    async Chain Fill()
    {
        // Checked before CutsceneStart, so that leaving here has nothing to undo.
        if (!FlagBoolCheck("BRACE_ON_BARREL"))
            return;
        CutsceneStart();
        InventoryRemoveItem("INV_CONTAINER");
        PlaySound("SFX_BOTTLE_FILL");
        await PlayCharacterCustomAnimation("", "FillsBottle");
        await Delay(1);
        _ = FullImageShow(BottleOil);
        await Delay(1.5f);
        await Think("CONTAINER_ON_BARREL");
        await Delay(1.5f);
        _ = FullImageHide();
        InventoryAddItem("INV_OIL");
        DisableObjects("INT_BARREL2", "CMB_BARREL2");
        EnableObject("INT_BARREL3");
        _ = PlayCharacterAnimation("", Idle, backToIdle: true);
        CutsceneEnd();
    }
}
