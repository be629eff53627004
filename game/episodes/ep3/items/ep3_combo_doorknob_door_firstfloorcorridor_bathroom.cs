namespace Lantern.Graphs;

/// <summary>The knob goes back on the bathroom door.</summary>
public sealed class ep3_combo_doorknob_door_firstfloorcorridor_bathroom : Graph
{
    public ep3_combo_doorknob_door_firstfloorcorridor_bathroom() => OnCombine("CMB_DOOR_FIRSTFLOORCORRIDOR_BATHROOM", Fit);

    async Chain Fit()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("VarazaLamp", "PickPing");
        await PlaySoundToEnd("FX_DOORKNOB");
        InventoryRemoveItem("INV_DOORKNOB");
        DisableObject("bathroom-door-without-doorknob");
        await Delay(0.5f);
        DoorOpen("DOOR_FIRSTFLOORCORRIDOR_BATHROOM");
        PlaySound("FX_DOOR_OPEN");
        await Delay(0.5f);
        await PlayCharacterCustomAnimation("VarazaLamp", "PickPong");
        CutsceneEnd();
    }
}
