using SkiaSharp;

namespace Lantern;

// What is read over the room, and over the dark.
sealed partial class GameUI
{
    void AddPapers()
    {
        var letter = root.PaperFrame = new();
        letter.Text = Sheet(Frame("Paper", UiLayers.Papers, letter), DocumentPapers.Letter, 84);
        var tale = root.PaperTaleFrame = new();
        tale.Text = Sheet(Frame("PaperTale", UiLayers.Papers, tale), DocumentPapers.Tale, 88);
    }

    static Label Sheet(ControlBuilder frame, Action<SKCanvas, SKSize> draw, float margin)
    {
        frame.Add("dark").Fill(UiColors.Night with { A = .62f });
        var sheet = frame.Add("sheet", 460, 40, 1000, 1000).Picture(draw, DocumentPapers.Margin);
        var text = sheet.Add("text").Text(TextAnchor.UpperLeft, colour: UiColors.Ink).Get<Label>();
        sheet.With(new GrowingSheet { Words = text, Margin = margin });
        return text;
    }

    void AddTitles()
    {
        var title = root.TitleFrame = new();
        var titles = Frame("Title", UiLayers.Titles, title);
        titles.Add("dark").Shade(PanelBackgrounds.Night).With(WithWords());
        title.Label = titles.Add("text", 240, 170, 1440, 680).Text(size: 66).Get<Label>();
        titles.Add("flourish", 710, 850, 500, 40).Picture(PanelBackgrounds.Flourish).With(new UnderText { Text = title.Label }).With(WithWords());

        // a title that stays is only emptied when the room is left
        FadesWith WithWords() => new(() => title.Label.Text == "" ? 0 : 1);
    }

    /// <summary>It is spoken while something is seen to happen.</summary>
    void AddMonologue()
    {
        var frame = root.MonologueFrame = new();
        var monologue = Frame("Monologue", UiLayers.Titles, frame);
        var ground = monologue.Add("dark", 0, 700, View.Width, 380).Shade(PanelBackgrounds.Dusk).OnFoot();
        frame.Label = monologue.Add("text", 100, 500, 1720, 560).Text().Get<Label>();
        ground.With(new FadesWith(() => frame.Label.Text == "" ? 0 : 1));
        monologue.With(new Subtitle { Words = frame.Label, Ground = ground.Get<Rectangle>() });
    }

    void AddPreviously()
    {
        var frame = root.PreviouslyFrame = new();
        var previously = Frame("Previously", UiLayers.Titles, frame);
        previously.Add("dark", 0, 170, View.Width, 740).Shade(PanelBackgrounds.Band);
        frame.Label = previously.Add("text", 180, 310, 1560, 460).Text(size: 52).Get<Label>();
    }

    void AddCaptions()
    {
        var frame = root.CCFrame = new();
        var captions = Frame("Captions", UiLayers.Captions, frame);
        var ground = captions.Add("dark", 0, -40, View.Width, 150).Shade(PanelBackgrounds.Patch);
        frame.Text = captions.Add("text", 180, 2, 1560, 72).Text(size: 42).Get<Label>();
        frame.SpeakerLeft = captions.Add("left", 60, 10, 64, 56).Picture(PanelBackgrounds.Sound).Get<Image>();
        var right = captions.Add("right", 1790, 10, 64, 56).Picture(PanelBackgrounds.Sound);
        right.Object.LocalScale = new(-1, 1, 1);
        frame.SpeakerRight = right.Get<Image>();
        captions.With(
            new CaptionStrip
            {
                Words = frame.Text,
                Ground = ground.Get<Rectangle>(),
                Left = frame.SpeakerLeft.Get<Rectangle>()!,
                Right = right.Get<Rectangle>(),
            }
        );
    }
}
