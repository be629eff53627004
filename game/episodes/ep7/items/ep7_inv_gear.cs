/*
 * Fits the wheel into the machinery and leaves the rest to whatever answers ACTIVATE_MACHINERY, or
 * gives a thought when the wheel is tried on the dynamo.
 */
namespace Lantern.Graphs;

/// <summary>The machinery's missing wheel.</summary>
public sealed class ep7_inv_gear : Graph
{
    public ep7_inv_gear()
    {
        OnCombine("CMB_MACHINERY", Fit);
        // MillSpinFull is the state that ep7_inv_screw gives the mill wheel once the dynamo is
        // fast.
        OnCombine("CMB_DECO_DINAMO", () => ThinkInCutscene(GetState("GFX_MILLEXT_WHEEL") == "MillSpinFull" ? "WCB_COG_DINAMO2" : "WCB_COG_DINAMO"));
    }

    async Chain Fit()
    {
        CutsceneStart();
        FlagBoolSet("GEAR_INSTALLED", true);
        await PlayCharacterAnimation("", Crouch);
        InventoryRemoveItem("INV_GEAR");
        EnableObject("GFX_SPARE_WHEEL");
        PlaySound("SFX_COG_IN");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp);
        // the line that answers this gives control back
        SendCustomEvent("ACTIVATE_MACHINERY", toAll: true);
    }
}
