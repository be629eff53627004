/*
 * Turns the empty bottle into a full one inside one cutscene: the empty one leaves the inventory
 * at the start, and the dirty one is added after he has risen, so the awaited steps fall between
 * the two.
 */
namespace Lantern.Graphs;

/// <summary>He fills the bottle at the butcher's gutter.</summary>
public sealed class ep3_combo_Whiskeybottle_Empty_Dirty_Water : Graph
{
    public ep3_combo_Whiskeybottle_Empty_Dirty_Water() => OnCombine("CMB_DIRTY_WATER", Fill);

    async Chain Fill()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_WHISKEYBOTTLE_EMPTY");
        await PlayCharacterAnimation("Varaza", Crouch);
        PlaySound("FX_TAKE_WATER");
        await PlayCharacterCustomAnimation("Varaza", "FillsBottle");
        await Think("BOTTLE_FILLED_IN");
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        InventoryAddItem("INV_WHISKEYBOTTLE_DIRTY");
        CutsceneEnd();
    }
}
