namespace Lantern.Graphs;

/// <summary>After the photograph, it opens the den's back room.</summary>
public sealed class ep5_inv_pendant : Graph
{
    public ep5_inv_pendant()
    {
        OnCombine("CMB_DEAF-MUTE", HandOver);
        OnCombine("CMB_SINISTERMAN", () => Nested<TriesForAnEye>().In("TriesPendant", "WRONG_PENDANT_CMB_SINISTERMAN"));
        OnCombine("CMB_DRAWINGPATIENT", () => ThinkInCutscene("WRONG_PENDANT_CMB_DRAWINGPATIENT"));
        OnCombine("CMB_HALLGUARD", () => ThinkInCutscene("WRONG_PENDANT_CMB_HALLGUARD"));
        OnCombine("CMB_TABLE", () => ThinkInCutscene("WRONG_PENDANT_CMB_TABLE"));
    }

    async Chain HandOver()
    {
        if (!FlagBoolCheck("PHOTO_GIVEN"))
        {
            await TalkFirst("GIVE_PENDANT_WITHOUT_PHOTO", "DLG_DEAFMUTE");
            return;
        }
        CutsceneStart();
        InventoryRemoveItem("INV_PENDANT");
        _ = PlayCharacterCustomAnimation("DeafMute", "Takes");
        await PlayCharacterCustomAnimation("", "GivesPendant");
        _ = PlayCharacterCustomAnimation("DeafMute", "PutsPendantOn");
        await Delay(4.6f);
        EnableObject("GFX_PENDANT_WORN");
        await Think("DEAFMUTE_WITH_PENDANT");
        SendCustomEvent("deafmute_opendoor", toAll: true);
    }
}
