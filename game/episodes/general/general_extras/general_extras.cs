namespace Lantern.Rooms;

/// <summary>The extras of season two.</summary>
partial class general_extras
{
    protected override void Write()
    {
        var menu = new ExtrasMenu();
        var board = Board(
            660,
            250,
            600,
            "MAINMENU_EXTRAS",
            ("EXTRAS_PRELUDE", menu.Prelude_Click),
            ("EXTRAS_ACHIEVEMENTS", menu.Achievements_Click),
            ("EXTRAS_CREDITS", menu.Credits_Click)
        );
        (menu.panelMobile, menu.achievementsButtonText) = (board, board.Object.Child("EXTRAS_ACHIEVEMENTS/text"));
        Back(menu, menu.BackButton_Click);
        Plays(menu, new KO2_extras_Component { cursor = CursorPicture.Normal });
    }
}

/// <summary>The extras of season one.</summary>
partial class general_extras_season1
{
    protected override void Write()
    {
        var menu = new ExtrasMenuSeason1();
        var board = Board(
            660,
            210,
            600,
            "MAINMENU_EXTRAS",
            ("EXTRAS_MINISODE1", menu.Minisode1_Click),
            ("EXTRAS_MINISODE2", menu.Minisode2_Click),
            ("EXTRAS_MINISODE3", menu.Minisode3_Click),
            ("EXTRAS_MINISODE4", menu.Minisode4_Click),
            ("EXTRAS_ACHIEVEMENTS", menu.Achievements_Click),
            ("EXTRAS_CREDITS", menu.Credits_Click)
        );
        for (var number = 1; number <= 4; number++)
        {
            var minisode = board.Object.Child("EXTRAS_MINISODE" + number)!;
            minisode.Name = "btMinisode" + number;
            minisode.Get<Button>()!.Interactable = false;
            minisode.Get<MouseCursorBehavior>()!.Enabled = false;
        }
        (menu.panelMobile, menu.achievementsButtonText) = (board, board.Object.Child("EXTRAS_ACHIEVEMENTS/text"));
        Back(menu, menu.BackButton_Click);
        Plays(menu, new KO2_extras_Component { cursor = CursorPicture.Normal });
    }
}
