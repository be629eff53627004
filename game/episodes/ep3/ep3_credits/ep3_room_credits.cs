namespace Lantern.Graphs;

public sealed class ep3_room_credits : CreditsGraph
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;
    public required SceneObject Slide3;
    public required SceneObject Slide4;

    protected override void Begin()
    {
        StatBoolSet("EP3_FINISHED", true);
        AchGrant(AchievementIds.ACHIEVEMENT_26);
        AchCheck(AchievementIds.ACHIEVEMENT_33);
        PlaySong("MUSIC_VIOLINIST_V9_FIRST_PART", loop: true);
    }

    protected override Chain ShowSlides() => Cycle(Slide0, Slide1, Slide2, Slide3, Slide4);
}
