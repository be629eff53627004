namespace Lantern.Graphs;

/// <summary>Stays in the machinery only when its pipe has been tied.</summary>
public sealed class ep7_inv_oil : NearViewGraph
{
    public ep7_inv_oil() => OnCombine("CMB_MACHINERY", Pour);

    async Chain Pour()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        if (!FlagBoolCheck("RIBBON_USED"))
        {
            await ShowNear("GFX_HOLE_LIGHTROOM", "OIL_LEAK");
            await PlayCharacterAnimation("", RiseUp);
            CutsceneEnd();
            return;
        }
        FlagBoolSet("OIL_ON_MACHINE", true);
        InventoryRemoveItem("INV_OIL");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp);
        // the line that answers this gives control back
        SendCustomEvent("ACTIVATE_MACHINERY", toAll: true);
    }
}
