namespace Lantern;

/// <summary>The service of a platform to which achievements are reported. Ids are those of the game: "ACH_01".</summary>
public interface IAchievementsHelper
{
    bool IsOnline { get; }
    void OpenConnection();
    void Update();
    void ClearAchievements();
    void StoreAchievement(string id);
    bool IsAchievementGranted(string id);
    void CloseConnection();
}
