namespace Lantern.Rooms;

/// <summary>The main menu of season one: before the house.</summary>
public sealed class general_start_season1 : SeasonMenuRoom
{
    protected override string Play => "ep1";

    protected override void Write() => WriteMenu(new MainMenuSeason1(), "MAINMENU_SEASON1");
}
