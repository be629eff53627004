using static Lantern.GameManager;

namespace Lantern;

/// <summary>The title of an episode or chapter. It never comes along into the next room.</summary>
public sealed class FrameTitle : FadingFrame
{
    public event GameManagerEvent? TitleFadeInDone;
    public event GameManagerEvent? TitleFadeOutDone;

    public float FadeDuration { get; set; } = .75f;
    public Label Label { get; set; } = null!;

    protected override float Duration => FadeDuration;
    protected override Label Words => Label;

    public void ShowTitle() => BeginFadeIn();

    public void FadeOut() => BeginFadeOut();

    /// <summary>At once.</summary>
    public void Hide() => Appear(false);

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance.OnRoomCreated += onRoomChange_ClearText;
    }

    protected override void FadedIn() => TitleFadeInDone?.Invoke();

    protected override void FadedOut() => TitleFadeOutDone?.Invoke();

    void onRoomChange_ClearText() => SetText("");
}
