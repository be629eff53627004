namespace Lantern.Graphs;

/// <summary>They light the piece of blanket; by themselves they don't last long enough.</summary>
public sealed class ep5_inv_matches : Graph
{
    /// <summary>A second match begins it anew.</summary>
    readonly StdDelay catching = new();

    public ep5_inv_matches()
    {
        OnCombine("INV_PIECEOFBLANKET", Light);
        OnCombine("CMB_RATHOLE", TryHole);
        OnCustomEvent("BLANKET_EXTINGUISHED", GoOut);
    }

    async Chain Light()
    {
        if (BlanketIsBurning())
        {
            InvWrongCombination();
            return;
        }
        PlaySound("SFX_BLANKET_ON");
        await Delay(catching, 2.3f);
        BurnBlanket();
    }

    // The news of it waits for the end of a cutscene, which may have used the piece up.
    async Chain GoOut()
    {
        if (InventoryHasObject("INV_PIECEOFBLANKET"))
            PlaySound("SFX_BLANKET_OFF");
    }

    async Chain TryHole()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        _ = PlayCharacterCustomAnimation("", "HoldsMatch");
        await PlaySoundToEnd("SFX_SINGLE_MATCH");
        await Think("COMB_RATHOLE_MATCHES");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
    }
}
