namespace Lantern.Rooms;

/// <summary>The first choice: two painted stages side by side.</summary>
partial class SeasonSelector
{
    protected override void Write()
    {
        var logo = Logo("GameLogoKorvath");
        var panel = Canvas.Add("seasons");
        var selector = new Lantern.SeasonSelector { panelMobile = panel };
        Season("MAINMENU_SEASON1", "ep1", 380, selector.Season1_Click);
        Season("MAINMENU_SEASON2", "ep7", 1000, selector.Season2_Click);
        Label(Canvas, "MAINMENU_OPTIONS", 540, 900, 400, selector.Options_Click);
        Label(Canvas, "MAINMENU_QUIT", 980, 900, 400, selector.Quit_Click);
        Plays(
            selector,
            new main_menu_room_Component
            {
                cursor = CursorPicture.Normal,
                GameLogoKorvath = logo,
                ActiveProfileName = Point(0, 0),
            }
        );

        void Season(string name, string episode, float x, Action choose)
        {
            var season = panel.Add(name, x, BoardTop, 540, 470).Button(choose);
            season.Add("board", x, BoardTop, 540, 470).Picture(Playbill.Board, Playbill.Margin);
            season.Add("picture", x + 30, BoardTop + 30, 480, 320).Picture(Backcloths.Of(episode).Draw);
            Text(season, name, x, BoardTop + 366, 540, 80, 52);
        }
    }
}
