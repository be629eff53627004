namespace Lantern;

/// <summary>Where there is no service: what the game itself keeps is all.</summary>
public sealed class LocalAchievementsHelper : IAchievementsHelper
{
    public bool IsOnline => false;

    public void OpenConnection() { }

    public void Update() { }

    public void ClearAchievements() { }

    public void StoreAchievement(string id) { }

    public bool IsAchievementGranted(string id) => false;

    public void CloseConnection() { }
}
