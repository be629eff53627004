namespace Lantern.Rooms;

/// <summary>The main menu of season one: before the house.</summary>
partial class general_start_season1
{
    protected override void Set()
    {
        Moon(1180, 300, 150);
        Hang(470, 640, Tree(500, 2)).Tone(.56f);
        Hang(1440, 660, House(300, 540, 3, 1)).Tone(.46f);
        Hang(960, 690, GardenWall(1500, 90, 2)).Tone(.34f);
        Hang(520, 602, Cat()).Tone(.1f);
        Open();
    }

    protected override void Write() => WriteMenu(new MainMenuSeason1(), "MAINMENU_SEASON1");
}
