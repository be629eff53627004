namespace Lantern.Graphs;

/// <summary>She falls over, and a rat runs out from under her shawl.</summary>
public sealed class ep5_chapel_cts_rat : Ep5ChapelRevealGraph
{
    public event GraphEventHandler? Out;

    public async Chain In(SceneObject CameraBounds, AudioClip? SFX_RAT, SceneObject SCN_PRAYER)
    {
        CutsceneStart();
        _ = SetState(SCN_PRAYER, "prayer_falling");
        PlaySound("SFX_PRAYER_FALL", SCN_PRAYER);
        await Delay(1);
        _ = SetState(SCN_PRAYER, "prayer_fallen");
        MakeVisible("SCN_RAT");
        PlaySound("SFX_CHAPEL_RAT", clip: SFX_RAT);
        await SetAnimatorState("SCN_RAT", "run");
        MakeInvisible("SCN_RAT");
        await RevealFarEnd(CameraBounds);
        CutsceneEnd();
        Raise(Out);
    }
}
