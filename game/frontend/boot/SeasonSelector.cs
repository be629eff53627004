/*
 * Lets the player choose a season, open the options or quit. Either season goes through Choose,
 * which leads to the main menu named by that Season. The options are shown over this menu and come
 * back through onOptionsHidden, which resumes the game's logic before the menu begins again.
 * Clicks are ignored while the menu is not free.
 */
namespace Lantern;

/// <summary>The first choice: which season to play.</summary>
public sealed class SeasonSelector : Menu
{
    public SceneObject? panelPc { get; set; }
    public SceneObject? panelMobile { get; set; }
    public SceneObject? panelConsoles { get; set; }

    /// <summary>Shown on one console only.</summary>
    public SceneObject[] xboxOneLabels { get; set; } = [];

    public void Season1_Click() => Choose(Season.One);

    public void Season2_Click() => Choose(Season.Two);

    public void Options_Click()
    {
        if (!IsPlayed || !IsFree)
            return;
        // Taken away before the options open, so that the escape key no longer acts for this menu
        // underneath.
        EscapeWatcher.Remove();
        Click();
        Game.GameUI.ShowOptions(onOptionsHidden);
    }

    public void onOptionsHidden()
    {
        Game.Logic.Resume();
        BeginWithOptions();
    }

    public void Quit_Click()
    {
        if (!IsFree)
            return;
        Click();
        World.Current.Machine.Quit();
    }

    protected override void OnCreate()
    {
        // Of the three panels just the mobile one is shown; a panel that was not set is passed
        // over.
        panelPc?.Active = false;
        panelMobile?.Active = true;
        panelConsoles?.Active = false;
        foreach (var label in xboxOneLabels)
            label?.Active = false;
    }

    static void Choose(Season season)
    {
        if (!IsFree)
            return;
        EscapeWatcher.Remove();
        Go(season.Menu);
    }
}
