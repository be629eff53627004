namespace Lantern.Graphs;

/// <summary>Buys the newspaper. It answers the boy's talks whether it is carried or not.</summary>
public sealed class ep5_inv_cleanCoin : Graph
{
    public ep5_inv_cleanCoin()
    {
        OnCombine("CMB_NEWSPAPERKID", Offer);
        OnCombine("CMB_TABLE", () => ThinkInCutscene("WRONG_COIN_CMB_TABLE"));
        OnCombine("CMB_MIRROR", () => ThinkInCutscene("WRONG_COIN_CMB_MIRROR"));
        OnCombine("CMB_COIN", () => ThinkInCutscene("WRONG_COIN_CMB_COIN"));
        OnCombine("CMB_CARETAKER", () => ThinkInCutscene("WRONG_COIN_CMB_CARETAKER"));
        OnCombine("CMB_SOLDIER", () => ThinkInCutscene("WRONG_COIN_CMB_SOLDIER"));
        OnCombine("CMB_HALLGUARD", () => ThinkInCutscene("WRONG_COIN_CMB_HALLGUARD"));
        OnCombine("CMB_DRAWINGPATIENT", () => ThinkInCutscene("WRONG_COIN_CMB_DRAWINGPATIENT"));
        OnCustomEvent("PUT_NEWSPAPER_ON_INVENTORY", Buy);
        OnCustomEvent("GIVE_COIN", GiveCoin);
        OnCustomEvent("TAKE_NEWSPAPER_DIRECTLY", TakePaper);
    }

    async Chain Offer()
    {
        CutsceneStart();
        SendCustomEvent("STOP_FLOATING_TEXT_NEWSPAPER_KID", toAll: true);
        _ = SetState("ACT_NEWSPAPERKID", "Talk");
        await PlayDialog("ep5_newspaperKid_just_give_coin");
        _ = SetState("ACT_NEWSPAPERKID", "Extra");
        CutsceneEnd();
        SendCustomEvent("NEWSPAPERKID_FLOATING_TEXT_EVENT", toAll: true);
    }

    async Chain Buy()
    {
        await Pay();
        InventoryAddItem("INV_NEWSPAPER");
        DialogResume();
    }

    async Chain GiveCoin()
    {
        await Pay();
        DialogResume();
    }

    async Chain TakePaper()
    {
        InventoryAddItem("INV_NEWSPAPER");
        _ = SetState("ACT_NEWSPAPERKID", "Extra");
        DialogResume();
    }

    async Chain Pay()
    {
        await PlayCharacterAnimation("", PickPing);
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        InventoryRemoveItem("INV_CLEANCOIN");
    }
}
