namespace Lantern.Rooms;

/// <summary>The first choice: two painted stages side by side, under the name of the house.</summary>
public sealed class SeasonSelector : MenuRoom
{
    const float Top = 430,
        Wide = 680;

    protected override void Write()
    {
        var logo = Title("GameLogoKorvath", 600, 112);
        var panel = Canvas.Add("seasons");
        var selector = new Lantern.SeasonSelector { panelMobile = panel };
        // a game controller goes round the four in this order: nobody who steps up from the first leaves the game by habit
        Bill(panel, "MAINMENU_SEASON1", "ep1", 220, Top, Wide, selector.Season1_Click, _ => IsRehearsed(Season.One));
        Exit(panel, "MAINMENU_OPTIONS", 560, selector.Options_Click);
        Exit(panel, "MAINMENU_QUIT", 1360, selector.Quit_Click);
        Bill(panel, "MAINMENU_SEASON2", "ep7", 1020, Top, Wide, selector.Season2_Click, _ => IsRehearsed(Season.Two));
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

    static void Exit(ControlBuilder panel, string term, float middle, Action click)
    {
        var exit = panel.Add(term, middle - 220, Ramp + 22, 440, 90).Button(click);
        var words = Text(exit, term, middle - 220, Ramp + 22, 440, 90).Get<Label>();
        Flame(exit, middle - 10, Ramp + 45).With(new BesideText { Text = words });
    }
}
