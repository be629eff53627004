namespace Lantern.Graphs;

/// <summary>He opens the grave to which the compass has led him, and finds half a medal.</summary>
public abstract class Ep6BurialGraph : Graph
{
    public SceneObject? LookAt;
    public required SceneObject Half2;

    protected async Chain Unearth()
    {
        DisableObjects("INT_BURIAL", "TRG_TOMB");
        EnableObject("INT_BURIAL2");
        LookAtObject(LookAt ?? FindObject("LOOK_BURIAL"));
        _ = PlayCharacterAnimation("", Crouch);
        InventoryRemoveItem("INV_COMPASS");
        FlagBoolSet("BURIAL_OPENED", true);
        await Delay(.25f);
        ChangeAnimatorController("", "DIGGING");
        _ = PlayCharacterCustomAnimation("", "Digs");
        await SetAnimatorState("GFX_GRAVE", "Opens");
        await FadeOut(1);
        _ = SetAnimatorState("GFX_DAYLIGHT", "Falls in");
        await PlaySoundToEnd("SFX_OPENING_BURIAL");
        _ = SetAnimatorState("GFX_DAYLIGHT", "Off");
        await LookInside();
        await TakeHalf();
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
    }

    /// <summary>The time that he takes over what he sees, before or after his thought.</summary>
    protected virtual Chain Linger(float seconds) => Chain.Done;

    async Chain LookInside()
    {
        DisableObject("GFX_GRAVE");
        EnableObject("graveyard_detail");
        ShowInventory(false);
        await FadeIn(1);
        await Linger(1);
        await Think("BURIAL1_REACT");
        ShowInventory(false);
        await Linger(.8f);
        await FadeOut(1);
        DisableObject("graveyard_detail");
        ShowInventory(true);
        await FadeIn(1);
    }

    async Chain TakeHalf()
    {
        await Delay(.3f);
        InventoryAddItem("INV_HALF2");
        _ = FullImageShow(Half2);
        await Linger(2);
        await Think("HALF1_FULLIMAGE_TEXT");
        _ = FullImageHide();
        await Delay(.3f);
    }
}
