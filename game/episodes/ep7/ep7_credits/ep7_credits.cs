namespace Lantern.Rooms;

/// <summary>The credits: the pageant passes along the shore, one player at a time.</summary>
public sealed class ep7_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep7_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(640, 440, 900);
        DarkBelow(750);
        Figure[] pageant =
        [
            Ep7Villagers.Boatman,
            Ep7Villagers.Messenger,
            Ep7Villagers.Teacher,
            Ep7Villagers.Masked(1),
            People.Girl,
            Ep7Villagers.Dragon,
            People.Lord,
            People.Roro,
            People.Varaza,
            People.Zizuvuraz,
        ];
        var title = Text(640, 860, 64, "FT_SLIDE0");
        title.State("slide0_appear", CreditsCycle.Seconds, [title.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var slides = pageant.Select((who, i) => Slide(i + 1, 640, 840, [Paste(640, 752, who.Draw(Pose.Walk(.2f)), .03f, 1.2f)]).Object);
        Point(0, 0).With(new ep7_credits_cycle_Component { Slides = [title, .. slides] });
        Text(1500, 360, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1500, 520, "INT_NEXTEPISODE", new ep7_credits_next_episode_Component());
        TicketButton(1500, 660, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep7_credits_Component());
    }
}
