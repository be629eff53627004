using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The list of achievements, on one long sheet.</summary>
public abstract class AchievementsRoom : Playhouse
{
    const float X = 360,
        Y = 150,
        ListWidth = 1200,
        ListHeight = 780;
    const float LineHeight = 124;
    const int Achievements = 37;

    protected override void Write()
    {
        Canvas.Add("dark").Shade(Looks.Night);
        var menu = new AchievementsMenu { title = Text(Canvas, "EXTRAS_ACHIEVEMENTS", 460, 40, 1000, 90, 60, Inks.Gold.Colour()) };
        var list = Canvas.Add("list", X, Y, ListWidth, ListHeight).Fill(Inks.None, takesPointer: true);
        var sheet = list.Add("sheet", X, Y, ListWidth, 0).Hanging(Achievements * LineHeight);
        menu.Lines = [.. Enumerable.Range(0, Achievements).Select(i => Line(sheet, i))];

        var bar = Canvas.Add("bar", X + ListWidth + 30, Y, 40, ListHeight).Fill(Inks.None, takesPointer: true);
        bar.Add("thread").Picture(DrawThread);
        var bead = bar.Add("bead", X + ListWidth + 31, Y, 38, 38).Picture(Looks.Bead);
        bar.With(new ScrollBar { Knob = bead.Get<Rectangle>() });
        list.With(new ScrollView { Content = sheet.Get<Rectangle>(), Bar = bar.Get<ScrollBar>() });
        Back(menu, menu.ReturnToSeasonMainMenu);
        Plays(menu, new KO2_achievements_Component { cursor = CursorPicture.Normal });
    }

    static AchievementLine Line(Control sheet, int i)
    {
        var top = Y + i * LineHeight;
        var line = sheet.Add($"achievement {i + 1}", X, top, ListWidth, LineHeight);
        line.With(
            new AchievementLine
            {
                Icon = line.Add("icon", X + 10, top + 12, 90, 96).With(new Image { TakesPointer = false }).Get<Image>(),
                Name = line.Add("name", X + 130, top + 6, ListWidth - 140, 56).Text(TextAnchor.MiddleLeft).Get<Label>(),
                Description = line.Add("description", X + 130, top + 58, ListWidth - 140, 54).Text(TextAnchor.MiddleLeft, 38, Inks.Dim).Get<Label>(),
                LockedSprite = new(Stub()),
                UnlockedSprite = new(Candle(60)),
            }
        );
        return line.Get<AchievementLine>();
    }

    /// <summary>Nobody has lit it yet.</summary>
    static Cut Stub() => new Cut().Slit.Shape("-9,0 9,0 9,54 ~4,58 -9,56").Line(2, "0,56 2,66").Shape("-26,-6 26,-6 ~20,4 ~-20,4");

    static void DrawThread(SKCanvas canvas, SKSize size)
    {
        using var way = Outline.Path(Outline.Parse($"{size.Width / 2},0 {size.Width / 2},{size.Height}"), closed: false);
        Looks.Thread(canvas, way, 4);
    }
}
