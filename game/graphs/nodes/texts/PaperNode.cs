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
        GameManager.Instance.Stats.SetStatBool("ACH13_" + text.ToUpperInvariant(), true);
        AchievementsManager.Instance?.Check(AchievementsManager.AchievementIds.ACHIEVEMENT_13);
    }
}
