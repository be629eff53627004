namespace Lantern.Graphs;

/// <summary>The pin lifts the catch of the window, whether he has looked at it or not.</summary>
public sealed class ep1_combo_hairpin_bedroom_window : Graph
{
    public ep1_combo_hairpin_bedroom_window() => OnCombine("CMB_DOOR_BEDROOM_OFFICE", LiftCatch);

    async Chain LiftCatch()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing, Orientation.NormalRight);
        PlaySound("FX_BEDROOM_WINDOW_UNLOCK");
        InventoryRemoveItem("INV_HAIRPIN");
        DoorOpen("DOOR_BEDROOM_OFFICE");
        EnableObject("DOOR_BEDROOM_OFFICE");
        DisableObjects("INT_WINDOW", "CMB_DOOR_BEDROOM_OFFICE");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.NormalRight, backToIdle: true);
        CutsceneEnd();
    }
}
