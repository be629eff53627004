using static Lantern.GameManager;

namespace Lantern;

/// <summary>A letter or document, read close up.</summary>
public sealed class FramePaper : PageFrame
{
    public event GameManagerEvent? PaperFadeInDone;
    public event GameManagerEvent? PaperFadeOutDone;

    public float PaperFadeDuration { get; set; } = .25f;

    protected override float Duration => PaperFadeDuration;

    protected override void FadedIn() => PaperFadeInDone?.Invoke();

    protected override void FadedOut() => PaperFadeOutDone?.Invoke();
}
