/*
 * Draws the market street, its stalls and its bridge. FruitStall and EelStall both start from
 * Booth, return it bare when closed, and otherwise lay their goods over it, so its counter and
 * awning set the heights they use. Variety comes from remainders of the loop index and not from
 * chance, so the same arguments give the same picture.
 */
namespace Lantern.Art;

/// <summary>The market street, and the bridge that it looks out on.</summary>
public static class Ep3Market
{
    /// <summary>
    /// Width of one arch. The curve in Bridge is written for 300, with its crown at 150, so a
    /// change here alone would leave the arches off centre.
    /// </summary>
    const float Span = 300;

    /// <summary>Far too high for its river, with houses along it; 0,0 is the left end of its roadway.</summary>
    public static Cut Bridge(int arches = 8, bool night = false) => new Cut().Repeat(arches, (bridge, i) =>
        {
            var x = i * Span;
            // Each arch is 1 wider at both sides than its span, so that no seam shows between
            // neighbours.
            bridge.Body.Shape(
                $"{x - 1},0 {x + Span + 1},0 {x + Span + 1},-520 {x + 266},-520 {x + 272},-230 ~{x + 236},-136 ~{x + 150},-100 ~{x + 64},-136 {x + 28},-230 {x + 34},-520 {x - 1},-520"
            );
            bridge.Lift.Box(x, -8, Span, 12);
            // Arches 1, 4, 7 carry a lamp, the others a house. Its height is 330 plus a remainder
            // below 260: arch 2 gives 330 + 194 = 524. Since remainder 1 means a lamp, only roofs
            // 0 and 2 occur.
            bridge.Put(
                i % 3 == 1 ? StreetLamp().Muted() : House(300, 330 + i * 97 % 260, i, night ? i * 3 % 8 : 0, (Roof)(i % 3)).Unlit(),
                x,
                0,
                i % 3 == 1 ? .13f : .3f
            );
        });

    /// <summary>
    /// The ten fruits form rows of 4, 3, 2 and 1. Each row starts 13 further in and 22 higher;
    /// fruit 4 gets 4 * 26 - 91 = 13. The lowest rest on the counter at about 120.
    /// </summary>
    public static Cut FruitStall(bool open = true) =>
        !open
            ? Booth()
            : Booth()
                .Repeat(10, (heap, i) => heap.Accent.Oval(
                        -160
                            + (
                                i < 4 ? i * 26
                                : i < 7 ? i * 26 - 91
                                : i < 9 ? i * 26 - 156
                                : 39
                            ),
                        134
                            + (
                                i < 4 ? 0
                                : i < 7 ? 22
                                : i < 9 ? 44
                                : 66
                            ),
                        14
                    ))
                .Repeat(4, (row, i) => row.Tone(.45f).Oval(80 + i * 28, 136, 14).Oval(83 + i * 28, 153, 7, 12))
                .Body.Line(3, "130,430 130,340")
                .Line(4, "86,334 174,346")
                .Line(2, "68,280 86,334 104,280")
                .Line(2, "156,292 174,346 192,292")
                .Oval(86, 278, 22, 6)
                .Oval(174, 290, 22, 6);

    /// <summary>
    /// Two eels hang on the left from x -210 and four on the right from x 68, which leaves the
    /// middle open.
    /// </summary>
    public static Cut EelStall(bool open = true) =>
        !open
            ? Booth()
            : Booth()
                .Repeat(6, (rail, i) => rail.Put(Eel(170 + i * 37 % 70), i < 2 ? -210 + i * 46 : i * 34, 430, flip: i % 2 == 0))
                .Body.Shape("-170,120 -70,120 -62,160 -178,160")
                .Taper(16, 3, "-120,150 ~-160,176 ~-204,150 ~-200,100 -216,70");

    /// <summary>Black crape hangs from a gallows of poles, in lengths for every height.</summary>
    public static Cut CrapeStall() =>
        new Cut()
            .Line(9, "-130,0 -130,560")
            .Line(9, "130,0 130,560")
            .Line(8, "-170,540 170,540")
            .Repeat(4, (rack, i) =>
            {
                // The four hems come to 130, 201, 272 and 193, so that neighbours differ in
                // length.
                var (x, hem) = (-116 + i * 60, 130 + i * 71 % 150);
                rack.Deep.Shape($"{x},546 {x + 50},546 ~{x + 54},380 {x + 84},{hem} {x + 54},{hem + 22} {x + 30},{hem - 8} ~{x + 4},380");
                rack.Slit.Taper(1, 2, $"{x + 24},520 ~{x + 28},380 {x + 50},{hem + 40}");
            })
            .Repeat(5, (rolls, i) =>
                rolls.Body.Oval(i < 3 ? i * 56 - 56 : i * 56 - 196, i < 3 ? 28 : 76, 28).Slit.Ring(i < 3 ? i * 56 - 56 : i * 56 - 196, i < 3 ? 28 : 76, 12, 2)
            );

    /// <summary>A length of wall with a gate post at its right end, which is at 0,0.</summary>
    public static Cut GatePier() =>
        new Cut().Put(GardenWall(330, 500), -200).Body.Box(-70, 0, 70, 560).Lift.Box(-82, 556, 94, 18).Body.Oval(-35, 602, 28).Put(Ivy(420, 3), -250, 100);

    /// <summary>Left over from some feast; the string begins at 0,0.</summary>
    public static Cut Pennants(float width = 900)
    {
        var flags = new Cut().Line(3, [.. Enumerable.Range(0, 31).Select(i => (width * i / 30, Sag(i / 30f)))]);
        // The first and last points are left out: there the string is fastened.
        for (var i = 1; i < 30; i++)
        {
            var (x, y) = (width * i / 30, Sag(i / 30f));
            // Flags 3, 10, 17 and 24 are missing. The tip is pushed 0 to 13 to the right, so the
            // flags do not hang alike.
            if (i % 7 != 3)
                (i % 4 == 0 ? flags.Accent : flags.Body).Shape($"{x - 17},{y} {x + 17},{y} {x + i * 5 % 14},{y - 50}");
        }
        return flags;

        // Zero at both ends and deepest in the middle: -380 * .5 * .5 = -95, whatever the width.
        // String and flags both use it, so the flags stay on the string.
        static float Sag(float part) => -380 * part * (1 - part);
    }

    public static Cut Doormat() => new Cut().Accent.Shape("-90,26 90,26 106,0 -106,0").Shade.Line(3, "-80,13 80,13");

    static Cut Booth()
    {
        var booth = new Cut().Box(-190, 0, 9, 460).Box(181, 0, 9, 460).Box(-190, 0, 380, 112).Lift.Box(-202, 108, 404, 13);
        for (var i = 0; i < 9; i++)
        {
            // The strips are 34 wide at the top and 52 at the hem, so the awning spreads from 153
            // to 234 on each side of the middle.
            var (top, hem) = (-153 + i * 34, -234 + i * 52);
            booth.Slit.Line(1.6f, $"{-168 + i * 42},8 {-168 + i * 42},100");
            (i % 2 == 0 ? booth.Accent : booth.Pale).Shape($"{top},540 {top + 34},540 {hem + 52},456 ~{hem + 46},434 ~{hem + 26},426 ~{hem + 6},434 {hem},456");
        }
        return booth;
    }

    /// <summary>
    /// It hangs down from 0,0. The bends are shares of the length, but the head stays at -44, so a
    /// very short eel would fold back on itself.
    /// </summary>
    static Cut Eel(float length) =>
        new Cut()
            .Line(2, "0,0 0,-30")
            .Oval(0, -44, 10, 20)
            .Taper(21, 3, $"0,-44 ~7,{-length * .45f} ~-8,{-length * .75f} ~4,{-length} 16,{-length - 16}")
            .Pale.Oval(3, -40, 2.6f);
}
