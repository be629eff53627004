namespace Lantern.Graphs;

/// <summary>He clears the leaves out of the drainpipe, and finds a sharp edge under them.</summary>
public sealed class ep2_window_react_pipe_leaves : Graph
{
    public required SceneObject PipeLeaves;

    public ep2_window_react_pipe_leaves() => OnReact(Clear);

    async Chain Clear()
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("Varaza", "WindowFakePlayerCrouch");
        await Delay(.25f);
        _ = SetAnimatorState("GFX_LEAVES_FLY", "Fly");
        await PlaySoundToEnd("FX_ROOM_WINDOW_LEAVES");
        DisableObject(PipeLeaves);
        DisableObjects("INT_PIPE_LEAVES", "CMB_PIPE_LEAVES");
        EnableObjects("INT_SHARPPIPE", "CMB_SHARPPIPE");
        _ = PlayCharacterCustomAnimation("Varaza", "WindowFakePlayerRiseUp");
        await Delay(.5f);
        CutsceneEnd();
        ReactDone();
    }
}
