/*
 * Fills in the steps of CreditsFlow: progress, song and achievements at the beginning, then the
 * labels, and a slide show that goes round without an end of its own.
 */
namespace Lantern.Graphs;

/// <summary>The end of the first season: three slides, and then what he had in his pockets.</summary>
public sealed class ep4_room_credits : CreditsFlow
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;
    public required SceneObject Slide3;
    public List<string> FLAG_LIST = [];

    protected override void Begin()
    {
        StatBoolSet("EP4_FINISHED", true);
        PlaySong("MUSIC_SONG1", loop: true);
        AchGrant(AchievementIds.ACHIEVEMENT_29);
        AchCheck(AchievementIds.ACHIEVEMENT_33);
    }

    protected override async Chain Debug() => DebugSetFlags(FLAG_LIST);

    protected override async Chain WriteLabels()
    {
        Label("FT_ADVENTURECONTINUES", "ENDCHAPTER_CONTINUES");
        // The ticket's graph chooses its room by the same property, so the label and the
        // destination agree.
        Label("INT_NEXTEPISODE", ep4_credits_next_episode.LeadsToNextSeason ? "ENDCHAPTER_EPISODE" : "ENDCHAPTER_EXTRAS");
        Label("INT_BACKTOMENU", "ENDCHAPTER_MAINMENU");
    }

    protected override async Chain ShowSlides()
    {
        while (true)
        {
            await Show(Slide0, 6);
            await Show(Slide1, 9);
            await Show(Slide2, 9);
            // The belongings bring their own timing in this state, so they need no duration here
            // as the three figures do.
            await SetAnimatorState(Slide3, "ObjectsPreviewAnimation");
        }
    }
}
