namespace Lantern.Graphs;

/// <summary>Brings in the way on to the next episode, and then the names, again and again.</summary>
public sealed class ep1_credits_cycle : CreditsCycle
{
    public required SceneObject FT_ADVENTURECONTINUES;
    public SceneObject? INT_NEXTEPISODE;
    public SceneObject? Slide0;
    public SceneObject? Slide1;
    public SceneObject? Slide2;

    protected override async Chain Run()
    {
        await SetAnimatorState(FT_ADVENTURECONTINUES, "adventure_continues");
        ToggleComponent<Animator>(INT_NEXTEPISODE, enabled: true);
        _ = SetAnimatorState(INT_NEXTEPISODE, "show_int_next_episode");
        await Cycle(6, Slide0, Slide1, Slide2);
    }
}
