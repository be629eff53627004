namespace Lantern.Graphs;

/// <summary>The key opens the trunk, and stays in it.</summary>
public sealed class house_combo_key_trunk : Graph
{
    public house_combo_key_trunk() => OnCombine("CMB_TRUNK", Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        DisableObjects("GFX_TRUNK", "INT_TRUNK", "CMB_TRUNK");
        EnableObjects("GFX_TRUNK_OPEN", "INT_TRUNK_OPEN");
        InventoryRemoveItem("INV_KEY");
        InventoryAddItem("INV_BELL");
        FlagBoolSet("TRUNK_OPEN", true);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Think("TRUNK_OPENED");
        CutsceneEnd();
    }
}
