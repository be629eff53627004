using SkiaSharp;

namespace Lantern;

// What stops the game: pause, and questions. The controller steps to fixed places on both.
sealed partial class GameUI
{
    const float Middle = 950;

    void AddPause()
    {
        var frame = root.PauseFrame = new();
        var pause = Frame("Pause", UiLayers.Pause, frame);
        pause.Add("dark").Shade(PanelBackgrounds.Evening, takesPointer: true);
        pause.Add("blot", Middle - 900, 120, 1800, 840).Shade(PanelBackgrounds.Blot);
        frame.Title = pause.Add("title", 360, 290, 1180, 160).Heading(104);
        pause.Add("flourish", 700, 452, 500, 40).Picture(PanelBackgrounds.Flourish);
        frame.BtContinueText = Line(pause, "continue", 570, frame.BtContinue_Click);
        frame.BtOptionsText = Line(pause, "options", 660, frame.BtOptions_Click);
        frame.BtExitText = Line(pause, "exit", 750, frame.BtExit_Click);
    }

    static Label Line(ControlBuilder menu, string name, float y, Action click)
    {
        var line = menu.Add(name, Middle - 330, y - 42, 660, 84).Button(click);
        var words = line.Caption(size: 56);
        line.With(new AsWideAsWords { Words = words });
        return words;
    }

    void AddPopup()
    {
        var frame = root.PopupFrame = new();
        var popup = Frame("Popup", UiLayers.Questions, frame);
        popup.Add("dark").Fill(UiColors.Night with { A = .7f }, takesPointer: true);
        popup.Add("sheet", 310, 280, 1280, 600).Picture(DocumentPapers.Card, DocumentPapers.Margin);
        popup.Add("flourish", 750, 612, 400, 40).Picture(PanelBackgrounds.Flourish).Get<Image>().Color = new(.6f, .36f, .3f);
        frame.CtlMessage = popup.Add("message", 400, 326, 1100, 290).Text(size: 50, colour: UiColors.Ink).Get<Label>();
        (frame.BtLeft, frame.CtlLeftButton) = Answer(popup, "left", 380, 676, 570, frame.LeftButton_Click);
        // a game controller begins below the two: there the answer that changes nothing is chosen
        (frame.BtRight, frame.CtlRightButton) = Answer(popup, "right", 950, 676, 570, frame.RightButton_Click, ground: SKRect.Create(650, 756, 600, 80));
        (frame.BtMiddle, frame.CtlMiddleButton) = Answer(popup, "middle", 650, 756, 600, frame.MiddleButton_Click);
    }

    /// <param name="ground">Belongs to it as well.</param>
    static (Button, Label) Answer(ControlBuilder popup, string name, float x, float y, float width, Action click, SKRect ground = default)
    {
        var answer = popup.Add(name, x, y, width, 80).Button(click).With(new EventTrigger());
        if (!ground.IsEmpty)
            answer.Add("ground", ground.Left, ground.Top, ground.Width, ground.Height).Fill(UiColors.None, takesPointer: true);
        var words = answer.Caption(size: 52, colour: UiColors.Thread.Colour());
        answer.With(new AsWideAsWords { Words = words });
        return (answer.Get<Button>(), words);
    }

    /// <summary>For fingers. It hangs in the corner, where the least is to be seen.</summary>
    void AddPauseButton()
    {
        var frame = new FrameMobile { Captions = root.CCFrame };
        var mobile = Frame("Mobile", UiLayers.PauseButton, frame);
        mobile.Get<CanvasGroup>().Alpha = 0;
        frame.Tag = mobile
            .Add("pause", 1786, 8, 120, 120)
            .Picture(PanelBackgrounds.PauseTag, margin: 20)
            .With(new Button { Click = frame.PauseBtn_OnClick, Interactable = false })
            .Get<Rectangle>();
        mobile.Object.GetBelow<Image>()!.TakesPointer = false;
        root.PauseFrame.mobile = mobile;
    }
}
