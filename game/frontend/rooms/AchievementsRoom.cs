/*
 * Lays out achievement lines under their chapter headings on a sheet that scrolls within a frame.
 * WriteAchievements measures the chapters, hangs a sheet of their whole height, and lets Write
 * fill it from the top down. Every line goes both to its place on the sheet and to its slot in the
 * menu's array. The order of the chapters handed in is thus only the order on the sheet, while the
 * slot follows from the achievement's number.
 */
namespace Lantern.Rooms;

/// <summary>The achievements on one long sheet, two by two: first those of the season from which one comes.</summary>
public abstract class AchievementsRoom : MenuRoom
{
    const float X = 160,
        Y = 244,
        ListWidth = 1560,
        ListHeight = 668;
    const float HeadHeight = 84,
        LineHeight = 136;

    /// <summary>By their numbers, in the order in which the story comes to them.</summary>
    private protected static readonly Chapter SeasonOne = new("MAINMENU_SEASON1", [21, 31, 22, 23, 24, 25, 27, 28, 26, 32, 30, 29, 17, 19, 20, 18]),
        SeasonTwo = new("MAINMENU_SEASON2", [.. Enumerable.Range(1, 16)]),
        BothSeasons = new("ACH_BOTH_SEASONS", [33, 34, 35, 36, 37]);

    /// <summary>
    /// Together the chapters must hold the numbers from 1 on without a gap, in any order: the array
    /// is as long as their count, and number n goes to slot n - 1. The three chapters above have
    /// 16, 16 and 5 numbers, which fill slots 0 to 36. With one of the seasons left out, number 37
    /// would fall outside the array.
    /// </summary>
    private protected void WriteAchievements(params Chapter[] chapters)
    {
        Canvas.Add("board", X - 30, Y, ListWidth + 100, ListHeight).Picture(MenuPanels.Frame, MenuPanels.Margin);
        var menu = new AchievementsMenu { title = Heading("EXTRAS_ACHIEVEMENTS"), Lines = new AchievementLine[chapters.Sum(one => one.Numbers.Length)] };
        var list = Canvas.Add("list", X, Y, ListWidth, ListHeight).Fill(UiColors.None, takesPointer: true);
        var sheet = list.Add("sheet", X, Y, ListWidth, 0).Hanging(chapters.Sum(chapter => chapter.Height));
        var top = Y;
        foreach (var chapter in chapters)
        {
            Write(chapter, sheet, top, menu.Lines);
            top += chapter.Height;
        }
        list.With(new ScrollView { Content = sheet.Get<Rectangle>(), Bar = Bar() });
        Back(menu, menu.ReturnToSeasonMainMenu);
        Runs(menu, new KO2_achievements_Component { cursor = CursorPicture.Normal });
    }

    static void Write(Chapter chapter, ControlBuilder sheet, float top, AchievementLine[] lines)
    {
        // Two in a row, left before right. For i = 3 the remainder gives the right column, X +
        // 780, and the whole division i / 2 gives row 1, one LineHeight below the first. The lines
        // must be in the array before the heading's condition below is asked.
        for (var i = 0; i < chapter.Numbers.Length; i++)
            lines[chapter.Numbers[i] - 1] = Line(sheet, chapter.Numbers[i], X + i % 2 * ListWidth / 2, top + HeadHeight + i / 2 * LineHeight);
        var head = sheet.Add("head").Group().With(new SeenWhile(() => lines[chapter.Numbers[0] - 1].Object.Active));
        Text(head, chapter.Term, X + 16, top + 12, 700, 56, 40, Gold, TextAnchor.MiddleLeft);
        head.Add("rule", X + 16, top + 70, ListWidth - 40, 2).Fill(Gold with { A = .4f });
    }

    static AchievementLine Line(ControlBuilder sheet, int number, float x, float y)
    {
        const float text = ListWidth / 2 - 146;
        var line = sheet.Add($"achievement {number}", x, y, ListWidth / 2, LineHeight);
        var icon = new AchievementBadge(number);
        line.Add("icon", x, y, 132, 132).With(icon);
        return line.With(
                new AchievementLine
                {
                    Icon = icon,
                    Name = line.Add("name", x + 140, y + 12, text, 52).Text(TextAnchor.MiddleLeft, 40).Get<Label>(),
                    Description = line.Add("description", x + 140, y + 62, text, 76).Text(TextAnchor.UpperLeft, 32, UiColors.Dim).Get<Label>(),
                    LockedSprite = icon.Unearned,
                    UnlockedSprite = icon.Earned,
                }
            )
            .Get<AchievementLine>();
    }

    ScrollBar Bar()
    {
        // Fills the 70 units that the board has to the right of the list: both end at 1790.
        var bar = Canvas.Add("bar", X + ListWidth, Y + 16, 70, ListHeight - 32).Fill(UiColors.None, takesPointer: true);
        bar.Add("thread").Picture(MenuPanels.Plumb);
        var bead = bar.Add("bead", X + ListWidth + 16, Y, 38, 38).Picture(PanelBackgrounds.Bead);
        return bar.With(new ScrollBar { Knob = bead.Get<Rectangle>() }).Get<ScrollBar>();
    }

    private protected sealed record Chapter(string Term, int[] Numbers)
    {
        /// <summary>
        /// One is added before halving so that an odd last achievement still gets a row. Five
        /// numbers make three rows, 84 + 3 * 136 + 24 = 516; sixteen make eight, 1196.
        /// </summary>
        public float Height => HeadHeight + (Numbers.Length + 1) / 2 * LineHeight + 24;
    }
}
