using static Lantern.GameManager;

namespace Lantern;

/// <summary>The page of an old tale.</summary>
public sealed class FramePaperTale : PageFrame
{
    public event GameManagerEvent? PaperTaleFadeInDone;
    public event GameManagerEvent? PaperTaleFadeOutDone;

    public float PaperTaleFadeDuration { get; set; } = .25f;

    protected override float Duration => PaperTaleFadeDuration;

    protected override void FadedIn() => PaperTaleFadeInDone?.Invoke();

    protected override void FadedOut() => PaperTaleFadeOutDone?.Invoke();
}
