namespace Lantern.Graphs;

public sealed class ep5_mirror_patient_state0 : Graph
{
    public SceneObject? LookAt;

    public ep5_mirror_patient_state0() => OnInspect(Watch);

    async Chain Watch()
    {
        StatBoolSet("MIRROR_INSPECT_STATE0", true);
        CharacterLookAt("", LookAt);
        await ThinkInCutscene("INSPECT_MAD_STATE0");
        InspectDone();
    }
}
