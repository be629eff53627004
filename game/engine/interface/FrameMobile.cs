using static Lantern.GameManager;

namespace Lantern;

/// <summary>The pause button of touch screens. It is there while the game can be paused.</summary>
public sealed class FrameMobile : UIFrame
{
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

    /// <summary>Also while no finger is down: it has to be there before the first one that is meant for it.</summary>
    protected override void Update()
    {
        if (Controller.CurrentInputMode == InputMode.Touch)
            UpdatePauseBtn();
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
