using static Lantern.GameManager;

namespace Lantern;

/// <summary>A question with up to three answers.</summary>
public sealed class FramePopup : UIFrame
{
    /// <summary>Whoever has pressed twice for the question has not read it yet.</summary>
    const float GlanceSeconds = .4f;

    float shownAt;
    GameManagerEvent? onLeftButton;
    GameManagerEvent? onMiddleButton;
    GameManagerEvent? onRightButton;

    public Label CtlLeftButton { get; set; } = null!;
    public Label CtlMiddleButton { get; set; } = null!;
    public Label CtlRightButton { get; set; } = null!;
    public Label CtlMessage { get; set; } = null!;
    public Button BtLeft { get; set; } = null!;
    public Button BtMiddle { get; set; } = null!;
    public Button BtRight { get; set; } = null!;

    /// <summary>Texts are given by their ids. A button without one is not there.</summary>
    public void Show(
        string? Message,
        string? LeftButton,
        string? RightButton,
        string? MiddleButton,
        GameManagerEvent? OnLeftButton,
        GameManagerEvent? OnMiddleButton,
        GameManagerEvent? OnRightButton
    )
    {
        (onLeftButton, onMiddleButton, onRightButton) = (OnLeftButton, OnMiddleButton, OnRightButton);
        CtlMessage.Text = localize(Message);
        Offer(BtLeft, CtlLeftButton, LeftButton);
        Offer(BtRight, CtlRightButton, RightButton);
        Offer(BtMiddle, CtlMiddleButton, MiddleButton);
        Group.Show(true);
        shownAt = World.Current.RealTime;
    }

    public void LeftButton_Click() => Answer("LeftButton_Click!", onLeftButton);

    public void RightButton_Click() => Answer("RightButton_Click!", onRightButton);

    public void MiddleButton_Click() => Answer("MiddleButton_Click!", onMiddleButton);

    public void DoButtonClick()
    {
        if (BtRight.Interactable)
            RightButton_Click();
        else if (BtMiddle.Interactable)
            MiddleButton_Click();
    }

    protected override void OnCreate() => hide();

    static string localize(string? id) => string.IsNullOrEmpty(id) ? "" : Instance.Locazalization.Localize(id);

    static void Offer(Button button, Label caption, string? id)
    {
        caption.Text = localize(id);
        button.Interactable = button.Enabled = button.Get<Image>()!.TakesPointer = !string.IsNullOrEmpty(id);
        if (button.Get<EventTrigger>() is { } trigger)
            trigger.Enabled = button.Enabled;
    }

    /// <summary>First it goes: the answer may ask the next question.</summary>
    void Answer(string what, GameManagerEvent? answer)
    {
        if (World.Current.RealTime - shownAt < GlanceSeconds)
            return;
        hide();
        Log.Information(what);
        answer?.Invoke();
    }

    void hide()
    {
        Group.Show(false);
        BtLeft.Interactable = BtMiddle.Interactable = BtRight.Interactable = false;
    }
}
