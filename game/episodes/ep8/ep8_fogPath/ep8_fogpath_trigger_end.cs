/*
 * Ends the walk in fog. The figure's way and the two fog banks are started without waiting; half a
 * second later the full veil comes over all, and the hub loads only when it is done.
 */
namespace Lantern.Graphs;

/// <summary>He walks on, and the fog closes over him.</summary>
public sealed class ep8_fogpath_trigger_end : Graph
{
    public required SceneObject EndWP;

    public ep8_fogpath_trigger_end() => OnTriggerOnce(Swallow);

    async Chain Swallow()
    {
        _ = SetAnimatorState("FT_FOGPATH", "FadeOut");
        CutsceneStart();
        _ = MoveCharacter("", EndWP);
        _ = ChangeSpriteRendererColor("GFX_FOGPATH_FOG-FINAL1", Color.White, 2);
        _ = ChangeSpriteRendererColor("GFX_FOGPATH_FOG-FINAL2", Color.White, 2);
        await Delay(.5f);
        await ChangeSpriteRendererColor("GFX_FOGPATH_FOG-FULL", Color.White, 2);
        LoadRoom("ep8_hub1", fadeOut: true);
    }
}
