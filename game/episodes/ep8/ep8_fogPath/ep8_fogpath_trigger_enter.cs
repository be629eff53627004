/*
 * Puts the sentence into the text object, then starts its FadeIn, when the player first enters the
 * area.
 */
namespace Lantern.Graphs;

public sealed class ep8_fogpath_trigger_enter : Graph
{
    public required SceneObject FT_FOGPATH;

    [Names(Named.Floating, Needed = true)]
    public string FT_SENTENCE = "";

    public ep8_fogpath_trigger_enter() => OnTriggerOnce(Show);

    async Chain Show()
    {
        _ = ShowFloatingText(FT_FOGPATH, FT_SENTENCE);
        _ = SetAnimatorState("FT_FOGPATH", "FadeIn");
    }
}
