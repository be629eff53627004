namespace Lantern;

/// <summary>Can also be earned: by all that the player has found, read or finished.</summary>
public sealed class CheckableAchievement(string id, CheckableAchievement.CheckableAchievementCondition condition) : Achievement(id)
{
    public delegate bool CheckableAchievementCondition();

    /// <summary>True when it was earned just now.</summary>
    public bool Check()
    {
        if (!condition())
            return false;
        Grant();
        return true;
    }
}
