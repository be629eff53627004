namespace Lantern.Graphs;

/// <summary>Rizadavu opens the envelope and hands back the letter, once his patient is quiet.</summary>
public sealed class ep6_combo_envelop_rizadavu : Graph
{
    public ep6_combo_envelop_rizadavu()
    {
        OnCombine("CMB_RIZADAVU_BEDROOM", Offer);
        OnCustomEvent("DLG_RIZADAVU_ENVELOP_TAKE", HandOver);
        OnCustomEvent("DLG_RIZADAVU_ENVELOP_GIVE", TakeBack);
    }

    async Chain Offer()
    {
        CutsceneStart();
        SendCustomEvent("RIZADAVU_MENTOR_STOP_FLOATING_TEXT", toAll: true);
        await (FlagBoolCheck("TIN_SOLDIER_GIVEN") ? Deliver() : Think("CTS_ENVELOPE_ZOROZAZO_NO_TIN"));
        SendCustomEvent("RIZADAVU_MENTOR_FLOATING_TEXT_EVENT", toAll: true);
        CutsceneEnd();
    }

    async Chain Deliver()
    {
        InventoryRemoveItem("INV_ENVELOP");
        FlagBoolSet("ENVELOPE_GIVEN", true);
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "stand_up");
        await PlayDialog("ep6_rizadavu_bedroom");
        InventoryAddItem("INV_LETTER");
        EnableObjects("GFX_COLDTEAPOT", "INT_COLDTEAPOT");
        FlagStringSet("UNLOCKED_CLUE", "1");
    }

    async Chain HandOver()
    {
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.NormalLeft);
        await Delay(.5f);
        if (!IsAnimatorInState("GFX_RIZADAVU_BEDROOM", "stand_up"))
            await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "stand_up");
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "envelop_take");
        await PlayCharacterAnimation("", OpenTheDoorPong, Orientation.NormalLeft);
        DialogResume();
    }

    async Chain TakeBack()
    {
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "envelop_give");
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.NormalLeft);
        await Delay(.5f);
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "sit_down");
        await PlayCharacterAnimation("", OpenTheDoorPong);
        DialogResume();
    }
}
