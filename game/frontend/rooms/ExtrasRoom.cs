namespace Lantern.Rooms;

/// <summary>Small bills before the shut curtain, three in a row.</summary>
public abstract class ExtrasRoom : MenuRoom
{
    const int Columns = 3;

    /// <summary>The plays come first, then what every season has. Their bills are given back.</summary>
    /// <param name="clicks">What begins them, in the order of their bills.</param>
    private protected ControlBuilder[] WriteExtras(ExtrasMenu menu, string credits, Season season, params Action[] clicks)
    {
        var plays = Playbill.ExtrasOf(season);
        (string Term, string Play, Action Click)[] all =
        [
            .. plays.Zip(clicks, static (play, click) => (play.Bill!, play.Id, click)),
            ("EXTRAS_ACHIEVEMENTS", "achievements", menu.Achievements_Click),
            ("EXTRAS_CREDITS", credits, menu.Credits_Click),
        ];
        var (width, top) = all.Length > Columns ? (400, 256) : (480, 380);
        Heading("MAINMENU_EXTRAS");
        var panel = Canvas.Add("bills");
        var bills = new ControlBuilder[all.Length];
        // column by column, so that a game controller goes down where it is told to
        foreach (var i in Enumerable.Range(0, all.Length).OrderBy(static i => i % Columns))
        {
            var x = 960 + (i % Columns - 1) * (width + 110) - width / 2;
            bills[i] = Bill(panel, all[i].Term, all[i].Play, x, top + i / Columns * 350, width, all[i].Click, button => !button.Interactable);
        }
        (menu.panelMobile, menu.achievementsButtonText) = (panel, bills[plays.Length].Object.Child("text"));
        Back(menu, menu.BackButton_Click);
        Runs(menu, new KO2_extras_Component { cursor = CursorPicture.Normal });
        return bills[..plays.Length];
    }
}
