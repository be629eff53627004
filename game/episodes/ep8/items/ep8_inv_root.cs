namespace Lantern.Graphs;

/// <summary>He lays it in the hole; it still has to be covered.</summary>
public sealed class ep8_inv_root : Graph
{
    public ep8_inv_root() => OnCombine("CMB_HOLE", LayDown);

    async Chain LayDown()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(1);
        InventoryRemoveItem("INV_ROOT");
        EnableObject("GFX_LAID_ROOT");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        EnableObject("INT_HOLE2");
        DisableObject("GFX_LAID_ROOT");
        DisableObjects("INT_HOLE", "CMB_HOLE");
        await Think("ROOT_IN_HOLE");
        CutsceneEnd();
    }
}
