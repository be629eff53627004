/*
 * Draws what is found on the hills, from the granite tor and the hole down to small things such as
 * a bow, a ribbon and a workbasket. The methods give back new cuts and keep no state, so equal
 * arguments give equal pictures. Tor piles up slabs made by Loaf, and DownTheHole nests shrinking
 * discs to give depth. Bow is also used outside the hills, on the parlour's tied clock, so a
 * change to it shows there too.
 */
namespace Lantern.Art;

/// <summary>The hills above the lake.</summary>
public static class Ep7Moor
{
    /// <summary>
    /// Straw names seven colours and the two moods below only six, so the last one may be left out.
    /// </summary>
    public static readonly Mood Straw = new(0x0C0C12, 0x3A4660, 0xD6AC68, 0xFFF2C4, 0xCC3028, 0xFFC850, 0x5C9CD0);
    public static readonly Mood Gloaming = new(0x080812, 0x2A2C5C, 0xA87C9C, 0xFFE2B8, 0xC8322B, 0xFFB04C);
    public static readonly Mood Squall = new(0x0A0A0E, 0x343848, 0xC0704C, 0xFFE4B0, 0xDC2C28, 0xFFDC8C);

    /// <summary>Granite, piled like loaves.</summary>
    public static Cut Tor()
    {
        // The rows give x, base, width, height and turn, from the bottom up. Each base lies 8 to
        // 18 below the top of the slab before, as 112 does against 0 + 130, so that no sky shows
        // between them.
        var tor = new Cut();
        foreach (
            var (x, y, w, h, turn) in new[]
            {
                (0, 0, 470, 130, 0),
                (-24, 112, 360, 104, 3),
                (14, 206, 420, 84, -3),
                (-30, 282, 230, 90, 4),
                (0, 362, 150, 60, 0),
                (30, 410, 390, 108, 7),
            }
        )
            tor.Put(Loaf(w, h), x, y, turn: turn);
        // The twig is rooted at 200,250, inside the third slab, and would hang in the air if that
        // slab were moved.
        return tor.Body.Taper(9, 2, "200,250 ~250,262 300,300").Taper(5, 1, "250,264 256,310");
    }

    /// <summary>
    /// The two loops and two ends meet at 0,0, so the knot is the point by which a caller places
    /// it.
    /// </summary>
    public static Cut Bow() =>
        new Cut()
            .Accent.Shape("0,0 ~-30,26 ~-40,4 ~-26,-8")
            .Shape("0,0 ~30,26 ~40,4 ~26,-8")
            .Taper(8, 12, "0,0 ~-10,-30 -24,-56")
            .Taper(8, 12, "0,0 ~12,-26 10,-60");

    /// <summary>Caught at 0,0, and streaming to the left.</summary>
    public static Cut Ribbon(float wave = 0)
    {
        // Points go left by 24 while the swing grows by 2 at each. With wave 0 and droop 11 the
        // first is sin(1.2) * 7 - 11, cut to -4, giving "~-24,-4". A wave of 1 is a full turn and
        // matches 0, so it can loop.
        string Tail(int points, float droop) =>
            string.Join(' ', Enumerable.Range(1, points).Select(i => $"~{-i * 24},{(int)(MathF.Sin(i * 1.2f - wave * MathF.Tau) * (5 + i * 2) - i * droop)}"));
        // A negative droop lifts the long tail by 21 at its end, while the short one sinks by 55.
        // The knot goes on last to hide where they start.
        return new Cut().Accent.Taper(12, 18, $"0,0 {Tail(7, -3)}").Taper(12, 16, $"0,0 {Tail(5, 11)}").Oval(0, 0, 10);
    }

    public static Cut Stick() => new Cut().Taper(17, 9, "110,6 ~20,16 -110,10").Taper(7, 4, "-60,13 -100,40");

    /// <summary>
    /// The ball and needles come before the basket, whose front hides their lower parts up to y 54.
    /// </summary>
    public static Cut Workbasket() =>
        new Cut()
            .Accent.Oval(-20, 56, 20)
            .Flame.Repeat(7, (cut, i) => cut.Taper(4, 1, $"14,40 {i * 9 - 4},{120 - i * 5}"))
            .Body.Shape("-54,54 54,54 42,0 -42,0")
            .Line(5, "-48,54 ~0,104 48,54");

    /// <summary>Three crosses and a dog, in crayon; the stone lies on the corner.</summary>
    public static Cut SheetUnderStone() =>
        new Cut()
            .Pale.Shape("-84,0 66,0 92,62 -54,62")
            .Body.Repeat(3, (cut, i) => cut.Line(3.5f, $"{i * 24 - 56},18 {i * 24 - 46},46").Line(3.5f, $"{i * 24 - 57},36 {i * 24 - 44},36"))
            .Shape("12,16 16,16 18,26 40,26 40,16 44,16 48,32 58,36 56,44 46,50 42,42 16,40 4,50 10,36")
            .Flame.Oval(30, 9, 8, 5)
            .Body.Oval(76, 56, 20, 13);

    /// <summary>Seen at a slant, facing right.</summary>
    public static Cut Bench() =>
        new Cut()
            .Line(14, "-130,-30 -116,90 -140,210")
            .Line(12, "10,0 20,110 0,226")
            .Line(14, "-30,-20 -40,90")
            .Line(12, "110,10 100,110")
            .Shape("-124,80 -30,78 112,104 112,118 14,120 -124,98")
            .Repeat(3, (cut, i) => cut.Line(20, $"{-126 - i * 7},{132 + i * 34} {14 - i * 6},{152 + i * 33}"));

    /// <summary>
    /// The sine takes the tufts along the near rim: y is 12 at both ends and -18 in the middle,
    /// close to the lowest point of the opening at -16.
    /// </summary>
    public static Cut Hole() =>
        new Cut()
            .Flame.Oval(0, 14, 190, 30)
            .Shade.Ring(0, 14, 170, 26, 22)
            .Deep.Repeat(11, (cut, i) => cut.Oval(i * 38 - 190, 12 - 30 * MathF.Sin(i * MathF.PI / 10), 24, 13 + i % 3 * 2));

    public static Cut DishOnGrass() =>
        new Cut().Flame.Shape("-70,40 ~-44,6 0,0 ~44,6 70,40").Oval(0, 40, 72, 18).Shade.Oval(0, 39, 54, 11).Pale.Line(4, "-40,50 ~0,55 30,52");

    /// <summary>Down the shaft, ring within ring, to a chandelier seen from above.</summary>
    public static Cut DownTheHole()
    {
        var shaft = new Cut();
        // The widest disc must come first, since each smaller one covers the middle of the last.
        // Radii shrink from 620 to about 91 while the tone climbs from .1 to about .9.
        for (var ring = 0; ring < 8; ring++)
        {
            var (radius, tone) = (620 * MathF.Pow(.76f, ring), .1f + ring * .115f);
            // The joints fill only the outer quarter or so, because the next disc, .76 as wide,
            // covers the rest. Nine degrees more per ring, nearly half the 20 between joints,
            // staggers them like brickwork.
            var course = new Cut()
                .Tone(tone)
                .Oval(0, 0, radius)
                .Repeat(18, (cut, i) => cut.Put(new Cut().Tone(tone - .08f).Box(0, radius * .74f, radius * .02f, radius * .26f), turn: i * 20 + ring * 9));
            // Centres drift by 9 and 8 per ring, from 0,60 to 63,116, so that the shaft slants
            // towards the chandelier at 68,120.
            shaft.Put(course, ring * 9, 60 + ring * 8);
        }
        shaft
            .Flame.Oval(68, 120, 64)
            .Deep.Ring(68, 120, 26, 3)
            .Repeat(8, (cut, i) => cut.Put(new Cut().Line(2, "0,0 0,36").Pale.Oval(0, 39, 5), 68, 120, turn: i * 45));
        // Grass is set 630 below the first disc's centre and turned about it in steps of 30
        // degrees, which rings the mouth just outside its radius of 620.
        return shaft.Repeat(12, (cut, i) => cut.Put(new Cut().Put(Woods.Grasses(330, 170, i), 0, -630), 0, 60, turn: i * 30));
    }

    public static Cut Milestone() => new Cut().Pale.Shape("-16,0 -16,40 ~0,54 16,40 16,0").Deep.Box(-7, 26, 14, 4).Box(-7, 16, 14, 4);

    /// <summary>From the lamp, so far to the right and up.</summary>
    public static Cut Beam(float reach, float rise) =>
        new Cut().Flame.Oval(0, 0, 13).Tone(1).Shape($"0,0 {reach},{rise + 44} {reach},{rise - 44}").Lamp(0, 0, 130);

    /// <summary>
    /// The slab is sketched about 100 wide and 100 high, then stretched, so 470 by 130 means
    /// factors of 4.7 and 1.3. Its facets reuse corners of the outline, such as 50,30, and must
    /// change together with it.
    /// </summary>
    static Cut Loaf(float w, float h)
    {
        var slab = new Cut().Shape("-42,0 ~-49,24 -50,66 -38,97 -6,92 2,100 ~24,99 39,92 48,68 50,30 41,0 ~0,-4");
        slab.Tone(.2f)
            .Shape("-14,86 4,94 39,90 48,68 50,30 41,52 30,48 22,72")
            .Tone(.1f)
            .Shape("41,52 50,30 41,4 26,12 30,48")
            .Deep.Shape("-42,0 41,0 20,12 -30,16");
        return slab.Warped(SkiaSharp.SKMatrix.CreateScale(w / 100, h / 100));
    }
}
