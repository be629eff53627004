namespace Lantern.Graphs;

/// <summary>It lights the hole, if it gets there while it burns.</summary>
public sealed class ep5_inv_pieceOfBlanket : Graph
{
    public ep5_inv_pieceOfBlanket()
    {
        OnCombine("CMB_RATHOLE", LightHole);
        OnCustomEvent("BLANKET_EXTINGUISHED", GoOut);
    }

    async Chain LightHole()
    {
        CutsceneStart();
        if (!BlanketIsBurning())
            await PlayCharacterCustomAnimation("", "HoldsRag");
        // it may have caught meanwhile
        if (BlanketIsBurning())
        {
            await Nested<ep5_escapeTheRoom_cts_rathole>().In();
            CutsceneEnd();
            return;
        }
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        InvWrongCombination();
    }

    async Chain GoOut()
    {
        LogicClearPendants();
        if (FlagBoolCheck("BLANKET_EXTINGUISHED_COMMENTED") || !InventoryHasObject("INV_PIECEOFBLANKET"))
            return;
        CutsceneStart();
        await Think("BLANKET_EXTINGUISHED");
        FlagBoolSet("BLANKET_EXTINGUISHED_COMMENTED", true);
        CutsceneEnd();
    }
}
