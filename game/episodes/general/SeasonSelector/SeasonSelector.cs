namespace Lantern.Rooms;

/// <summary>The first choice: two painted stages, beside the name of the house.</summary>
public sealed class SeasonSelector : MenuRoom
{
    const float Wide = 540;

    protected override void Write()
    {
        var logo = Title("GameLogoKorvath", LeftColumn - 2, LogoY);
        var panel = Canvas.Add("seasons");
        var selector = new Lantern.SeasonSelector { panelMobile = panel };
        // Each stands lower than the one before: a game controller only knows up and down here.
        // And from the first it comes to the last: nobody leaves the game by one step too many.
        Bill(panel, "MAINMENU_SEASON1", "ep1", 1170, 100, Wide, selector.Season1_Click, _ => IsRehearsed(Season.One));
        Bill(panel, "MAINMENU_SEASON2", "ep7", 1170, 518, Wide, selector.Season2_Click, _ => IsRehearsed(Season.Two));
        Choice(panel, "MAINMENU_QUIT", LeftColumn, 752, 440, selector.Quit_Click);
        selector.optionsButton = Choice(panel, "MAINMENU_OPTIONS", LeftColumn, 834, 440, selector.Options_Click);
        Runs(
            selector,
            new main_menu_room_Component
            {
                cursor = CursorPicture.Normal,
                GameLogoKorvath = logo,
                ActiveProfileName = Point(0, 0),
            }
        );
    }

    static bool IsRehearsed(Season season) => !GameManager.Instance.EpisodeAvailable(season.FirstEpisode);
}
