using SkiaSharp;

namespace Lantern;

// The controller goes from row to row in the order in which the buttons are added here: one, two pairs, then one by one.
sealed partial class GameUI
{
    const float Captions = 400,
        Choices = 1060,
        ChoiceWidth = 460,
        FirstRow = 210,
        NextRow = 84;

    /// <summary>Steps of a volume: a fifth, or a quarter, of the whole is a whole number of them.</summary>
    const int Steps = 20;

    void AddOptions()
    {
        var frame = root.OptionsFrame = new();
        var options = Frame("Options", UiLayers.Options, frame);
        options.Add("wall").Picture(PanelBackgrounds.Wall, Edge, takesPointer: true);
        frame.Title = Head(options);

        (frame.LanguageCaption, frame.LanguageButton, frame.LanguageButtonText) = Row(options, "language", 0, () =>
            frame.LanguagesFrame.LanguageButton_Click()
        );
        (frame.SliderSfxCaption, frame.SliderEffects) = Volume(options, "effects", 1);
        (frame.SliderMusicCaption, frame.SliderMusic) = Volume(options, "music", 2);
        (frame.CCCaption, frame.CCButton, frame.CCButtonText) = Row(options, "captions", 3, frame.CCButton_Click);
        (frame.DyslexiaCaption, frame.DyslexiaButton, frame.DyslexiaButtonText) = Row(options, "letters", 4, frame.DyslexiaButton_Click);
        (frame.MappingCaption, frame.MappingButton, frame.MappingButtonText) = Row(options, "mapping", 5, () => frame.MappingFrame.MappingButton_Click());
        // last, for not every machine has it
        (frame.WindowedCaption, frame.WindowedButton, frame.WindowedButtonText) = Row(options, "windowed", 6, frame.WindowedButton_Click);
        options.With(
            new Rows
            {
                All = [.. options.Object.Children.Select(row => row.Get<Rectangle>()!).Where(row => row.Size.Y == NextRow)],
                Top = View.Height / 2 - FirstRow - NextRow / 2,
            }
        );
        frame.WindowedOption = frame.WindowedCaption.Object.Parent!.Get<CanvasGroup>()!;

        var restore = options.Add("restore", 480, 826, 960, 80).Button(frame.RestoreButton_Click);
        (frame.RestoreButton, frame.RestoreButtonText) = (restore.Get<Button>(), restore.Caption());
        AddBack(options, frame);
        AddLanguages(options, frame);
        AddMapping(options, frame);
    }

    static Label Head(ControlBuilder menu)
    {
        menu.Add("flourish", 710, 146, 500, 40).Picture(PanelBackgrounds.Flourish);
        return menu.Add("title", 160, 34, 1600, 124).Heading(80);
    }

    static (Label, Button, Label) Row(ControlBuilder options, string name, int number, Action click)
    {
        var top = FirstRow + NextRow * number;
        var (row, caption) = Ruled(options, name, top);
        // the whole row, so that one may press what it is called as well
        var button = row.Add("button", Captions, top, Choices + ChoiceWidth - Captions, NextRow).Button(click);
        return (caption, button.Get<Button>(), button.Caption(indent: Choices - Captions));
    }

    static (ControlBuilder Row, Label Caption) Ruled(ControlBuilder options, string name, float top)
    {
        const float width = Choices + ChoiceWidth - Captions;
        var row = options.Add(name, Captions, top, width, NextRow).Group();
        row.Add("rule", Captions - 60, top + NextRow, width + 120, 2).Picture(PanelBackgrounds.Rule);
        return (row, row.Add("caption", Captions, top, Choices - Captions - 10, NextRow).Text(TextAnchor.MiddleLeft, colour: UiColors.Dim).Get<Label>());
    }

    static (Label, OptionsSlider) Volume(ControlBuilder options, string name, int number)
    {
        var top = FirstRow + NextRow * number;
        var (row, caption) = Ruled(options, name, top);
        var slider = new OptionsSlider { valueDelta = Steps / 5 };
        row.With(slider);
        slider.LeftButton = Step("less", Choices, PanelBackgrounds.Less, slider.OnLeftButton);
        slider.RightButton = Step("more", Choices + ChoiceWidth - 70, PanelBackgrounds.More, slider.OnRightButton);

        var line = row.Add("line", Choices + 92, top, ChoiceWidth - 184, NextRow).With(new Image { Color = UiColors.None });
        line.Add("thread").Picture(PanelBackgrounds.Rail);
        var bead = line.Add("bead", Choices + 92, top + NextRow / 2 - 19, 38, 38).Picture(PanelBackgrounds.Bead);
        slider.SliderUI = new()
        {
            Maximum = Steps,
            WholeNumbers = true,
            Knob = bead.Get<Rectangle>(),
            Change = slider.UpdateValue,
        };
        line.With(slider.SliderUI);
        return (caption, slider);

        Button Step(string side, float x, Action<SKCanvas, SKSize> draw, Action click)
        {
            var step = row.Add(side, x, top, 70, NextRow).Button(click);
            var halo = step.Add("halo", x - 10, top - 3, 90, 90).Shade(MenuPanels.Spark, MenuPanels.Margin);
            step.With(new HoverHighlight { Light = halo.Get<Image>() }).Add("arrow").Picture(draw);
            return step.Get<Button>();
        }
    }

    /// <summary>With the key that leads back on the player's machine.</summary>
    static void AddBack(ControlBuilder menu, MenuFrame frame)
    {
        var back = menu.Add("back", 660, 930, 600, 84).Button(frame.BackButton_Click);
        (frame.BackButton, frame.BackButtonText) = (back.Get<Button>(), back.Caption(size: 56));
        frame.backButton = Key("back key", PanelBackgrounds.Less);
        frame.backButtonPs4 = Key("back key PS4", PanelBackgrounds.RoundKey);
        frame.backButtonOtherConsoles = Key("back key B", PanelBackgrounds.LetterKey);

        SceneObject Key(string name, Action<SKCanvas, SKSize> draw) =>
            back.Add(name, 670, 937, 70, 70).Picture(draw).With(new BesideText { Text = frame.BackButtonText });
    }

    void AddLanguages(ControlBuilder options, FrameOptions owner)
    {
        const int columns = 3,
            rows = 7;
        var frame = owner.LanguagesFrame = new();
        var languages = options.Add("languages").Group().On(UiLayers.Options + 1).With(frame);
        languages.Add("wall").Picture(PanelBackgrounds.Wall, Edge, takesPointer: true);
        frame.Title = Head(languages);
        var table = new Table { Columns = columns };
        languages.With(table);
        for (var i = 0; i < columns * rows; i++)
        {
            var logic = new LanguageButtonLogic { FrameLanguages = frame, Index = i };
            var language = languages.Add($"language {i + 1}", 0, 0, 540, 96).Button(logic.LanguageButton_Click).With(logic);
            language.Caption(size: 56);
            table.Cells.Add(language.Get<Rectangle>());
        }
        AddBack(languages, frame);
    }
}
