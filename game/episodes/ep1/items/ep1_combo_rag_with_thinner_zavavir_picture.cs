namespace Lantern.Graphs;

/// <summary>The paint comes off, and the portrait opens its mouth.</summary>
public sealed class ep1_combo_rag_with_thinner_zavavir_picture : Graph
{
    public ep1_combo_rag_with_thinner_zavavir_picture() => OnCombine("CMB_ZAVAVIR_PICTURE", Clean);

    async Chain Clean()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("Varaza", OpenTheDoorPing, Orientation.UpLeft);
        await Delay(0.3f);
        _ = PlayCharacterCustomAnimation("Varaza", "WipesPaintOff");
        await PlaySoundToEnd("FX_THINNER_USE");
        InventoryRemoveItem("INV_RAG_WITH_THINNER");
        _ = PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.UpLeft);
        await Delay(0.3f);
        EnableObject("gfx_zavavir_mouth_open");
        // the eye first, then the words
        await Delay(1.2f);
        await Think("ZAVAVIR_PORTRAIT_SAY");
        FlagBoolSet("LYNX_PICTURE_REVEALED", true);
        AchGrant(AchievementIds.ACHIEVEMENT_31);
        CutsceneEnd();
    }
}
