namespace Lantern.Rooms;

/// <summary>The credits: one by one the people of the episode are weighed and measured in a tiled niche, and given a diagnosis.</summary>
public sealed class ep5_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep5_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Mood = Ep5HillMoods.Gaslight;
        Backlight(700, 420, 1000, .4f);
        Paste(700, 760, new Cut().Shape(Ep5Hill.Arch(860, 750)).Tone(.2f).Shape(Ep5Hill.Arch(800, 720)), .1f);
        Inset(700, 415, 180, Ep5Hill.Arch(740, 690), () => Mass(.66f, "-400,0 400,0 400,700 -400,700", low: .8f, Cover.Tiles));
        Gleam(700, 440, 800, 800, .5f);
        Paste(420, 734, new Cut().Repeat(25, (cut, i) => cut.Box(0, i * 20, i % 5 == 0 ? 60 : 26, 3)), .2f);
        Paste(720, 760, Ep5Practice.Weighbridge(), .04f);
        Murk(800, 440, 1300, .8f);
        DarkBelow(760);
        Paste(1540, 230, Ep5Practice.Blot(3, (0, 70, 10), (0, -50, 20), (60, 30, 44), (150, 80, 24), (90, -30, 14), (110, -80, 6)), .45f);
        Figure[] cases =
        [
            Ep5Inmates.Kid,
            Ep5Inmates.HallGuard,
            Ep5Inmates.Guardian,
            Ep5Inmates.Veteran,
            Ep5Inmates.Painter,
            Ep5Inmates.Collector,
            Ep5Inmates.WinkingWatcher,
            Ep5CityPeople.SinisterManWithBothEyes,
            People.Captain,
            People.Vezir,
            People.Rizadavu,
            People.Zizuvuraz,
        ];
        var heading = Text(700, 870, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var slides = cases.Select((who, i) => Slide(i + 1, 700, 850, [Paste(700, 736, who.Draw(Pose.Idle), .02f, 1.1f)]).Object).ToArray();
        Point(0, 0)
            .With(
                new ep5_credits_cycle_Component
                {
                    Slide0 = heading,
                    Slide1 = slides[0],
                    Slide2 = slides[1],
                    Slide3 = slides[2],
                    Slide4 = slides[3],
                    Slide5 = slides[4],
                    Slide6 = slides[5],
                    Slide7 = slides[6],
                    Slide8 = slides[7],
                    Slide9 = slides[8],
                    Slide10 = slides[9],
                    Slide11 = slides[10],
                    Slide12 = slides[11],
                }
            );
        Text(1540, 400, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1540, 540, "INT_NEXTEPISODE", new ep5_credits_next_episode_Component());
        TicketButton(1540, 680, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep5_credits_Component());
    }
}
