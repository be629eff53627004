namespace Lantern.Rooms;

/// <summary>The credits: the people of the episode are shown one by one, with a diagnosis.</summary>
public sealed class ep5_credits : EpisodeCreditsRoom
{
    protected override GraphComponent NewSlideTexts() => new ep5_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(700, 420, 1100);
        DarkBelow(760);
        Figure[] cases =
        [
            Ep5Inmates.Kid,
            Ep5Inmates.HallGuard,
            Ep5Inmates.Guardian,
            Ep5Inmates.Veteran,
            Ep5Inmates.Painter,
            Ep5Inmates.Collector,
            Ep5Inmates.Watcher,
            Ep5Cast.NPC_SINISTERMAN.Figure,
            People.Captain,
            People.Vezir,
            People.Rizadavu,
            People.Zizuvuraz,
        ];
        var heading = Text(700, 420, 72, "FT_SLIDE0");
        heading.State("slide0_appear", CreditsCycle.Seconds, [heading.Cue.Seen(0, CreditsCycle.Seconds, 1)]);
        Point(0, 0)
            .With(
                new ep5_credits_cycle_Component
                {
                    Slides = [heading, .. cases.Select((who, i) => Slide(i + 1, 700, 850, [Paste(700, 760, who.Draw(Pose.Idle), .02f, 1.4f)]).Object)],
                }
            );
        Text(1540, 400, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1540, 540, "INT_NEXTEPISODE", new ep5_credits_next_episode_Component());
        TicketButton(1540, 680, "INT_BACKTOMENU", new General_back_to_menu_Component());
        Runs(new ep5_credits_Component());
    }
}
