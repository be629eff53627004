namespace Lantern.Rooms;

/// <summary>The extras of season two.</summary>
public sealed class general_extras : ExtrasRoom
{
    protected override void Write()
    {
        var menu = new ExtrasMenu();
        menu.preludeButton = WriteExtras(menu, "credits", ("EXTRAS_PRELUDE", "ep0", menu.Prelude_Click))[0].Get<Button>();
    }
}

/// <summary>The extras of season one. The room's graph offers the minisodes that there are.</summary>
public sealed class general_extras_season1 : ExtrasRoom
{
    protected override void Write()
    {
        var menu = new ExtrasMenuSeason1();
        var minisodes = WriteExtras(
            menu,
            "credits_season1",
            ("EXTRAS_MINISODE1", "ms1", menu.Minisode1_Click),
            ("EXTRAS_MINISODE2", "ms2", menu.Minisode2_Click),
            ("EXTRAS_MINISODE3", "ms3", menu.Minisode3_Click),
            ("EXTRAS_MINISODE4", "ms4", menu.Minisode4_Click)
        );
        foreach (var (i, minisode) in minisodes.Index())
        {
            minisode.Object.Name = $"btMinisode{i + 1}";
            minisode.Get<Button>().Interactable = false;
            minisode.Get<MouseCursorBehavior>().Enabled = false;
        }
    }
}
