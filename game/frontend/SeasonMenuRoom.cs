/*
 * Writes the main menu of a season: the logo, a board of five choices and the way back, each tied
 * to a handler of the MainMenu. The first choice is special, for its label is handed to the menu,
 * which sets the words. At the end the menu is put to work together with the room's own component.
 */
namespace Lantern.Rooms;

/// <summary>What both main menus offer.</summary>
public abstract class SeasonMenuRoom : Playhouse
{
    private protected void WriteMenu(MainMenu menu, string season)
    {
        var logo = Logo();
        var board = Board(
            660,
            BoardTop,
            600,
            season,
            ("MAINMENU_NEWGAME", menu.Continue_Click),
            ("MAINMENU_EPISODES", menu.Episodes_Click),
            ("MAINMENU_EXTRAS", menu.Extras_Click),
            ("MAINMENU_OPTIONS", menu.Options_Click),
            ("MAINMENU_QUIT", menu.Quit_Click)
        );
        // the menu itself says what is on the first of them
        var play = board.Object.Child("MAINMENU_NEWGAME/text")!;
        // The path to this label rests on the names that Choice and Text give; change either and
        // it is no longer found. The key is emptied so that NEWGAME does not stand for what the
        // menu writes.
        play.Get<LocalizableText>()!.StringId = "";
        (menu.panelMobile, menu.ContinueBtTextMobile) = (board, play.Get<Label>());
        Back(menu, menu.Back_Click);
        Plays(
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
