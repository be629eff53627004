/*
 * Runs the talk with the old man and turns his head when the dialogue asks for it. Both events go
 * through Look, which plays the move and then resumes the dialogue.
 */
namespace Lantern.Graphs;

public sealed class ep6_bedroom_actor_mentor : Graph
{
    public ep6_bedroom_actor_mentor()
    {
        OnActor(Talk);
        OnCustomEvent("DLG_MENTOR_LOOK_RIGHT", () => Look("look-right"));
        OnCustomEvent("DLG_MENTOR_LOOK_LEFT", () => Look("idle"));
    }

    async Chain Talk()
    {
        CutsceneStart();
        // Read once before the dialogue, so that the floating text is restarted exactly when it
        // was stopped, even if the flag changes meanwhile.
        var hasCompany = !FlagBoolCheck("CLOSED_ROOM_VISITED");
        if (hasCompany)
            SendCustomEvent("RIZADAVU_MENTOR_STOP_FLOATING_TEXT", toAll: true);
        await PlayDialog("ep6_mentor_default");
        if (hasCompany)
            SendCustomEvent("RIZADAVU_MENTOR_FLOATING_TEXT_EVENT", toAll: true);
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain Look(string way)
    {
        CutsceneStart();
        await SetAnimatorState("GFX_MENTOR", way);
        await Delay(.1f);
        CutsceneEnd();
        DialogResume();
    }
}
