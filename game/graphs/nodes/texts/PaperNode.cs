namespace Lantern.Graphs;

/// <summary>Something written that the player reads; every one counts for an achievement.</summary>
public abstract class PaperNode : AwaitingNode
{
    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.Logic.OnPaperContinue += value;
        remove => GameManager.Instance.Logic.OnPaperContinue -= value;
    }

    protected void Show(string text, string sound, Action<string, bool> show, bool hideOnSkip)
    {
        AwaitEnd();
        if (sound != "")
            GameManager.Instance.Audio.PlaySfx(sound);
        show(text, hideOnSkip);
        Remember("ACH13_" + text.ToUpperInvariant());
        AchievementsManager.Instance?.Check(AchievementsManager.AchievementIds.ACHIEVEMENT_13);
    }

    /// <summary>Stored at once: some papers are shown only once, and the game may be closed before any other statistic is set.</summary>
    static void Remember(string statistic)
    {
        if (GameManager.Instance.Stats.GetStatBool(statistic))
            return;
        GameManager.Instance.Stats.SetStatBool(statistic, true);
        GameManager.Instance.Savegame.SaveStats();
    }
}
