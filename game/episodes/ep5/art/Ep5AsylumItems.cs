/*
 * Draws the things as layered cuts, where later shapes cover earlier ones, so the order of the
 * calls matters. Y grows upwards. Drawing calls change the cut they are made on, which is why
 * FrontPage and Blot can add to one in a loop and ignore what the call returns. Each method starts
 * from a new cut, so callers never share one. Newspaper is FrontPage made small, and Blot draws
 * half a picture and mirrors it.
 */
namespace Lantern.Art;

/// <summary>What is found in the asylum.</summary>
public static class Ep5AsylumItems
{
    /// <summary>
    /// The box behind the page sticks out by 6 on the left, 20 on the right and 14 below, and so
    /// reads as the sheets underneath. At .14 the page of 540 by 620 comes to about 76 by 87.
    /// </summary>
    public static Cut Newspaper() => new Cut().Put(new Cut().Box(-276, -14, 566, 630).Put(FrontPage()), size: .14f, turn: 6);

    /// <summary>
    /// Eight points, 45 degrees apart, turn about 0,24. Their bases lie at 10 from that centre and
    /// their tips at 30, so the disc of 19 drawn next hides the bases and leaves the tips showing.
    /// </summary>
    public static Cut Medal() =>
        new Cut()
            .Accent.Shape("-18,88 18,88 18,60 0,46 -18,60")
            .Pale.Box(-3, 50, 6, 38)
            .Deep.Box(-23, 86, 46, 6, 2)
            .Repeat(8, (cut, i) => cut.Put(new Cut().Deep.Shape("-10,10 0,30 10,10"), 0, 24, turn: i * 45))
            .Deep.Oval(0, 24, 19)
            .Flame.Oval(0, 24, 16)
            .Shade.Ring(0, 24, 12, 1.6f)
            .Accent.Oval(0, 24, 5);

    public static Cut Wedge() =>
        new Cut().Shape("-54,7 49,7 49,53 33,55").Tone(.56f).Shape("-40,10 46,10 46,50 34,52").Shade.Line(1.5f, "-14,17 40,22").Line(1.5f, "10,30 42,38");

    /// <summary>
    /// The ten small marks stand in two rows of five. For i = 7 that is column 2, row 1: a line
    /// from -3,26 down to 2,22 and up to 7,27.
    /// </summary>
    public static Cut Drawings() =>
        new Cut()
            .Lift.Shape("-46,10 34,0 44,72 -36,82")
            .Pale.Box(-38, 6, 80, 70)
            .Deep.Line(2.4f, "-30,34 -29,62 -29,42 14,43 15,52 14,34")
            .Accent.Line(5, "-14,47 10,48")
            .Deep.Ring(-21, 50, 5, 1.8f)
            .Line(2, "28,34 29,58")
            .Flame.Oval(29, 63, 7)
            .Deep.Repeat(10, (cut, i) =>
                cut.Line(1.8f, (i % 5 * 14 - 31, 16 + i / 5 * 10), (i % 5 * 14 - 26, 12 + i / 5 * 10), (i % 5 * 14 - 21, 17 + i / 5 * 10))
            );

    /// <summary>In crayon, by somebody small, who had the stage before him and the stalls behind.</summary>
    public static Cut BedAndBirds() =>
        new Cut()
            .Pale.Box(-330, 0, 660, 580, 6)
            .Deep.Line(9, "-236,250 -232,420 ~-230,440 -222,444")
            .Line(9, "-234,300 ~20,292 196,304")
            .Line(9, "194,252 198,352")
            .Accent.Shape("-150,304 ~-40,352 ~80,330 188,344 190,308 ~20,300")
            .Deep.Ring(-184, 348, 32, 6)
            .Oval(-194, 354, 4)
            .Oval(-174, 354, 4)
            .Line(4, "-196,336 ~-184,330 -172,336")
            .Line(7, "254,250 252,440")
            .Line(7, "226,250 282,252")
            .Flame.Oval(253, 470, 30)
            .Repeat(12, (cut, i) => cut.Put(new Cut().Flame.Line(5, "0,42 0,60"), 253, 470, turn: i * 30))
            .Deep.Repeat(17, (cut, i) => cut.Put(Bird(), -276 + i % 6 * 110 + i / 6 * 22, 176 - i / 6 * 66, 1 + i % 4 * .06f, i * 7 % 15 - 7));

    /// <summary>From behind, as one sees whoever sits before one.</summary>
    static Cut Bird() =>
        new Cut()
            .Shape("-26,-30 ~-30,6 ~-14,22 ~-12,44 ~0,52 ~12,44 ~14,22 ~30,6 26,-30")
            .Line(4, "10,42 24,38")
            .Line(4, "-10,-30 -12,-44")
            .Line(4, "10,-30 12,-44");

    /// <summary>In crayon, by somebody small: a bed, rows of birds, and one who reads aloud.</summary>
    public static Cut TallMan() =>
        new Cut()
            .Pale.Box(-330, 0, 660, 580, 6)
            .Flame.Oval(-190, 470, 36)
            .Deep.Line(8, "36,96 70,240 100,96")
            .Shape("14,214 126,210 104,404 36,400")
            .Oval(70, 462, 50, 62)
            .Line(9, "40,376 -6,300 -34,318")
            .Line(9, "104,376 70,296 4,312")
            .Shape("-96,318 -32,336 34,318 36,372 -32,390 -94,372")
            .Pale.Oval(70, 440, 26, 34)
            .Oval(50, 492, 8)
            .Oval(88, 494, 8)
            .Line(4, "-32,340 -32,384")
            .Accent.Shape("62,400 80,400 86,300 71,282 56,302")
            .Line(24, "-268,158 -126,152")
            .Deep.Line(7, "-288,96 -290,228 -288,142 -110,140 -110,96")
            .Ring(-252, 196, 20, 6)
            .Repeat(22, (birds, i) =>
                birds.Line(
                    5,
                    $"{i % 11 * 56 - 300},{28 + i / 11 * 34} {i % 11 * 56 - 288},{18 + i / 11 * 34 + i % 3 * 3} {i % 11 * 56 - 274},{30 + i / 11 * 34}"
                )
            );

    public static Cut Tar() => new Cut().Deep.Shape("-34,4 ~-30,34 ~-4,50 ~26,36 36,4");

    public static Cut FrontPage()
    {
        var page = new Cut()
            .Pale.Box(-270, 0, 540, 620)
            .Put(Pictures.Lettering("The Late Edition", 46, dark: true), 0, 548)
            .Deep.Box(-244, 526, 488, 5)
            .Put(Pictures.Lettering("INSPECTOR STILL MISSING", 30, dark: true), 0, 478)
            .Tone(.6f)
            .Box(-244, 220, 150, 236)
            .Put(People.Varaza.Draw(Pose.Idle), -170, 224, .5f);
        // Three columns of 27 lines make the 81.
        for (var line = 0; line < 81; line++)
        {
            var (column, y) = (line / 27, 448 - line % 27 * 16);
            // The first column skips its top 16 lines, where the picture is, and starts at y =
            // 192. Every seventh line is short, like the end of a paragraph; as 27 is no multiple
            // of 7, these ends do not line up across the columns.
            if (column > 0 || y < 206)
                page.Shade.Box(-244 + column * 168, y, line % 7 == 6 ? 80 : 150, 6);
        }
        return page;
    }

    /// <summary>One of four sheets, folded while the ink was wet: a moth or a crow, a bed, a lantern on tiles, a butterfly with eyes.</summary>
    public static Cut Blot(int number)
    {
        // Right halves only: each outline starts and ends at x = 0, so that it meets its mirror
        // image on the fold without a gap.
        string[] halves =
        [
            "0,12 ~4,16 9,11 ~7,26 ~16,32 ~24,24 ~25,35 ~33,30 ~33,42 ~41,41 ~38,54 43,68 ~26,62 ~12,50 ~5,52 ~6,62 ~2,67 0,75",
            "0,26 ~14,24 ~24,27 ~25,12 ~31,11 ~30,30 ~32,48 ~30,62 ~34,69 ~27,73 ~25,62 ~20,58 ~19,43 ~14,42 ~15,60 ~8,63 ~7,43 ~3,43 0,65",
            "0,17 ~14,15 ~34,11 ~38,16 ~20,21 ~12,24 ~17,40 ~22,54 ~11,60 ~4,65 ~7,72 0,77 0,54 ~12,51 ~8,30 0,28",
            "0,24 ~6,26 ~14,12 ~26,14 ~30,28 ~20,38 ~36,44 ~42,64 ~30,73 ~14,62 ~4,50 ~5,62 10,74 ~2,64 0,56",
        ];
        // Seeded with the number, so a sheet gets the same drops at each call. Adding or
        // reordering the draws below changes all four pictures.
        var random = new Random(number);
        // The paler copy, 1.06 times as large and a little lower, must come first to show as a
        // rim. A number outside 1 to 4 throws here.
        var half = new Cut().Shade.Put(new Cut().Shade.Shape(halves[number - 1]), 0, -2.5f, 1.06f).Deep.Shape(halves[number - 1]);
        // Multiplying two random numbers favours small drops; radii run from .4 to just under 2.4.
        for (var drop = 0; drop < 14; drop++)
            half.Oval(6 + random.Next(38), 10 + random.Next(66), .4f + random.NextSingle() * random.NextSingle() * 2);
        // Sheet 4 has its spot out on the wing, so mirroring makes a pair of eyes. The others have
        // theirs on the fold, where both copies coincide as one; the default case serves sheet 2.
        if (number == 4)
            half.Pale.Oval(26, 56, 8, 5).Accent.Oval(25, 56, 3.4f);
        else
            half.Accent.Oval(
                0,
                number switch
                {
                    1 => 76,
                    3 => 40,
                    _ => 20,
                },
                2.6f,
                5
            );
        // The half must be finished by now, as it is put down twice. The sheet reaches 48 to
        // either side and up to 82, so new shapes in a half have to stay within that.
        return new Cut().Pale.Box(-48, 4, 96, 78).Shade.Line(.4f, "0,4 0,82").Put(half).Put(half, flip: true);
    }
}
