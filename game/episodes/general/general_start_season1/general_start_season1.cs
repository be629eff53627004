namespace Lantern.Rooms;

/// <summary>The main menu of season one: before the house.</summary>
partial class general_start_season1
{
    protected override string Play => "ep1";

    protected override void Write() => WriteMenu(new MainMenuSeason1(), "MAINMENU_SEASON1");
}
