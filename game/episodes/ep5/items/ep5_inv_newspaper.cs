namespace Lantern.Graphs;

/// <summary>Can be read, and keeps the hall guard's eyes off the archive.</summary>
public sealed class ep5_inv_newspaper : Graph
{
    [Names(Named.Thought)]
    public string InspectInventorySentence = "";

    [Names(Named.Thought)]
    public string InspectInventoryNEWS1 = "";

    [Names(Named.Thought)]
    public string InspectInventoryNEWS2 = "";

    [Names(Named.Thought)]
    public string InspectInventoryNEWS3 = "";

    [Names(Named.Thought)]
    public string INV_NEWSPAPER_BEFORE_RIGHT_TIME = "";
    public SceneObject? Newspaper_Image;

    public ep5_inv_newspaper()
    {
        OnInvInspect(Read);
        OnCombine("CMB_HALLGUARD", Offer);
        OnCombine("CMB_NEWSPAPERKID", () => ThinkInCutscene("WRONG_NEWSPAPER_CMB_NEWSPAPERKID"));
        OnCombine("CMB_DRAWINGPATIENT", () => ThinkInCutscene("WRONG_NEWSPAPER_CMB_DRAWINGPATIENT"));
    }

    async Chain Read()
    {
        _ = FullImageShow(Newspaper_Image);
        await ThinkInCutscene(InspectInventorySentence, InspectInventoryNEWS1, InspectInventoryNEWS2, InspectInventoryNEWS3);
        _ = FullImageHide();
        InvInspectDone();
    }

    Chain Offer() =>
        FlagBoolGet("ep5_hallguard_after_first_conversation")
            ? Give()
            : TalkFirst(INV_NEWSPAPER_BEFORE_RIGHT_TIME, "ACT_HALLGUARD", "ep5_hallguard_after_first_conversation", Give);

    async Chain Give()
    {
        CutsceneStart();
        FlagBoolSet("ep5_hallguard_newspaper_not_given", true);
        await PlayCharacterCustomAnimation("", "GivesNewspaper");
        _ = SetAnimatorState("ACT_HALLGUARD", "TakesNewspaper");
        await PlayDialog("ep5_Hallguard");
        InventoryRemoveItem("INV_NEWSPAPER");
        _ = SetState("ACT_HALLGUARD", "Distracted");
        DisableObject("TRG_HALLGUARD");
        FlagBoolSet("NEWSPAPER_GIVEN", true);
        DisableObject("DOOR_HALL_ARCHIVE_FAKE");
        EnableObject("DOOR_HALL_ARCHIVE");
        CutsceneEnd();
    }
}
