/*
 * Starts the fade-out of FT_STREETRAINING once, without waiting for its end.
 */
namespace Lantern.Graphs;

public sealed class ep7_streetRaining_trigger_exit : Graph
{
    public ep7_streetRaining_trigger_exit() => OnTriggerOnce(Hush);

    async Chain Hush()
    {
        _ = SetAnimatorState("FT_STREETRAINING", "FadeOut");
    }
}
