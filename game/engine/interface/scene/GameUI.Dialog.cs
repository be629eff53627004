namespace Lantern;

// Choices lie where the controller steps: the first 240 pixels over the lower edge, the next ones 70 lower each.
sealed partial class GameUI
{
    const float FirstChoice = View.Height - 240,
        ChoiceHeight = 70;

    void AddDialog()
    {
        var frame = root.DialogFrame = new() { OptionsUnusedColor = Inks.Cream, OptionsUsedColor = Inks.Dim };
        var dialog = Frame("Dialog", Heights.Speech, frame);
        // before the words, so that it never lies on them
        frame.Talk = dialog.Add("talk", 910, 400, 96, 88).Picture(Looks.Globe, margin: 10).Get<Image>();
        frame.Talk.Get<Rectangle>()!.Pivot = new(.34f, 0);
        dialog.Add("dark", 0, 690, View.Width, 390).Shade(Looks.Dusk);
        frame.Phrase = dialog.Add("phrase", 80, 874, View.Width - 160, 180).Text().Get<Label>();
        var options = dialog.Add("options").Group();
        frame.Options = options.Get<CanvasGroup>();
        (frame.Option1, frame.Option2) = (Choice(options, 0, frame.Option1Clicked), Choice(options, 1, frame.Option2Clicked));
        (frame.Option3, frame.Option4) = (Choice(options, 2, frame.Option3Clicked), Choice(options, 3, frame.Option4Clicked));
    }

    static DialogButton Choice(Control options, int number, Action click)
    {
        var top = FirstChoice + ChoiceHeight * number - ChoiceHeight / 2;
        var choice = options.Add($"option {number + 1}", 60, top, View.Width - 100, ChoiceHeight).Button(click).With(new DialogButton());
        choice.Add("text", 84, top, View.Width - 124, ChoiceHeight).Text(TextAnchor.MiddleLeft).Get<Label>().Overflows = true;
        return choice.Get<DialogButton>();
    }
}
