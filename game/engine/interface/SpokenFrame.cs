using static Lantern.GameManager;

namespace Lantern;

/// <summary>Words in somebody's colour. They fade faster than their frame: both count.</summary>
public abstract class SpokenFrame : FadingFrame
{
    public event GameManagerEvent? FadeInDone;
    public event GameManagerEvent? FadeOutDone;

    public float FadeDuration { get; set; } = .75f;
    public Label Label { get; set; } = null!;

    protected override float Duration => FadeDuration;
    protected override Label Words => Label;

    public void ShowMonologue() => BeginFadeIn();

    public void FadeOut() => BeginFadeOut();

    /// <summary>At once.</summary>
    public void Hide() => Appear(false);

    public void SetColor(Color color) => Label.Color = color;

    protected override void SetAlpha(float alpha)
    {
        base.SetAlpha(alpha);
        Label.Color = Label.Color with { A = Group.Alpha };
    }

    protected override void FadedIn() => FadeInDone?.Invoke();

    protected override void FadedOut() => FadeOutDone?.Invoke();
}
