namespace Lantern.Graphs;

/// <summary>They wake the captain.</summary>
public sealed class ep5_inv_salts : Graph
{
    public ep5_inv_salts() => OnCombine("CMB_CAPTAIN", Wake);

    async Chain Wake()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        _ = PlayCharacterCustomAnimation("", "HoldsSalts");
        InventoryRemoveItem("INV_SALTS");
        PlaySound("SFX_CAPTAIN_SALTS");
        await Delay(2);
        PlaySound("SFX_CAPTAIN_WAKE");
        await SetState("SCN_CAPTAIN", "wakingup");
        await Delay(2);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await SetState("SCN_CAPTAIN", "idle");
        await Delay(1);
        EnableObject("DLG_CAPTAIN");
        DisableObject("INT_CAPTAIN");
        CutsceneEnd();
    }
}
