namespace Lantern.Graphs;

// The hidden things of the first season.
public abstract partial class Graph
{
    /// <summary>Grants the achievement for a first secret, counts this one towards all of them, and saves the episode.</summary>
    protected static void SecretFound(string statistic)
    {
        AchGrant(AchievementIds.ACHIEVEMENT_19);
        StatBoolSet(statistic, true);
        AchCheck(AchievementIds.ACHIEVEMENT_20);
        Savegame();
    }
}
