using SkiaSharp;

namespace Lantern;

// What is read over the room, and over the dark.
sealed partial class GameUI
{
    void AddPapers()
    {
        var letter = root.PaperFrame = new();
        letter.Text = Sheet(Frame("Paper", Heights.Papers, letter), Stationery.Letter, 84);
        var tale = root.PaperTaleFrame = new();
        tale.Text = Sheet(Frame("PaperTale", Heights.Papers, tale), Stationery.Tale, 88);
    }

    static Label Sheet(Control frame, Action<SKCanvas, SKSize> draw, float margin)
    {
        frame.Add("dark").Fill(Inks.Night with { A = .62f });
        var sheet = frame.Add("sheet", 460, 40, 1000, 1000).Picture(draw, Stationery.Margin);
        var text = sheet.Add("text").Text(TextAnchor.UpperLeft, colour: Inks.Ink).Get<Label>();
        sheet.With(new GrowingSheet { Words = text, Margin = margin });
        return text;
    }

    void AddTitles()
    {
        var title = root.TitleFrame = new();
        var titles = Frame("Title", Heights.Titles, title);
        titles.Add("dark").Shade(Looks.Night).With(WithWords());
        title.Label = titles.Add("text", 240, 170, 1440, 680).Text(size: 66).Get<Label>();
        titles.Add("flourish", 710, 850, 500, 40).Picture(Looks.Flourish).With(new UnderText { Text = title.Label }).With(WithWords());

        // a title that stays is only emptied when the room is left
        FadesWith WithWords() => new(() => title.Label.Text == "" ? 0 : 1);
    }

    /// <summary>It is spoken while something is seen to happen.</summary>
    void AddMonologue()
    {
        var frame = root.MonologueFrame = new();
        var monologue = Frame("Monologue", Heights.Titles, frame);
        var ground = monologue.Add("dark", 0, 700, View.Width, 380).Shade(Looks.Dusk).OnFoot();
        frame.Label = monologue.Add("text", 100, 500, 1720, 560).Text().Get<Label>();
        ground.With(new FadesWith(() => frame.Label.Text == "" ? 0 : 1));
        monologue.With(new Subtitle { Words = frame.Label, Ground = ground.Get<Rectangle>() });
    }

    void AddPreviously()
    {
        var frame = root.PreviouslyFrame = new();
        var previously = Frame("Previously", Heights.Titles, frame);
        previously.Add("dark", 0, 170, View.Width, 740).Shade(Looks.Band);
        frame.Label = previously.Add("text", 180, 310, 1560, 460).Text(size: 52).Get<Label>();
    }

    void AddCaptions()
    {
        var frame = root.CCFrame = new();
        var captions = Frame("Captions", Heights.Captions, frame);
        captions.Add("dark", 0, -40, View.Width, 190).Shade(Looks.Band);
        frame.Text = captions.Add("text", 180, 14, 1560, 80).Text().Get<Label>();
        frame.SpeakerLeft = captions.Add("left", 60, 24, 70, 60).Picture(Looks.Sound).Get<Image>();
        var right = captions.Add("right", 1790, 24, 70, 60).Picture(Looks.Sound);
        right.Object.LocalScale = new(-1, 1, 1);
        frame.SpeakerRight = right.Get<Image>();
    }
}
