namespace Lantern.Graphs;

/// <summary>The man in the first bed, who talks until he has fallen asleep.</summary>
public sealed class ep2_patientsCorridor_actor_logic_patient_left : Graph
{
    public ep2_patientsCorridor_actor_logic_patient_left() => OnActor(Address);

    async Chain Address()
    {
        if (FlagBoolCheck("PATIENT_LEFT_SLEEPING"))
            await ThinkInCutscene("DECORATIVE_PATIENT_LEFT_DESC");
        else
            await Talk();
        DialogActorDone();
    }

    async Chain Talk()
    {
        await PlayDialog("ep2_patient_left_conversation");
        if (FlagBoolCheck("PATIENT_LEFT_SLEEPING"))
            _ = SetAnimatorState("gfx_sleeper", "FallsAsleep");
    }
}
