namespace Lantern.Rooms;

/// <summary>The credits: what was found under the seats, shown piece by piece on one of them, which the lake has put ashore.</summary>
public sealed class ep8_credits : EpisodeCreditsRoom
{
    protected override bool SavesOnExit => false;

    protected override GraphComponent NewSlideTexts() => new ep8_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Shore();

        var heading = Text(700, 860, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var cycle = new ep8_credits_cycle_Component
        {
            Slide0 = heading,
            Slide1 = Found(1, Ep8Finale.PageInThree()),
            Slide2 = Found(2, Ep8Items.BrokenMask()),
            Slide3 = Found(3, new Cut().Flame.Oval(0, 54, 54).Put(Ep8Items.Quill())),
            Slide4 = Found(4, Items.Book()),
            Slide5 = Found(5, Ep8Child.Lantern(lit: false).Raised(134).Sized(.85f)),
        };
        Point(0, 0).With(cycle);

        TicketButton(1540, 800, "INT_NEXTEPISODE", new ep8_credits_next_episode_Component());
        Text(1540, 930, 40, "FT_ADVENTURECONTINUES");
        Runs(new ep8_credits_Component());
    }

    ObjectBuilder Found(int number, Cut thing) => Slide(number, 700, 850, [Paste(700, 622, thing, .02f, 2.7f)]);

    void Shore()
    {
        Mood = Moods.Afterglow;
        Glare = .2f;
        Haze = 0;
        Heavens(1240, 520, .3f, .95f, stars: 30);
        Billows(.56f, "-60,520 -60,240 120,260 220,370 380,400 520,520", low: .84f, puff: 40);
        Billows(.6f, "1500,520 1620,420 1760,390 1840,280 1990,260 1990,520", low: .86f, puff: 36);
        Hill(.6f, "-9,470 ~260,450 ~700,510 ~1240,530 ~1640,490 1930,460");
        Sea(530, 800);
        Paste(
            1260,
            566,
            new Cut().Put(Ep8Child.Lantern(lit: false).Silhouette(), 0, 250, .6f).Shape("-170,0 ~-130,90 ~-40,146 -14,172 14,172 ~40,146 ~130,90 170,0"),
            .4f,
            .6f
        );
        Mass(.05f, "-9,690 ~300,730 ~700,736 ~1100,710 ~1500,640 1930,620 1930,1090 -9,1090");
        foreach (var (x, y) in new[] { (110, 716), (1130, 716), (1780, 636) })
            Paste(x, y, Grasses(300, 130, x, wind: .2f), .05f);
        Paste(700, 750, Ep8Finale.PlushSeat(), .04f);
    }
}
