/*
 * Opens one eye after its sound, if it has one, and a delay. The flag for following is set after
 * the awaited FadeIn, so that the gaze states do not replace the opening.
 */
namespace Lantern.Graphs;

/// <summary>An eye opens, and from then on follows him.</summary>
public sealed class ep7_veil_eye_fadein : VeilAreaGraph
{
    public required SceneObject Eye;
    public float DelayAfterTrigger;

    [Names(Named.Sound)]
    public string PlaySFX = "";

    protected override async Chain Pass()
    {
        if (PlaySFX != "")
            PlaySound(PlaySFX);
        await Delay(DelayAfterTrigger);
        await SetAnimatorState(Eye, "FadeIn");
        FlagBoolSet(Eye.Name + "-eyeseek", true);
    }
}
