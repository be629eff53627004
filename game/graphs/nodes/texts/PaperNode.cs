namespace Lantern.Graphs;

/// <summary>Something written that the player reads; every one counts for an achievement.</summary>
public abstract class PaperNode : LatentNode
{
    public event GraphEventHandler? Finished;

    protected void Show(string text, string sound, Action<string, bool> show, bool hideOnSkip)
    {
        GameManager.Instance.Logic.OnPaperContinue += Continue;
        if (sound != "")
            GameManager.Instance.Audio.PlaySfx(sound);
        show(text, hideOnSkip);
        GameManager.Instance.Stats.SetStatBool("ACH13_" + text.ToUpperInvariant(), true);
        AchievementsManager.Instance?.Check(AchievementsManager.AchievementIds.ACHIEVEMENT_13);
    }

    protected virtual void Continue()
    {
        GameManager.Instance.Logic.OnPaperContinue -= Continue;
        Finish(Finished);
    }
}
