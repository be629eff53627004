/*
 * Gives the floating text its configured sentence once and starts its fade-in, without waiting for
 * either step.
 */
namespace Lantern.Graphs;

public sealed class ep7_streetRaining_trigger_enter : Graph
{
    public required SceneObject FT_STREETRAINING;

    [Names(Named.Floating)]
    public string FT_SENTENCE = "";

    public ep7_streetRaining_trigger_enter() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        _ = ShowFloatingText(FT_STREETRAINING, FT_SENTENCE);
        _ = SetAnimatorState("FT_STREETRAINING", "FadeIn");
    }
}
