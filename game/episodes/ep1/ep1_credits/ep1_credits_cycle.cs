namespace Lantern.Graphs;

/// <summary>Brings in the way on to the next episode, and then the names, again and again.</summary>
public sealed class ep1_credits_cycle : Graph
{
    public required SceneObject FT_ADVENTURECONTINUES;
    public SceneObject? INT_NEXTEPISODE;
    public SceneObject? Slide0;
    public SceneObject? Slide1;
    public SceneObject? Slide2;

    public ep1_credits_cycle() => OnCustomEvent("START_CREDITS", Run);

    async Chain Run()
    {
        await SetAnimatorState(FT_ADVENTURECONTINUES, "adventure_continues");
        ToggleComponent<Animator>(INT_NEXTEPISODE, enabled: true);
        _ = SetAnimatorState(INT_NEXTEPISODE, "show_int_next_episode");
        await Delay(6);
        while (true)
        {
            _ = SetAnimatorState(Slide0, "slide0_appear");
            await Delay(9);
            _ = SetAnimatorState(Slide1, "slide_appear");
            await Delay(9);
            _ = SetAnimatorState(Slide2, "slide_appear");
            await Delay(9);
        }
    }
}
