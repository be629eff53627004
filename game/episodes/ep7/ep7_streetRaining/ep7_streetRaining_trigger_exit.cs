namespace Lantern.Graphs;

public sealed class ep7_streetRaining_trigger_exit : Graph
{
    public ep7_streetRaining_trigger_exit() => OnTrigger(enter: Hush);

    async Chain Hush(SceneObject who)
    {
        DisableObject(Self);
        _ = SetAnimatorState("FT_STREETRAINING", "FadeOut");
    }
}
