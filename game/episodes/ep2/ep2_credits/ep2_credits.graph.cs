/*
 * Begin records the finished episode, handles two achievements and starts the outdoor loop;
 * ShowSlides passes the scene's three slides to Cycle in order.
 */
namespace Lantern.Graphs;

public sealed class ep2_credits : CreditsGraph
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;

    protected override void Begin()
    {
        StatBoolSet("EP2_FINISHED", true);
        AchGrant(AchievementIds.ACHIEVEMENT_25);
        AchCheck(AchievementIds.ACHIEVEMENT_33);
        PlaySound("FX_AMBIENCE_OUTDOORS", loop: true);
    }

    protected override Chain ShowSlides() => Cycle(Slide0, Slide1, Slide2);
}
