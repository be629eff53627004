namespace Lantern.Graphs;

public sealed class ep5_backyard_act_drawingpatient : Graph
{
    public ep5_backyard_act_drawingpatient()
    {
        OnActor(Talk);
        OnCustomEvent("DRAWING_PATIENT_GIVE_KEY", GiveKey);
    }

    async Chain Talk()
    {
        CutsceneStart();
        await SetState("SCN_DRAWINGPATIENT", "patient_talking");
        FlagBoolSet("DRAWINGS_FOUND", InventoryHasObject("INV_PICTURES"));
        await PlayDialog("ep5_talking_patient");
        _ = SetState("SCN_DRAWINGPATIENT", "patient_drawing");
        if (FlagStringCheck("DRAWING_PATIENT_PICTURES", ""))
            FlagStringSet("DRAWING_PATIENT_PICTURES", "TALKED_BUT_NO_DRAWING");
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain GiveKey()
    {
        await SetState("SCN_DRAWINGPATIENT", "patient_giving_key");
        await PlayCharacterAnimation("", OpenTheDoorPing);
        InventoryAddItem("INV_LOCKERKEY");
        _ = PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        _ = SetState("SCN_DRAWINGPATIENT", "patient_talking");
        DialogResume();
    }
}
