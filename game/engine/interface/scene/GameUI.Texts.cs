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
        titles.Add("dark").Shade(Looks.Night);
        title.Label = titles.Add("text", 210, 210, 1500, 540).Text(size: 96).Get<Label>();
        titles.Add("flourish", 710, 850, 500, 40).Picture(Looks.Flourish).With(new UnderText { Text = title.Label });

        // somebody acts while it is read, so it stays below the floor that he walks on
        var monologue = root.MonologueFrame = new();
        monologue.Label = Spoken("Monologue", monologue, 836, 224, 44);
        var previously = root.PreviouslyFrame = new();
        previously.Label = Spoken("Previously", previously, 310, 460, 52);
    }

    Label Spoken(string name, UIFrame frame, float top, float height, int size)
    {
        var words = Frame(name, Heights.Titles, frame);
        words.Add("dark", 0, top - 60, View.Width, height + 120).Shade(Looks.Band);
        return words.Add("text", 180, top, 1560, height).Text(size: size).Get<Label>();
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
