/*
 * Plays the cut as one cutscene, and in the middle of it exchanges the named objects that
 * ep2_firstFloorCorridor laid out for the closed and the open corridor.
 */
namespace Lantern.Graphs;

/// <summary>He cuts the tapestry down, and the corridor has its fourth door again.</summary>
public sealed class ep2_combo_cutter_tapestry : Graph
{
    public ep2_combo_cutter_tapestry() => OnCombine("CMB_TAPESTRY", CutDown);

    async Chain CutDown()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("", "CutsTapestry");
        _ = SetAnimatorState("GFX_FALLING_CLOTH", "Falls");
        await DelayFrame();
        InventoryRemoveItem("INV_CUTTER");
        // Each thing switched off here has its successor switched on below; leaving one out would
        // mix the two states, such as an open doorway with the old carpet.
        DisableObjects("INT_TAPESTRY", "CMB_TAPESTRY");
        EnableObject("DOOR_FIRSTFLOORCORRIDOR_STUDENTSBEDROOM");
        DisableObject("secret-room-closed");
        EnableObject("secret-room-open");
        DisableObject("trigger_steps_carpet1");
        EnableObject("trigger_steps_carpet2");
        PlaySound("FX_ROOM_1STCORRIDOR_TAPESTRY");
        await Delay(.9f);
        _ = PlayCharacterAnimation("", Idle);
        await Delay(1.4f);
        CutsceneEnd();
    }
}
