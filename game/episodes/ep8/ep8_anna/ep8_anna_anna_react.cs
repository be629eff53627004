namespace Lantern.Graphs;

/// <summary>He touches her shoulder, and there is only a shadow in the dress.</summary>
public sealed class ep8_anna_anna_react : AnnaMemoryGraph
{
    public required SceneObject Animator;
    public string take_off_state_name = "";
    public float delay_before_fade = .5f;

    public ep8_anna_anna_react() => OnReact(Touch);

    async Chain Touch()
    {
        CutsceneStart();
        AnimatorPlay(Animator, take_off_state_name);
        PlaySound("SFX_ANNA_SCARE");
        StopSound("SFX_ANNA_CRY", 1);
        StopSound("SFX_ANNA_CRY_MEDIUM", 1);
        await Delay(1.28f);
        DisableAllChildren("ANNA_FP");
        EnableAllChildren("SHADOW_FP");
        await Delay(delay_before_fade);
        StopSound("SFX_DEVIL_BREATH", 1);
        await Remember(fade: .2f);
    }
}
