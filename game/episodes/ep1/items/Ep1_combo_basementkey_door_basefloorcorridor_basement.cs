namespace Lantern.Graphs;

/// <summary>The key opens the cellar, and stays in the lock.</summary>
public sealed class Ep1_combo_basementkey_door_basefloorcorridor_basement : Graph
{
    public Ep1_combo_basementkey_door_basefloorcorridor_basement() => OnCombine("CMB_DOOR_BASEFLOORCORRIDOR_BASEMENT", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await PlaySoundToEnd("FX_BEDROOM_WINDOW_UNLOCK");
        InventoryRemoveItem("INV_BASEMENT_KEY");
        DoorOpen("DOOR_BASEFLOORCORRIDOR_BASEMENT");
        PlaySound("FX_DOOR_OPENING");
        await PlayCharacterAnimation("", OpenTheDoorPong);
        CutsceneEnd();
    }
}
