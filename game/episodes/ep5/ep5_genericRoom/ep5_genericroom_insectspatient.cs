/*
 * Runs the patient's talk and the showing of blots within it. Talk awaits the dialogue, which
 * meanwhile sends show and hide events; each handler must end in DialogResume, or the dialogue
 * would stay where it is.
 */
namespace Lantern.Graphs;

/// <summary>His talks, in which the doctor holds up one blot after another.</summary>
public sealed class ep5_genericroom_insectspatient : Graph
{
    public required SceneObject rorschach_tx_1;
    public required SceneObject rorschach_tx_2;
    public required SceneObject rorschach_tx_3;
    public required SceneObject rorschach_tx_4;

    public ep5_genericroom_insectspatient()
    {
        OnActor(Talk);
        OnCustomEvent("show_rorschach_1", () => HoldUp(rorschach_tx_1));
        OnCustomEvent("show_rorschach_2", () => HoldUp(rorschach_tx_2));
        OnCustomEvent("show_rorschach_3", () => HoldUp(rorschach_tx_3));
        OnCustomEvent("show_rorschach_4", () => HoldUp(rorschach_tx_4));
        // Putting away needs no card, since whatever picture is up gets hidden, so the four events
        // share one handler.
        OnCustomEvent("hide_rorschach_1", PutAway);
        OnCustomEvent("hide_rorschach_2", PutAway);
        OnCustomEvent("hide_rorschach_3", PutAway);
        OnCustomEvent("hide_rorschach_4", PutAway);
    }

    async Chain Talk()
    {
        CutsceneStart();
        await SetState("SCN_INSECTS_PATIENT", "patient_talking");
        await PlayDialog("ep5_insects_patient");
        _ = SetState("SCN_INSECTS_PATIENT", "patient_idle");
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain HoldUp(SceneObject? card)
    {
        await PlayCharacterAnimation("", PickPing);
        // The picture is not awaited, so the dialogue goes on while it is still coming up.
        _ = FullImageShow(card);
        PlaySound("SFX_PAPER_PASSING");
        DialogResume();
    }

    /// <summary>
    /// The reverse of HoldUp: the picture starts to go first, then the hand comes down and the pose
    /// returns to idle.
    /// </summary>
    async Chain PutAway()
    {
        _ = FullImageHide();
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        DialogResume();
    }
}
