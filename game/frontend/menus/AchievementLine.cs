namespace Lantern;

/// <summary>One achievement in the list.</summary>
public sealed class AchievementLine : Behaviour
{
    public Label Name { get; set; } = null!;
    public Label Description { get; set; } = null!;
    public Image Icon { get; set; } = null!;
    public Sprite? LockedSprite { get; set; }
    public Sprite? UnlockedSprite { get; set; }

    /// <param name="index">From 1.</param>
    /// <param name="secret">It does not say by what it is earned before it has been.</param>
    public void SetAchievement(int index, bool enabled, bool secret, bool unlocked)
    {
        if (!enabled)
        {
            Name.Enabled = Description.Enabled = Icon.Enabled = false;
            return;
        }
        var texts = GameManager.Instance.Locazalization;
        Name.Text = texts.Localize($"ACH_NAME_{index:00}");
        Description.Text = texts.Localize(secret && !unlocked ? "ACH_DESC_SECRET" : $"ACH_DESC_{index:00}");
        Icon.Sprite = unlocked ? UnlockedSprite : LockedSprite;
    }
}
