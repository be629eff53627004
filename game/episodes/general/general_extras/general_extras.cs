/*
 * Builds the two extras rooms through WriteExtras, each with its own menu, credits name, season
 * and click handlers. Season two hands its first button to the menu; season one names its buttons
 * and locks them, and KO2_extras unlocks those that are available.
 */
namespace Lantern.Rooms;

/// <summary>The extras of season two.</summary>
public sealed class general_extras : ExtrasRoom
{
    protected override void Write()
    {
        var menu = new ExtrasMenu();
        menu.preludeButton = WriteExtras(menu, "credits", Season.Two, menu.Prelude_Click)[0].Get<Button>();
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
            Season.One,
            menu.Minisode1_Click,
            menu.Minisode2_Click,
            menu.Minisode3_Click,
            menu.Minisode4_Click
        );
        foreach (var (i, minisode) in minisodes.Index())
        {
            // KO2_extras counts from 1, so index 0 has to become btMinisode1.
            minisode.Object.Name = $"btMinisode{i + 1}";
            minisode.Get<Button>().Interactable = false;
            minisode.Get<MouseCursorBehavior>().Enabled = false;
        }
    }
}
