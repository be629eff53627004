using static Lantern.GameManager;

namespace Lantern;

/// <summary>The page of an old tale.</summary>
public sealed class FramePaperTale : FadingFrame
{
    public event GameManagerEvent? PaperTaleFadeInDone;
    public event GameManagerEvent? PaperTaleFadeOutDone;

    public Label Text { get; set; } = null!;
    public float PaperTaleFadeDuration { get; set; } = .25f;

    protected override float Duration => PaperTaleFadeDuration;
    protected override Label Words => Text;
    protected override bool FadesUnseen => false;

    /// <summary>One that lies there stays as it is, but for its text.</summary>
    public void ShowPaper()
    {
        if (!Visible || IsLeaving)
            BeginFadeIn();
    }

    /// <summary>Fades out.</summary>
    public void Hide() => BeginFadeOut();

    /// <summary>At once.</summary>
    public void Show(bool show) => Appear(show);

    protected override void FadedIn() => PaperTaleFadeInDone?.Invoke();

    protected override void FadedOut() => PaperTaleFadeOutDone?.Invoke();
}
