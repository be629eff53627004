namespace Lantern.Rooms;

/// <summary>The credits: the pageant drifts by on rafts, one player at a time, before a burning sun of straw.</summary>
public sealed class ep7_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep7_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        (Mood, Glare, Haze) = (Moods.Ember, .2f, 0);
        Lake();
        Figure[] pageant =
        [
            Ep7Villagers.Boatman,
            Ep7Villagers.Messenger,
            Ep7Villagers.Teacher,
            Ep7Villagers.Masked(1),
            Ep7HillFolk.Wren,
            Ep7Villagers.Dragon,
            People.Lord,
            People.Roro,
            People.Varaza,
            People.Zizuvuraz,
        ];
        var title = Text(640, 920, 64, "FT_SLIDE0");
        title.State("slide0_appear", CreditsCycle.Seconds, [title.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var slides = pageant.Select((who, i) => Drifts(i + 1, who == People.Roro ? Ep7Playhouse.PromptBox() : who.Draw(Pose.Idle)).Object).ToArray();
        Point(0, 0)
            .With(
                new ep7_credits_cycle_Component
                {
                    Slide0 = title,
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
                }
            );
        Text(1500, 360, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1500, 520, "INT_NEXTEPISODE", new ep7_credits_next_episode_Component());
        TicketButton(1500, 660, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep7_credits_Component());
    }

    ObjectBuilder Drifts(int number, Cut who)
    {
        var raft = Paste(640, 704, Ep7Mourning.Raft().Put(who), .02f, .95f);
        return Slide(number, 640, 935, [raft], raft.Cue.Goes(time => new(500 + time * 31, 704)).Turns(time => MathF.Sin(time * 1.5f)));
    }

    void Lake()
    {
        Heavens(640, 660, .12f, .6f, stars: 240);
        Gleam(640, 440, 1500, 1200, .9f, warm: true);
        Paste(640, 430, Ep7Mourning.StrawSun().Oval(0, 0, 266), .9f);
        Paste(640, 430, Carvings.Wreath(28, _ => new Cut().Accent.Shape("-22,280 22,280 ~16,310 -4,346 ~-6,312")).Ring(0, 0, 276, 10), .3f);
        Mass(.12f, "-9,560 ~160,610 330,680 -9,680");
        Mass(.1f, "980,680 ~1200,630 ~1500,640 1929,540 1929,680");
        Paste(1090, 656, new Cut().Put(Ep7Playhouse.Crows(2, 50), flip: true).Put(Crow(), 40, 3, flip: true), .03f, .8f);
        Water(680, 12);
        Murk(640, 430, 1800, .5f);
        Paste(60, 900, Grasses(300, 330, 2, .1f), .02f);
        Mass(.02f, "-9,850 ~600,866 ~1300,850 1929,820 1929,1090 -9,1090");
        Particles(640, 150, Weather.Sparks(200));
    }
}
