namespace Lantern.Graphs;

/// <summary>The hatch opens, and the crows that were locked in knock him over.</summary>
public sealed class ep4_combo_basementkey_basement_door_backyard : Graph
{
    public ep4_combo_basementkey_basement_door_backyard() => OnCombine("CMB_BASEMENT_DOOR", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        InventoryRemoveItem("INV_BASEMENTKEY");
        PlaySound("FX_BASEMENT_HIT");
        PlaySound("FX_CROWS_OUT");
        EnableObject("crow-animation");
        _ = SetAnimatorState("GFX_RELEASED_CROWS", "FlyOut");
        DisableObjects("INT_BASEMENT_DOOR", "basement-door-closed", "CMB_BASEMENT_DOOR");
        EnableObject("DOOR_BACKYARD_BASEMENT");
        DoorOpen("DOOR_BACKYARD_BASEMENT");
        _ = PlayCharacterCustomAnimation("Varaza", "FakePlayer1");
        await Delay(1.5f);
        DisableObject("crow-animation");
        await PlayCharacterAnimation("Varaza", Idle, Orientation.NormalRight, backToIdle: true);
        CutsceneEnd();
    }
}
