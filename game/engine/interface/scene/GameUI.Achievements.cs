namespace Lantern;

// Achievements are there before the first room wakes, and stay as long as the interface.
sealed partial class GameUI
{
    static SceneObject MakeAchievements()
    {
        var achievements = new SceneObject("Achievements") { StaysAcrossScenes = true };
        achievements.Add(new DontDestroyOnEpisodeSwitch());
        achievements.Add(new AchievementsManager());
        achievements.Add(new AchievementChecker());
        return achievements;
    }
}
