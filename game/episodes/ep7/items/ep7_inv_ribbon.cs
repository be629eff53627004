/*
 * Ties the ribbon round the pipe, shows it close up through ShowNear, and sets RIBBON_USED,
 * without which ep7_inv_oil leaks out instead of staying in.
 */
namespace Lantern.Graphs;

/// <summary>Stops the machinery's leak.</summary>
public sealed class ep7_inv_ribbon : NearViewGraph
{
    public ep7_inv_ribbon() => OnCombine("CMB_MACHINERY", Tie);

    async Chain Tie()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        InventoryRemoveItem("INV_RIBBON");
        EnableObject("GFX_PIPE_KNOT");
        await ShowNear("GFX_HOLE_RIBBON", "RIBBON_STOP_LEAK");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        FlagBoolSet("RIBBON_USED", true);
        CutsceneEnd();
    }
}
