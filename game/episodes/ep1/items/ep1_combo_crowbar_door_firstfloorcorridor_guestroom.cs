namespace Lantern.Graphs;

/// <summary>The planks come off, and so does the look at them.</summary>
public sealed class ep1_combo_crowbar_door_firstfloorcorridor_guestroom : Graph
{
    public ep1_combo_crowbar_door_firstfloorcorridor_guestroom() => OnCombine("CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM", TearPlanksOff);

    async Chain TearPlanksOff()
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("VarazaLamp", "PriesPlanksOff");
        // until the last plank
        await Delay(2.85f);
        await PlaySoundToEnd("FX_WOOD_SNAP");
        InventoryRemoveItem("INV_CROWBAR");
        DisableObjects("INT_PLANKS", "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM");
        DoorOpen("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        EnableObjects("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM", "gfx_planks_fallen");
        await PlayCharacterAnimation("", Idle);
        await Delay(0.3f);
        CutsceneEnd();
    }
}
