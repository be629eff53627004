namespace Lantern;

// Choices lie where the controller steps: the first 240 pixels over the lower edge, the next ones 70 lower each.
sealed partial class GameUI
{
    // the cursor points at their middle, or a little lower, so that the last is not pressed against the edge
    const float FirstChoice = View.Height - 240 - 8,
        ChoiceHeight = 70;

    void AddDialog()
    {
        var frame = root.DialogFrame = new() { OptionsUnusedColor = UiColors.Cream, OptionsUsedColor = new(.62f, .55f, .5f) };
        var dialog = Frame("Dialog", UiLayers.Speech, frame);
        // before the words, so that it never lies on them
        frame.Talk = dialog.Add("talk", 910, 400, 96, 88).Picture(PanelBackgrounds.Globe, margin: 10).Get<Image>();
        frame.Talk.Get<Rectangle>()!.Pivot = new(.34f, 0);
        dialog.Add("dark", 0, 760, View.Width, 320).Shade(PanelBackgrounds.Dusk).With(new FadesWith(() => frame.IsSilent ? 0 : 1) { Seconds = .2f });
        frame.Phrase = dialog.Add("phrase", 80, 874, View.Width - 160, 180).Text().Get<Label>();
        var options = dialog.Add("options").Group();
        options.Add("dark", 0, 660, View.Width, 420).Shade(PanelBackgrounds.Dusk);
        frame.Options = options.Get<CanvasGroup>();
        var answers = options.Add("answers");
        (frame.Option1, frame.Option2) = (Choice(answers, 0, frame.Option1Clicked), Choice(answers, 1, frame.Option2Clicked));
        (frame.Option3, frame.Option4) = (Choice(answers, 2, frame.Option3Clicked), Choice(answers, 3, frame.Option4Clicked));
    }

    static DialogButton Choice(ControlBuilder options, int number, Action click)
    {
        const float width = View.Width - 100,
            indent = 84;
        var top = FirstChoice + ChoiceHeight * number - ChoiceHeight / 2;
        var choice = options.Add($"option {number + 1}", 60, top, width, ChoiceHeight).Button(click).With(new DialogButton());
        choice.Add("ground", 0, 0, View.Width, View.Height).Fill(UiColors.None).With(new AnswerGround { Answer = choice.Get<Button>() });
        var words = choice.Caption(TextAnchor.MiddleLeft, indent: indent);
        words.Overflows = true;
        choice.With(
            new AnswerRow
            {
                Words = words,
                Width = width,
                Indent = indent,
            }
        );
        return choice.Get<DialogButton>();
    }
}
