namespace Lantern.Graphs;

/// <summary>Over the window it is a curtain, and the scene changes.</summary>
public sealed class ep5_inv_blanket : Graph
{
    public ep5_inv_blanket() => OnCombine("CMB_WINDOW", Cover);

    async Chain Cover()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_BLANKET");
        PlaySong("SILENCE_SONG", false);
        await PlayCharacterCustomAnimation("", "CoversWindow");
        _ = PlayCharacterAnimation("", PickPing, Orientation.UpRight);
        PlaySound("SFX_BLANKET_OVER");
        await Delay(.1f);
        await FadeOut(0);
        await Delay(3);
        CutsceneEnd();
        SetFadeDuration(0);
        LoadRoom("ep5_escapeTheRoomNightmare", false);
    }
}
