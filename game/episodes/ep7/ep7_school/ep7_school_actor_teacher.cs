namespace Lantern.Graphs;

public sealed class ep7_school_actor_teacher : Graph
{
    public ep7_school_actor_teacher() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        await SetAnimatorState("GFX_TEACHER", "stand-up");
        await PlayDialog("ep7_teacher");
        await SetAnimatorState("GFX_TEACHER", "sit-down");
        _ = SetAnimatorState("GFX_TEACHER", "sit");
        CutsceneEnd();
        DialogActorDone();
    }
}
