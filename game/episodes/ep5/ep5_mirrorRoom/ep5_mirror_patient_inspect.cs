namespace Lantern.Graphs;

public sealed class ep5_mirror_patient_inspect : Graph
{
    public bool DoLookAt;

    [Names(Named.Thought)]
    public string FIRST_TIME_PATIENT = "";

    [Names(Named.Thought)]
    public string NOT_FIRST_TIME_PATIENT = "";

    public ep5_mirror_patient_inspect() => OnInspect(Watch);

    async Chain Watch()
    {
        StatBoolSet("MIRROR_INSPECT_" + FlagStringGet("MIRROR_PATIENT_STATE"), true);
        AchCheck(AchievementIds.ACHIEVEMENT_01);
        if (DoLookAt)
            LookAtObject(Self);
        await ThinkInCutscene(FlagBoolCheck("MIRROR_PATIENT_TEXT_REVISITED") ? NOT_FIRST_TIME_PATIENT : FIRST_TIME_PATIENT);
        InspectDone();
    }
}
