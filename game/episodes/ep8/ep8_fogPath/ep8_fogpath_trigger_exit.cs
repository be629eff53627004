namespace Lantern.Graphs;

public sealed class ep8_fogpath_trigger_exit : Graph
{
    public ep8_fogpath_trigger_exit() => OnTrigger(Hide);

    async Chain Hide(SceneObject other)
    {
        DisableObject(Self);
        _ = SetAnimatorState("FT_FOGPATH", "FadeOut");
    }
}
