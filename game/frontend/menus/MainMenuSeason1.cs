namespace Lantern;

/// <summary>The main menu of season one.</summary>
public sealed class MainMenuSeason1 : MainMenu
{
    protected override Season Season => Season.One;

    protected override void Prepare() => Game.GameUI.InventorySetState(UIManager.InventoryStates.Hidden);
}
