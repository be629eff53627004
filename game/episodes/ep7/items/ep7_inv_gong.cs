/*
 * Hangs the gong on the tree: he walks to UNDER_BOUGH, turns right and plays the hanging, and the
 * gong's own objects are then shown.
 */
namespace Lantern.Graphs;

/// <summary>Is hung on the tree before the keeper's window.</summary>
public sealed class ep7_inv_gong : Graph
{
    public ep7_inv_gong() => OnCombine("CMB_LIGHTHOUSETREE", Hang);

    async Chain Hang()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_GONG");
        await MoveCharacter("", FindObject("UNDER_BOUGH"));
        CharacterLookAtDirection("", Right);
        _ = PlayCharacterCustomAnimation("", "HangsGong");
        // Lets the hanging movement get under way before the gong appears on the tree.
        await Delay(1);
        EnableAllChildren("GONG");
        _ = SetAnimatorState("GFX_GONG", "sways");
        await Think("GONG_ON_TREE");
        CutsceneEnd();
    }
}
