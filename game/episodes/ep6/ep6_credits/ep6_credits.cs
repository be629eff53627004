namespace Lantern.Rooms;

/// <summary>The credits: a muster on the quay, where each steps before the setting sun, under the stern of a ship that waits for nobody.</summary>
public sealed class ep6_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep6_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Afterglow, .2f);
        Heavens(1200, 600, .2f, .7f, stars: 70);
        Gleam(1200, 520, 1200, 900, .3f);
        Paste(1200, 500, new Cut().Tone(.82f).Oval(0, 0, 290), 0);
        Clouds(300, .56f, 4, 4);
        Sea(620, 770);
        Mass(.3f, "1929,630 1790,630 1770,560 1700,520 1660,480 1800,470 1929,490");
        Paste(1740, 478, Ep6Landmarks.Manor(), .26f, .36f);
        Mass(.04f, "-9,-9 640,-9 650,110 730,130 700,330 660,360 650,600 ~600,700 540,770 -9,770", low: .12f, Cover.Planks);
        Paste(0, 0, new Cut().Line(8, "660,-500 ~760,-660 880,-716").Box(866, -764, 40, 60).Oval(886, -704, 30, 12).Line(8, "700,-126 800,-90"), .03f);
        Paste(796, 92, HangingLantern(200), .03f, .7f);
        Paste(1640, 762, Barrel().Muted().Put(Ep6Landmarks.Gull(), 0, 260), .03f, .7f);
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
        var heading = Text(1200, 860, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        var muster = crew.Select((who, i) => Slide(i + 1, 1200, 850, [Paste(1200, 760, who.Draw(Pose.Idle), .02f, 1.2f)]).Object).ToArray();
        Point(0, 0)
            .With(
                new ep6_credits_cycle_Component
                {
                    Slide0 = heading,
                    Slide1 = muster[0],
                    Slide2 = muster[1],
                    Slide3 = muster[2],
                    Slide4 = muster[3],
                    Slide5 = muster[4],
                    Slide6 = muster[5],
                    Slide7 = muster[6],
                    Slide8 = muster[7],
                    Slide9 = muster[8],
                    Slide10 = muster[9],
                    Slide11 = muster[10],
                    Slide12 = muster[11],
                }
            );

        Text(380, 260, 46, "FT_ADVENTURECONTINUES");
        TicketButton(380, 400, "INT_NEXTEPISODE", new ep6_credits_next_episode_Component());
        TicketButton(380, 540, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep6_credits_Component());
    }
}
