namespace Lantern.Rooms;

/// <summary>The credits: a muster on the quay, at which each is called and accounted for.</summary>
public sealed class ep6_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep6_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Backlight(1200, 560, 1300);
        Sea(600, 760);
        DarkBelow(760);
        Figure[] crew =
        [
            People.Vezir,
            Ep6Housekeeper.Vurez,
            Ep6Townsfolk.Waitress,
            Ep6Townsfolk.Bosun,
            Ep6Townsfolk.Albino,
            People.Fisherman,
            Ep6Townsfolk.Pastor,
            Ep6Townsfolk.Landlord,
            People.Rururi,
            People.Rizadavu,
            People.Zizuvuraz,
            People.Roro,
        ];
        var heading = Text(1200, 300, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var muster = crew.Select((who, i) => Slide(i + 1, 1200, 850, [Paste(1200, 760, who.Draw(Pose.Idle), .02f, 1.2f)]).Object);
        Point(0, 0).With(new ep6_credits_cycle_Component { Slides = [heading, .. muster] });

        Text(380, 260, 46, "FT_ADVENTURECONTINUES");
        TicketButton(380, 400, "INT_NEXTEPISODE", new ep6_credits_next_episode_Component());
        TicketButton(380, 540, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep6_credits_Component());
    }
}
