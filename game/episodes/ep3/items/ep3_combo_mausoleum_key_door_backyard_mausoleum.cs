namespace Lantern.Graphs;

/// <summary>The iron key opens the mausoleum.</summary>
public sealed class ep3_combo_mausoleum_key_door_backyard_mausoleum : Graph
{
    public ep3_combo_mausoleum_key_door_backyard_mausoleum() => OnCombine("CMB_DOOR_BACKYARD_MAUSOLEUM", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await PlaySoundToEnd("FX_MAUSOLEUM_UNLOCKDOOR");
        InventoryRemoveItem("INV_MAUSOLEUMKEY");
        await PlayCharacterAnimation("", OpenTheDoorPong);
        PlaySound("FX_MAUSOLEUM_DOOR");
        _ = SetAnimatorState("GFX_TOMB_DOOR", "Opens");
        await Delay(1);
        DoorOpen("DOOR_BACKYARD_MAUSOLEUM");
        CutsceneEnd();
    }
}
