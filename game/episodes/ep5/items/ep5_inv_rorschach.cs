namespace Lantern.Graphs;

/// <summary>Four ink blots. The man with the beetles sees in them what lies behind the bed.</summary>
public sealed class ep5_inv_rorschach : Graph
{
    [Names(Named.Thought)]
    public string INV_RORSCHACH_BEFORE_RIGHT_TIME = "";
    public required SceneObject rorschard_tx_1;
    public required SceneObject rorschard_tx_2;
    public required SceneObject rorschard_tx_3;
    public required SceneObject rorschard_tx_4;

    public ep5_inv_rorschach()
    {
        OnInvInspect(LookThrough);
        OnCombine("CMB_INSECTS_PATIENT", Offer);
        OnCombine("CMB_DRAWINGPATIENT", () => ThinkInCutscene("WRONG_RORSCHACH_CMB_DRAWINGPATIENT"));
    }

    async Chain LookThrough()
    {
        CutsceneStart();
        await Think("INV_RORSCHACH_DESC");
        PlaySound("SFX_PAPER_PASSING");
        await LookAt(rorschard_tx_1, "INV_RORSCHACH_INSPECT_1");
        await LookAt(rorschard_tx_2, "INV_RORSCHACH_INSPECT_2");
        await LookAt(rorschard_tx_3, "INV_RORSCHACH_INSPECT_3");
        await LookAt(rorschard_tx_4, "INV_RORSCHACH_INSPECT_4");
        CutsceneEnd();
        InvInspectDone();
    }

    async Chain LookAt(SceneObject card, [Names(Named.Thought)] string remark)
    {
        await FullImageShow(card);
        await Think(remark);
        if (card != rorschard_tx_4)
            PlaySound("SFX_PAPER_PASSING");
        await FullImageHide();
    }

    Chain Offer() =>
        FlagBoolGet("ep5_insect_patient_second_time_conversation")
            ? Give()
            : TalkFirst(INV_RORSCHACH_BEFORE_RIGHT_TIME, "ACT_INSECTS_PATIENT", "ep5_insect_patient_second_time_conversation", Give);

    async Chain Give()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_RORSCHACH");
        await SetState("SCN_INSECTS_PATIENT", "patient_talking");
        await PlayDialog("ep5_insects_patient_combine");
        await SetState("SCN_INSECTS_PATIENT", "patient_idle");
        FlagBoolSet("HOLEROOM_KNOW_ABOUT_BED", true);
        CutsceneEnd();
    }
}
