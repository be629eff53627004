namespace Lantern.Rooms;

/// <summary>What both main menus offer: the words stand in the dark at the left, the stage is free.</summary>
public abstract class SeasonMenuRoom : MenuRoom
{
    const float X = LeftColumn,
        Top = 506,
        Line = 82,
        Wide = 440;

    private protected void WriteMenu(MainMenu menu, string season)
    {
        Canvas.Add("dark", 0, 0, 1120, View.Height).Shade(MenuPanels.DarkLeft);
        var logo = Title("GameLogo", X - 2, LogoY);
        var panel = Canvas.Add("choices");
        Text(panel, season, X, 432, 600, 60, 40, Gold, TextAnchor.MiddleLeft);
        // the menu itself says what is on the first of them
        var play = Choice(panel, "", X, Top, Wide, menu.Continue_Click);
        play.Object.Name = "play";
        Choice(panel, "MAINMENU_EPISODES", X, Top + Line, Wide, menu.Episodes_Click);
        Choice(panel, "MAINMENU_EXTRAS", X, Top + 2 * Line, Wide, menu.Extras_Click);
        menu.optionsButton = Choice(panel, "MAINMENU_OPTIONS", X, Top + 3 * Line, Wide, menu.Options_Click);
        Choice(panel, "MAINMENU_QUIT", X, Top + 4 * Line, Wide, menu.Quit_Click);
        Slip(panel, X + 480, Top + 40, 32, () => !play.Get<Button>().Interactable);
        (menu.panelMobile, menu.ContinueBtTextMobile) = (panel, play.Object.GetBelow<Label>());

        // it is there only in a build with a choice of seasons to go back to
        menu.backButton = Back(menu, menu.Back_Click, panel);
        menu.backButton.Active = false;
        Runs(
            menu,
            new main_menu_room_Component
            {
                cursor = CursorPicture.Normal,
                GameLogo = logo,
                GameLogoKorvath = logo,
            }
        );
    }
}
