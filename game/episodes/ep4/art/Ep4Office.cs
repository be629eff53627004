/*
 * Draws the furnishings and papers of an office, each method returning a Cut composed from the
 * bottom layer up. Most of the pictures are fixed chains of shapes, while Blind scales with the
 * window's size and Spike grows with the number of bills. Spike is also the one that uses random
 * numbers, and it seeds them from its own argument, so nothing is shared between calls.
 */
namespace Lantern.Art;

/// <summary>Rirevezer's papers.</summary>
public static class Ep4Office
{
    /// <summary>A tall window behind a slatted blind.</summary>
    public static Cut Blind(float w, float h) =>
        new Cut()
            .Box(-w / 2 - 18, -18, w + 36, h + 36)
            .Sky.Box(-w / 2, 0, w, h)
            .Body.Repeat((int)h / 44, (slats, i) => slats.Box(-w / 2, 30 + i * 44, w, 9 + i * .9f))
            .Box(-w / 4, 0, 5, h)
            .Box(w / 4, 0, 5, h)
            .Put(Drape(170, h + 150, red: false), -w / 2 - 30, h + 30)
            .Put(Drape(170, h + 150, red: false), w / 2 + 30, h + 30, flip: true)
            .Put(Pelmet(w + 90, 5).Muted(), 0, h + 40);

    /// <summary>Bills on a spike that has been lengthened again and again, and bends under them.</summary>
    public static Cut Spike(int bills, float bend)
    {
        var spike = new Cut().Shape("-40,0 40,0 8,24 -8,24");
        // Seeding with the count makes the same number of bills look the same at each drawing, but
        // a different count reshuffles the whole pile and not just its top.
        var random = new Random(bills);
        // Six segments more than there are bills leave a bare point above the pile; with 0 bills
        // those six are still drawn.
        for (var i = 0; i < bills + 6; i++)
        {
            // Each segment starts where the last one ended, at 20 + i * 9, so the curve has no
            // gaps. Segment i goes in before sheet i and segment i + 1 after it, which makes the
            // spike seem to pass through the paper.
            spike.Deep.Line(5, (Aside(i), 20 + i * 9), (Aside(i + 1), 29 + i * 9));
            var sheet = new Cut().Tone(.5f + random.Next(4) * .13f).Shape("-58,-8 50,-8 60,9 -46,9");
            // A sheet follows the spike's sideways shift, strays up to 9 to either side, and tilts
            // further the higher it sits. With a bend of 2, sheet 10 is shifted by 6 and turned by
            // 8 degrees on top of its random tilt of up to 6.
            if (i < bills)
                spike.Put(sheet, Aside(i) + random.Next(-9, 10), 26 + i * 9, turn: random.Next(-6, 7) - bend * i * .4f);
        }
        return spike;

        // The square keeps the foot upright and puts most of the bend near the top: for a bend of
        // 1 the shift is 3 at step 10 and 12 at step 20.
        float Aside(int i) => bend * i * i * .03f;
    }

    /// <summary>
    /// The inner sheet leaves an even border of 12. The disc reaches from 98 to 258, between the
    /// upper and lower pairs of text lines, and must come before the bed and the crescent that lie
    /// on it.
    /// </summary>
    public static Cut Playbill() =>
        new Cut()
            .Box(-150, -10, 300, 420)
            .Tone(.84f)
            .Box(-138, 2, 276, 396)
            .Put(Lettering("Lantern", 49, dark: true), 0, 330)
            .Put(Lettering("House", 49, dark: true), 0, 276)
            .Accent.Oval(0, 178, 80)
            .Put(Bed().Silhouette(), 0, 124, .3f)
            .Put(Crescent(22), 22, 218)
            .Put(Lettering("A Bedtime Story", 25, dark: true), 0, 62)
            .Put(Lettering("One night only", 26, dark: true), 0, 22);

    /// <summary>The newest bill, on a reading stand.</summary>
    public static Cut LatestBill() =>
        new Cut()
            .Shape("-34,0 34,0 24,20 -24,20")
            .Pale.Shape("-42,10 38,8 44,112 -36,116")
            .Deep.Ring(-12, 74, 15, 3)
            .Line(2.4f, "-12,86 -12,74 -2,74")
            .Repeat(3, (lines, i) => lines.Line(2, $"-28,{24 + i * 11} 28,{23 + i * 11}"))
            .Accent.Ring(22, 90, 11, 3);

    /// <summary>The physician's note, soft with folding, against an inkwell.</summary>
    public static Cut FoldedNote() =>
        new Cut()
            .Box(26, 0, 36, 30, 6)
            .Taper(3, 12, "44,28 ~54,70 80,104")
            .Pale.Shape("-44,0 34,0 28,30 36,62 -4,56 -40,64 -46,30")
            .Shade.Shape("-4,0 34,0 28,30 36,62 -4,56")
            .Deep.Repeat(3, (lines, i) => lines.Line(2, $"-32,{16 + i * 14} 20,{16 + i * 14}"));

    /// <summary>Marble, with a fire laid in it.</summary>
    public static Cut ColdHearth() =>
        new Cut()
            .Tone(.5f)
            .Box(-200, 0, 400, 290)
            .Tone(.68f)
            .Box(-230, 286, 460, 26)
            .Box(-204, 0, 46, 286)
            .Box(158, 0, 46, 286)
            .Deep.Shape("-130,0 130,0 130,170 ~80,226 0,240 ~-80,226 -130,170")
            .Tone(.34f)
            .Line(16, "-80,44 60,74")
            .Line(16, "84,44 -56,80")
            .Tone(.2f)
            .Repeat(7, (bars, i) => bars.Box(-93 + i * 30, 0, 6, 56))
            .Box(-100, 28, 200, 6)
            .Put(Ep4Hall.WallClock(0).Body.Shape("-76,-66 76,-66 40,-40 -40,-40"), 0, 372, .9f);
}
