namespace Lantern.Graphs;

/// <summary>With his medal back, the soldier tells his tale.</summary>
public sealed class ep5_inv_medal : Graph
{
    [Names(Named.Thought)]
    public string INV_MEDAL_BEFORE_RIGHT_TIME = "INV_MEDAL_BEFORE_RIGHT_TIME";

    public ep5_inv_medal()
    {
        OnCombine("CMB_SOLDIER", Offer);
        OnCombine("CMB_TABLE", () => ThinkInCutscene("WRONG_MEDAL_CMB_TABLE"));
        OnCombine("CMB_DRAWINGPATIENT", () => ThinkInCutscene("WRONG_MEDAL_CMB_DRAWINGPATIENT"));
    }

    Chain Offer() =>
        FlagBoolGet("ep5_soldier_second_time_conversation")
            ? Give()
            : TalkFirst(INV_MEDAL_BEFORE_RIGHT_TIME, "ACT_SOLDIER", "ep5_soldier_second_time_conversation", Give);

    async Chain Give()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_MEDAL");
        await PlayCharacterCustomAnimation("", "GivesMedal");
        await SetAnimatorState("ACT_SOLDIER", "PinsMedalOn");
        EnableObject("GFX_SOLDIER_MEDAL");
        FlagBoolSet("ep5_soldier_given_medal", true);
        await PlayDialog("ep5_soldier");
        FlagBoolSet("ep5_soldier_after_tale", true);
        EnableObject("DOOR_MAP_DARKSTREET");
        PlaySong("SILENCE", loop: false);
        await Delay(1);
        CutsceneEnd();
        LoadRoom("ep5_soldierTale", fadeOut: true);
    }
}
