namespace Lantern.Graphs;

/// <summary>He digs up the box, and sees who buried it.</summary>
public sealed class ep4_combo_kitchentool_tomb_backyard : FlashbackGraph
{
    public ep4_combo_kitchentool_tomb_backyard() => OnCombine("CMB_TOMB", Dig);

    async Chain Dig()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_KITCHENTOOL");
        await PlayCharacterAnimation("Varaza", Crouch);
        PlaySound("FX_TOMB_DIG");
        _ = PlayCharacterCustomAnimation("Varaza", "Scrabling");
        await Delay(2);
        await FlashInto("flashback-2");
        _ = PlayCharacterAnimation("Varaza", Crouch);
        await DwellOn("flashback-2");
        EnableObject("tomb_unearthed");
        await FadeIn(Flash);
        await Delay(1);
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        DisableObjects("INV_TOMB_1", "CMB_TOMB");
        EnableObject("INV_TOMB_2");
        FadeColor(Color.Black);
        CutsceneEnd();
    }
}
