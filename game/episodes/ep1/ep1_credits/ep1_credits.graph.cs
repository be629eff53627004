/*
 * Marks the episode as finished, grants one achievement and checks another, starts the looping
 * credits song, and gives the base class three slides to cycle.
 */
namespace Lantern.Graphs;

public sealed class ep1_credits : CreditsGraph
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;

    protected override void Begin()
    {
        StatBoolSet("EP1_FINISHED", true);
        AchGrant(AchievementIds.ACHIEVEMENT_22);
        AchCheck(AchievementIds.ACHIEVEMENT_33);
        PlaySong("CREDITS", loop: true);
    }

    protected override Chain ShowSlides() => Cycle(Slide0, Slide1, Slide2);
}
