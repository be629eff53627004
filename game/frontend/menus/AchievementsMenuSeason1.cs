using static Lantern.AchievementsManager;

namespace Lantern;

/// <summary>The list with two buttons for those who build the game.</summary>
public sealed class AchievementsMenuSeason1 : AchievementsMenu
{
    public override void BackButton_Click() => BackButtonSeason1_Click();

    public void ResetButton_Click()
    {
        Instance!.DebugReset();
        Game.LoadRoom(Season.One.Extras, true);
    }

    /// <summary>Only tells the service.</summary>
    public void GrantAchievement(string id)
    {
        Instance!.StoreAchievement(id);
        Game.LoadRoom(Season.One.Extras, true);
    }

    protected override void WatchForBack()
    {
        Log.Information("StartCheckEscapeButtons called in AchievementsMenuSeason1:Start.");
        EscapeWatcher.Install(BackButton_Click);
    }
}
