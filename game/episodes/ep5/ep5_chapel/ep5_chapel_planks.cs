namespace Lantern.Graphs;

/// <summary>Behind the planks is a door.</summary>
public sealed class ep5_chapel_planks : Graph
{
    public SceneObject? LookAt;
    public AudioClip? SFX_CHAPEL_PLANKS_FALL;

    public ep5_chapel_planks() => OnReact(PullDown);

    async Chain PullDown()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", PickPing);
        EnableObject("DOOR_CHAPEL_BRICKEDUPHOUSE");
        DisableObject("INT_CHAPEL_PLANKS");
        EnableObject("GFX_CHAPEL_BOARDS");
        _ = SetAnimatorState("GFX_CHAPEL_BOARDS", "Fall");
        await PlaySoundToEnd("SFX_CHAPEL_PLANKS_FALL", clip: SFX_CHAPEL_PLANKS_FALL);
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
