namespace Lantern.Graphs;

public sealed class ep6_combo_rustybronzebell_cmb_drunk : Graph
{
    public ep6_combo_rustybronzebell_cmb_drunk() =>
        OnCombine("CMB_DRUNK", () =>
            FlagBoolCheck("DLG_DRUNK_ONCE") ? Give() : TalkFirst("INV_GIVE_RUSTYBRONZEBELL_BEFORE_TALK", "ACT_DRUNK", "DLG_DRUNK_ONCE", Give)
        );

    async Chain Give()
    {
        CutsceneStart();
        CharacterLookAtDirection("", Right);
        _ = PlayCharacterCustomAnimation("", "GivesBell");
        InventoryRemoveItem("INV_RUSTYBRONZEBELL");
        FlagBoolSet("BELL_GIVEN", true);
        await Delay(.5f);
        SendCustomEvent("DRUNK_STOP_FLOATING_TEXT", toAll: true);
        await SetAnimatorState("GFX_DRUNK", "RingsBell");
        await PlayDialog("ep6_drunk");
        CutsceneEnd();
    }
}
