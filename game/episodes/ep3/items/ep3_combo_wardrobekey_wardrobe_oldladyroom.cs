namespace Lantern.Graphs;

/// <summary>The small key opens the old lady's wardrobe.</summary>
public sealed class ep3_combo_wardrobekey_wardrobe_oldladyroom : Graph
{
    public ep3_combo_wardrobekey_wardrobe_oldladyroom() => OnCombine("CMB_WARDROBE", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        PlaySound("FX_DOOR_OPEN");
        await PlayCharacterAnimation("Varaza", PickPing, Orientation.UpLeft, backToIdle: true);
        _ = SetAnimatorState("GFX_WARDROBE_LEAVES", "Open");
        await PlayCharacterAnimation("Varaza", PickPing, Orientation.UpLeft, backToIdle: true);
        InventoryRemoveItem("INV_WARDROBEKEY");
        EnableObjects("gfx_Wardrobe_Open", "gfx_Wardrobe_Empty", "INT_WARDROBE_DRESS");
        DisableObjects("INT_WARDROBE", "CMB_WARDROBE");
        CutsceneEnd();
    }
}
