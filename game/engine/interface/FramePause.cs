using static Lantern.GameManager;

namespace Lantern;

/// <summary>Continue, options, leave.</summary>
public sealed class FramePause : UIFrame
{
    float recentlyTimeLeft;

    public event GameManagerEvent? OnContinueClick;
    public event GameManagerEvent? OnOptionsClick;
    public event GameManagerEvent? OnExitClick;

    /// <summary>So long it counts as just shown, or just hidden.</summary>
    public float RecentlyInterval { get; set; } = .25f;
    public Label Title { get; set; } = null!;

    // Each lies below its button.
    public Label BtContinueText { get; set; } = null!;
    public Label BtOptionsText { get; set; } = null!;
    public Label BtExitText { get; set; } = null!;

    /// <summary>Carries the pause button of touch screens.</summary>
    public SceneObject? mobile { get; set; }

    public bool RecentlyPaused => recentlyTimeLeft > 0;

    public void Show(bool show)
    {
        localizeTexts();
        Group.Show(show);
        recentlyTimeLeft = RecentlyInterval;
        if (show)
            EscapeWatcher.Install(BtContinue_Click);
        foreach (var text in (Label[])[BtContinueText, BtOptionsText, BtExitText])
            text.Object.GetAbove<Button>()?.Deselect();
    }

    public void BtContinue_Click()
    {
        EscapeWatcher.Remove();
        OnContinueClick?.Invoke();
    }

    public void BtOptions_Click()
    {
        EscapeWatcher.Remove();
        OnOptionsClick?.Invoke();
    }

    public void BtExit_Click()
    {
        mobile?.Get<FrameMobile>()?.HidePauseBtn();
        EscapeWatcher.Remove();
        OnExitClick?.Invoke();
    }

    /// <summary>What lay over it has been closed.</summary>
    public void FocusPauseFrame()
    {
        Group.Show(true);
        EscapeWatcher.Install(BtContinue_Click);
    }

    protected override void OnCreate()
    {
        Group.Show(false);
        Instance.Locazalization.OnLanguageChange += localizeTexts;
    }

    protected override void Update() => updateRecentlyInterval();

    /// <summary>In real time: the game's clock stands still.</summary>
    void updateRecentlyInterval() => recentlyTimeLeft = MathF.Max(0, recentlyTimeLeft - World.FrameSeconds);

    void localizeTexts()
    {
        Title.Text = Instance.Locazalization.Localize("PAUSE_TITLE");
        BtContinueText.Text = Instance.Locazalization.Localize("PAUSE_CONTINUE");
        BtOptionsText.Text = Instance.Locazalization.Localize("PAUSE_OPTIONS");
        BtExitText.Text = Instance.Locazalization.Localize("PAUSE_EXIT");
    }
}
