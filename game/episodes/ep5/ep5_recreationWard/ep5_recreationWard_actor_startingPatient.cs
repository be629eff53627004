namespace Lantern.Graphs;

public sealed class ep5_recreationWard_actor_startingPatient : UpsetsVezir
{
    public ep5_recreationWard_actor_startingPatient()
    {
        OnActor(Talk);
        OnCustomEvent("DIALOG_VEZIR_THINK1", Observe);
        OnCustomEvent("DIALOG_VEZIR_EVENT2", Upset);
    }

    /// <summary>The first talk leaves its cutscene to the keeper.</summary>
    async Chain Talk()
    {
        CutsceneStart();
        if (FlagBoolCheck("STARING_PATIENT_SEQUENCE"))
        {
            await PlayDialog("ep5_staring_patient3");
            await Think("INSPECT_AFTER_LAST_VEZIR_DIALOG");
            CutsceneEnd();
        }
        else
            await PlayDialog("ep5_staring_patient2");
        DialogActorDone();
    }

    async Chain Observe()
    {
        await Think("STARINGPATIENT_PRE_INSPECT");
        ShowInventory(false);
        DialogResume();
    }

    async Chain Upset()
    {
        _ = SetState("SCN_STARINGPATIENT", "Upset");
        DialogResume();
        CutsceneStart();
        await Delay(1.7f);
        await CalmHim();
        await Think("STARINGPATIENT_RIREVEZER");
        FlagBoolSet("STARING_PATIENT_SEQUENCE", true);
        CutsceneEnd();
    }
}
