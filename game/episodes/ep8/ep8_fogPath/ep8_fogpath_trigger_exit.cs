/*
 * Fades the sentence out once, when its area is entered.
 */
namespace Lantern.Graphs;

public sealed class ep8_fogpath_trigger_exit : Graph
{
    public ep8_fogpath_trigger_exit() => OnTriggerOnce(Hide);

    async Chain Hide()
    {
        _ = SetAnimatorState("FT_FOGPATH", "FadeOut");
    }
}
