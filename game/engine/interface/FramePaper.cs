using static Lantern.GameManager;

namespace Lantern;

/// <summary>A letter or document, read close up.</summary>
public sealed class FramePaper : FadingFrame
{
    public event GameManagerEvent? PaperFadeInDone;
    public event GameManagerEvent? PaperFadeOutDone;

    public Label Text { get; set; } = null!;
    public float PaperFadeDuration { get; set; } = .25f;

    protected override float Duration => PaperFadeDuration;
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

    protected override void FadedIn() => PaperFadeInDone?.Invoke();

    protected override void FadedOut() => PaperFadeOutDone?.Invoke();
}
