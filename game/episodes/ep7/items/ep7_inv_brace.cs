/*
 * Uses up the brace to drill the barrel, then swaps the barrel's objects for a second set with
 * CMB_BARREL2, the target at which the bottle is filled.
 */
namespace Lantern.Graphs;

/// <summary>Drills the barrel on the shore.</summary>
public sealed class ep7_inv_brace : Graph
{
    public ep7_inv_brace() => OnCombine("CMB_BARREL", Drill);

    async Chain Drill()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_BRACE");
        _ = PlayCharacterCustomAnimation("", "DrillsBarrel");
        var said = Think("BRACE_ON_BARREL");
        PlaySound("SFX_BARREL_DRILL");
        await said;
        // ep7_inv_container does nothing at the barrel until this is set.
        FlagBoolSet("BRACE_ON_BARREL", true);
        EnableObjects("INT_BARREL2", "CMB_BARREL2");
        DisableObjects("CMB_BARREL", "INT_BARREL");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
    }
}
