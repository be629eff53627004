using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The opening titles: in the empty classroom the chalk gives three lessons by itself, and crows come in to attend.</summary>
public sealed class ep2_opening : TitlesRoom
{
    const float Desks = 838;

    /// <summary>When each lesson is wiped away.</summary>
    static readonly float[] wipes = [15.5f, 29.5f, 42.5f];

    protected override void Build()
    {
        Classroom();
        Lessons();
        Pupils();
        Caption("OPENING_1", 8, 16);
        Caption("OPENING_2", 20, 30);
        Caption("OPENING_3", 34, 43);
        Runs(
            new ep2_room_opening_Component
            {
                SkipFT = Hint(),
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = Sequence(),
            }
        );
    }

    void Classroom()
    {
        (Mood, Glare) = (Moods.Moonlight, .3f);
        Backlight(200, 300, 2200, .7f);
        Mass(.46f, "-9,-9 1929,-9 1929,900 -9,900", low: .74f, Cover.Plaster);
        Murk(800, 620, 1400, .75f);
        Mass(.06f, "430,60 1670,60 1670,690 1700,690 1700,712 400,712 400,690 430,690");
        Mass(.2f, "456,86 1644,86 1644,680 456,680", low: .28f);
        Paste(200, 620, GothicWindow(220, 560), .08f);
        Ray("110,200 310,140 1500,890 420,890", .2f, .5f);
        Paste(1800, 330, new Cut().Box(-8, 0, 16, 200).Box(-56, 126, 112, 16), .04f);
        Gleam(1050, 380, 1300, 700, .14f);
        for (var x = 330; x < 1900; x += 420)
            Paste(x, Desks, new Cut().Box(-170, -18, 340, 18).Box(-150, -70, 300, 54).Box(110, 0, 26, 18), .03f);
        DarkBelow(890, .03f);
    }

    void Lessons()
    {
        var chalk = new Chalk(this, Cues);
        int[] boys = [690, 930, 1170, 1410];
        chalk.Draw(2, 11, wipes[0], Chalk.Lines(boys.SelectMany(Boy)));
        chalk.Draw(11.6f, 13.6f, wipes[0], Chalk.Lines(boys.Where(x => x != 1170).SelectMany(CrossedOut)), red: true);
        chalk.Draw(18, 27.5f, wipes[1], Chalk.Lines([.. Bed(520, 330), .. Bed(600, 610), .. Bell]));
        chalk.Draw(32, 39.5f, wipes[2], Chalk.Lines(Crow));
        chalk.Draw(39.8f, 40.6f, wipes[2], Chalk.Lines(Ring(800, 250, 15), Ring(800, 250, 4)), red: true);
        chalk.Draw(45, 52, 99, [Word("Lantern", 340), Word("House", 560)]);
        chalk.Draw(52.3f, 53, 99, Chalk.Lines("680,612 ~1050,598 1420,610"), red: true);

        var stick = Paste(960, 400, new Cut().Pale.Line(15, "4,-4 48,-56"), 0);
        Cues.Add(stick.Cue.Seen(1.4f, 54).Goes(chalk.Way()));
        foreach (var wipe in wipes)
        {
            var sponge = Paste(960, 400, Sponge(), .62f).Cue.Seen(wipe - .2f, wipe + Chalk.WipeSeconds + .2f, .2f);
            Cues.Add(sponge.Goes(time => new(Chalk.SpongeX(time - wipe), 380 + 210 * MathF.Sin(time * 15))));
        }
    }

    /// <summary>Latecomers, one by one.</summary>
    void Pupils()
    {
        var flock = new Flock(this);
        foreach (var (i, x) in new[] { 700, 1590, 280, 1110, 810, 1220, 390, 1490 }.Index())
        {
            var at = 5 + i * 5.5f;
            Cues.Add(flock.Lands(1.7f, (at, x > 900 ? 2000 : -80, 520), (at + 1.2f, x + (x > 900 ? 200 : -200), 700), (at + 2.1f, x, Desks)));
        }
    }

    static Cut Sponge() =>
        new Cut()
            .Shape("~-44,-50 ~0,-74 ~46,-52 ~40,0 ~50,52 ~4,72 ~-46,56 ~-38,4")
            .Shade.Repeat(11, (cut, i) => cut.Oval(i * 23 % 56 - 28, i * 11 - 55, 3 + i % 3 * 2));

    static string Ring(float x, float y, float r) =>
        string.Join(' ', Enumerable.Range(0, 10).Select(i => $"~{x + r * MathF.Cos(i * MathF.Tau / 8.6f)},{y + r * MathF.Sin(i * MathF.Tau / 8.6f)}"));

    static string[] Boy(int x) =>
        [
            Ring(x, 270, 48),
            $"{x - 52},244 ~{x - 20},200 ~{x + 30},204 {x + 48},240 {x + 86},246",
            $"{x - 18},262 {x - 18},272",
            $"{x + 16},262 {x + 16},272",
            $"{x},320 {x - 50},480 {x + 50},480 {x},320",
            $"{x - 120},430 {x - 14},360",
            $"{x + 14},360 {x + 120},430",
            $"{x - 20},480 {x - 24},590 {x - 54},592",
            $"{x + 20},480 {x + 24},590 {x + 54},592",
        ];

    static string[] CrossedOut(int x) => [$"{x - 80},200 {x + 84},590", $"{x + 80},206 {x - 76},596"];

    /// <summary>With somebody in it whose eye is open.</summary>
    static string[] Bed(int x, int y) =>
        [
            $"{x},{y} {x},{y - 190}",
            $"{x},{y - 50} {x + 470},{y - 50}",
            $"{x + 470},{y} {x + 470},{y - 140}",
            Ring(x + 66, y - 100, 44),
            Ring(x + 72, y - 112, 11),
            $"{x + 112},{y - 52} ~{x + 130},{y - 112} ~{x + 230},{y - 116} ~{x + 370},{y - 90} {x + 410},{y - 140} {x + 440},{y - 52}",
        ];

    static string[] Bell =>
        [
            "1190,150 1570,150",
            Ring(1380, 182, 28),
            "1200,500 ~1266,420 ~1290,270 ~1380,212 ~1470,270 ~1494,420 1560,500 ~1380,516 1200,500",
            "1268,420 ~1380,436 1492,420",
            Ring(1380, 548, 30),
        ];

    static string[] Crow =>
        [
            "750,236 580,300 760,300",
            "600,296 756,268",
            "750,236 ~810,176 ~900,190 ~980,270 ~1200,340 1560,520 1470,520 1530,570 1280,520 ~1060,550 ~860,460 ~790,350 760,300",
            "920,340 ~980,440 ~1160,484 1400,490",
            "1020,370 ~1120,420 1320,450",
            "1100,360 1290,410",
            "1010,544 990,640 930,650",
            "990,640 1040,652",
            "1110,548 1100,640 1056,656",
            "1100,640 1156,650",
        ];

    static SKPath Word(string text, float foot)
    {
        var letters = Lettering(text, 200).Scraps[0].Path;
        letters.Transform(SKMatrix.CreateScaleTranslation(1, -1, 1050, foot));
        return letters.Simplify() ?? letters;
    }
}
