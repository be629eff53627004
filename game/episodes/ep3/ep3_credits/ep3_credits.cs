namespace Lantern.Rooms;

public sealed class ep3_credits : EpisodeCreditsRoom
{
    protected override void Build()
    {
        Backlight(960, 400, 900, .4f);
        Text(1400, 420, 56, "FT_ADVENTURECONTINUES");
        TicketButton(1400, 580, "INT_NEXTEPISODE", new ep3_credits_next_episode_Component());
        TicketButton(1400, 720, "INT_BACKTOMENU", new General_back_to_menu_season1_Component());
        Runs(
            new ep3_room_credits_Component
            {
                Slide0 = Slide(1, 600, 400, []),
                Slide1 = Slide(2, 600, 400, []),
                Slide2 = Slide(3, 600, 400, []),
                Slide3 = Slide(4, 600, 400, []),
                Slide4 = Slide(5, 600, 400, []),
            }
        );
    }
}
