namespace Lantern.Rooms;

/// <summary>The credits: what was found under the seats, held up piece by piece on the shore.</summary>
public sealed class ep8_credits : EpisodeCreditsRoom
{
    protected override bool SavesOnExit => false;

    protected override GraphComponent NewSlideTexts() => new ep8_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Backlight(700, 420, 1100);
        DarkBelow(760);

        var heading = Text(700, 420, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var cycle = new ep8_credits_cycle_Component
        {
            Slide0 = heading,
            Slide1 = Found(1, Items.Page().Raised(40)),
            Slide2 = Found(2, Ep8Items.BrokenMask()),
            Slide3 = Found(3, Ep8Items.Quill()),
            Slide4 = Found(4, Items.Book()),
            Slide5 = Found(5, Items.Lantern(lit: false)),
        };
        Point(0, 0).With(cycle);

        Text(1540, 400, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1540, 560, "INT_NEXTEPISODE", new ep8_credits_next_episode_Component());
        Runs(new ep8_credits_Component());
    }

    ObjectBuilder Found(int number, Cut thing) => Slide(number, 700, 850, [Paste(700, 720, thing, .02f, 4)]);
}
