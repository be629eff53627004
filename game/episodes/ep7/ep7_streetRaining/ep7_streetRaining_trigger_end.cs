/*
 * Plays the street's closing cutscene once: the walk to EndWP is started and not awaited, so the
 * fades, the last line and its five seconds follow without waiting for his arrival, and then
 * ep7_arrival is loaded.
 */
namespace Lantern.Graphs;

public sealed class ep7_streetRaining_trigger_end : Graph
{
    public required SceneObject EndWP;
    public required SceneObject BlackMatte;
    public required SceneObject FT;

    public ep7_streetRaining_trigger_end() => OnTriggerOnce(WalkOn);

    async Chain WalkOn()
    {
        CutsceneStart();
        _ = MoveCharacter("", EndWP);
        await SetAnimatorState("FT_STREETRAINING", "FadeOut");
        await Delay(1);
        await SetAnimatorState(BlackMatte, "FadeOut");
        await Delay(1);
        _ = ShowFloatingText(FT, "SENTENCE5");
        await SetAnimatorState(FT, "FadeIn");
        await Delay(5);
        LoadRoom("ep7_arrival", fadeOut: true);
    }
}
