namespace Lantern.Graphs;

public sealed class ep5_inv_pictures : Ep5PictureItemGraph
{
    [Names(Named.Thought)]
    public string GIVE_ITEM_BEFORE_RIGHT_TIME = "";

    public required SceneObject Uppermost;

    public ep5_inv_pictures()
    {
        OnInvInspect(Inspect);
        OnCombine("CMB_DRAWINGPATIENT", Offer);
    }

    async Chain Inspect()
    {
        CutsceneStart();
        await ThinkOver(Uppermost, "PICTURES_DESC");
        CutsceneEnd();
        InvInspectDone();
    }

    Chain Offer() => FlagBoolGet("ep5_drawing_patient_enable_give_pictures") ? Give() : ThinkInCutscene(GIVE_ITEM_BEFORE_RIGHT_TIME);

    async Chain Give()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_PICTURES");
        _ = SetState("SCN_DRAWINGPATIENT", "patient_talking");
        await PlayCharacterCustomAnimation("", "GivesDrawings");
        FlagBoolSet("ep5_drawing_patient_given_pictures", true);
        await PlayDialog("ep5_talking_patient");
        _ = SetState("SCN_DRAWINGPATIENT", "patient_drawing");
        FlagBoolSet("ep5_drawing_patient_resolved", true);
        FlagStringSet("DRAWING_PATIENT_PICTURES", "DRAWING_GIVEN");
        CutsceneEnd();
    }
}
