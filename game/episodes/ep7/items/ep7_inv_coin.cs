namespace Lantern.Graphs;

/// <summary>In the carved mouth it opens the way to the chapel; he has to step up to it.</summary>
public sealed class ep7_inv_coin : Graph
{
    public ep7_inv_coin()
    {
        OnCombine("CMB_MOUTH", Pay);
        OnCombine("CMB_TOMB_SPOTLIGHT", async () => LoadRoom("ep7_wall", fadeOut: true));
    }

    async Chain Pay()
    {
        CutsceneStart();
        EnableObject("DOOR_TOMBENTRANCE_RUINEDCHAPEL");
        FlagBoolSet("RUINEDCHAPEL_DISCOVERED", true);
        _ = SetState("BACKGROUND_TOMBENTRANCE", "passage_discovered");
        InventoryRemoveItem("INV_COIN");
        EnableObject("GFX_COIN_IN_MOUTH");
        await PlaySoundToEnd("SFX_COIN_STONE");
        await SetAnimatorState("FACE", "Wakes");
        await FadeOut(0.5f);
        _ = SetAnimatorState("GFX_DAYLIGHT_BEHIND_ROCK", "Opens");
        await PlaySoundToEnd("SFX_HIDDEN_GATE");
        LoadRoom("ep7_tombEntrance", fadeOut: false);
    }
}
