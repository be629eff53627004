namespace Lantern.Graphs;

/// <summary>The wedge from the mirror room's window lifts the loose tile.</summary>
public sealed class ep5_inv_wedgewood : Graph
{
    public ep5_inv_wedgewood()
    {
        OnCombine("CMB_TILE", Lift);
        OnCombine("CMB_GALLERY_DOOR_BRICKS", () => ThinkInCutscene("WRONG_WEDGEWOOD_CMB_GALLERY_DOOR_BRICKS"));
        OnCombine("CMB_MIRROR_WINDOW", () => ThinkInCutscene("WRONG_WEDGEWOOD_CMB_MIRROR_WINDOW"));
        OnCombine("CMB_DOOR_BACKYARD_GALLERY", () => ThinkInCutscene("WRONG_WEDGEWOOD_CMB_DOOR_BACKYARD_GALLERY"));
    }

    async Chain Lift()
    {
        CutsceneStart();
        DisableObject("TRG_TILE");
        await PlayCharacterAnimation("", Crouch, Orientation.NormalRight);
        InventoryRemoveItem("INV_WEDGEWOOD");
        _ = SetState("SCN_TILE", "tile_lifted");
        await PlaySoundToEnd("SFX_TILE_LIFTED");
        await PlayCharacterAnimation("", RiseUp, Orientation.NormalRight, backToIdle: true);
        DisableObjects("INT_TILE", "CMB_TILE");
        EnableObject("INT_TILE2");
        CutsceneEnd();
    }
}
