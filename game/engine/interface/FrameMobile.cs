using static Lantern.GameManager;

namespace Lantern;

/// <summary>The pause button of touch screens. It is there while the game can be paused.</summary>
public sealed class FrameMobile : UIFrame
{
    const float CaptionHeight = 100,
        SlideSeconds = .15f;

    /// <summary>Longer captions come near the corner.</summary>
    const float LongCaption = 1400;

    float top;

    /// <summary>From 0 to 1.</summary>
    float lowered;

    public Rectangle Tag { get; set; } = null!;
    public FrameCC Captions { get; set; } = null!;

    public void UpdatePauseBtn()
    {
        if (Instance.CanPause && World.Current.Machine.Platform != Machine.Platforms.PS4)
            ShowPauseBtn();
        else
            HidePauseBtn();
    }

    public void ShowPauseBtn() => Show(true);

    public void HidePauseBtn() => Show(false);

    public void PauseBtn_OnClick()
    {
        if (Instance.CanPause)
            EscapeWatcher.Tell("DoTogglePause");
    }

    protected override void OnCreate() => top = Tag.At.Y;

    /// <summary>Also while no finger is down: it has to be there before the first one that is meant for it.</summary>
    protected override void Update()
    {
        MakeRoomForCaptions();
        if (Controller.CurrentInputMode == InputMode.Touch)
            UpdatePauseBtn();
    }

    void MakeRoomForCaptions()
    {
        const float step = World.FrameSeconds / SlideSeconds;
        var isCrowded = Captions.IsShown && Captions.Text.PreferredWidth > LongCaption;
        lowered = Math.Clamp(lowered + (isCrowded ? step : -step), 0, 1);
        Tag.At = Tag.At with { Y = top - lowered * CaptionHeight };
    }

    void Show(bool shown)
    {
        if (Group.Alpha == (shown ? 1 : 0))
            return;
        Group.Alpha = shown ? 1 : 0;
        Object.GetBelow<Button>()!.Interactable = shown;
        Object.GetBelow<Image>()!.TakesPointer = shown;
    }
}
