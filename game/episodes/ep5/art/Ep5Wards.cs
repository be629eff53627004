/*
 * Draws the fittings of wards, a yard and an observation room as Cuts. Several pictures depend on
 * an argument: ShutteredWindow on how far it is shut, WatchedCell on a stage, BlotLine on whether
 * the sheets hang. Each call builds its picture afresh, so showing a new state means calling
 * again. Glass and WatchedCell compute their crowds in loops, whereas Proscenium draws one half
 * and mirrors it.
 */
namespace Lantern.Art;

/// <summary>The fittings of the asylum's upper wards and of its back yard.</summary>
public static class Ep5Wards
{
    /// <summary>Five crows, and a gap where a sixth is expected.</summary>
    public static Cut CrowsOnSill() =>
        new Cut().Repeat(6, (cut, i) => cut.Put(i == 3 ? new() : Animals.Crow().Silhouette(), i * 68 - 170, 0, .95f, flip: true));

    /// <summary>
    /// The cloth's upper edge is at y 164, and the plate and bottle rise from there. They must move
    /// with it if the table's height changes.
    /// </summary>
    public static Cut LaidTable() =>
        Furniture
            .Table(340)
            .Pale.Shape("-182,164 182,164 190,104 ~130,112 ~64,98 ~0,110 ~-64,98 ~-130,112 -190,104")
            .Shade.Line(3, "-120,158 -126,114")
            .Line(3, "4,158 0,114")
            .Line(3, "122,158 128,114")
            .Body.Shape("-150,164 -100,164 -86,174 -164,174")
            .Shape("-70,164 -48,164 -57,169 -57,186 ~-45,196 -46,216 -72,216 ~-73,196 -61,186 -61,169")
            .Accent.Shape("-144,174 -106,174 -125,212");

    /// <param name="shut">From 0 to 1.</param>
    public static Cut ShutteredWindow(float shut = 0)
    {
        // The shutter is hinged at x 96, and its free edge swings from 150 to -84. While open,
        // that edge is drawn taller to look nearer: half shut, it stands at x 33 and runs from -13
        // to 437.
        var (edge, near) = (float.Lerp(150, -84, shut), float.Lerp(26, 0, shut));
        var cut = new Cut().Box(-100, 0, 200, 420).Box(-120, -16, 240, 20);
        // Anything below 1 shows the sky with the leaf over it. From 1 upward the closed drawing
        // with its slats is used instead, so the last step is a change of picture, not more
        // movement.
        if (shut < 1)
            return cut
                .Sky.Box(-84, 14, 168, 390)
                .Body.Box(-3, 200, 6, 210)
                .Box(-84, 300, 168, 6)
                .Box(-84, 190, 168, 14)
                .Shape($"96,4 {edge},{-near} {edge},{424 + near} 96,416")
                .Flame.Shape("0,6 96,6 96,46 84,46");
        return cut
            .Lift.Box(-84, 14, 168, 390)
            .Slit.Line(2, "0,16 0,402")
            .Repeat(14, (slats, i) => slats.Line(1.6f, $"-72,{38 + i * 26} -12,{38 + i * 26}").Line(1.6f, $"12,{38 + i * 26} 72,{38 + i * 26}"));
    }

    /// <summary>The observation glass is framed like a stage.</summary>
    public static Cut Proscenium()
    {
        // Shapes that cross the middle start at x 0, so that they meet their mirror image without
        // a gap.
        var half = new Cut()
            .Box(420, -40, 44, 560)
            .Box(408, -40, 68, 44)
            .Box(408, 450, 68, 24)
            .Shape("0,470 300,470 ~384,452 420,390 420,470 490,474 500,510 ~250,516 ~90,548 0,584")
            .Box(0, -30, 470, 32)
            .Oval(470, 524, 16)
            .Flame.Line(2.5f, "0,492 470,492")
            .Line(2.5f, "442,20 442,436")
            .Line(2.5f, "0,-14 400,-14");
        // The rosette goes on last and covers the join at the top.
        return new Cut().Put(half).Put(half, flip: true).Put(Carvings.Rosette(24), 0, 534);
    }

    /// <summary>A chair seen from behind.</summary>
    public static Cut StallSeat() =>
        new Cut()
            .Box(-46, 0, 9, 200)
            .Box(37, 0, 9, 200)
            .Box(-42, 44, 84, 6)
            .Accent.Box(-50, 104, 100, 22, 8)
            .Body.Box(-48, 96, 96, 12)
            .Oval(0, 210, 52, 56)
            .Flame.Oval(0, 226, 11, 7);

    /// <summary>The mirror, with row behind row of empty seats in it.</summary>
    public static Cut Glass()
    {
        var glass = new Cut().Tone(.74f).Box(-424, 0, 848, 474).Tone(.82f).Shape("-90,0 60,0 330,474 180,474").Shape("90,0 120,0 390,474 360,474");
        // Runs from the farthest row to the nearest, so that front seats cover those behind.
        for (var row = 7; row >= 0; row--)
        {
            // Each row is .8 the size of the one before it: 1, .8, .64, down to about .21.
            var size = MathF.Pow(.8f, row);
            // Rows close up towards y 400 as they shrink: row 0 stands at 0, row 1 at 80, row 7 at
            // about 316. Their tone nears the .74 of the background, which makes them fade with
            // distance.
            var (y, gap, tone) = (400 * (1 - size), 106 * size, .5f + row * .028f);
            // Starting at 1.1 gaps leaves an aisle in the middle. A seat is added only if its
            // right edge stays within 424: the front row has x 116.6, 222.6 and 328.6 on each
            // side, the next row has four.
            for (var x = gap * 1.1f; x + 44 * size < 424; x += gap)
            {
                // Symmetrical about x 0, so one seat serves both sides without a flip.
                var seat = new Cut().Tone(tone).Oval(0, 86, 44, 46).Box(-38, 0, 8, 80).Box(30, 0, 8, 80).Box(-42, 14, 84, 16, 6);
                glass.Put(seat, x, y, size).Put(seat, -x, y, size);
            }
        }
        return glass;
    }

    /// <summary>The cell behind the glass. With every stage its owner has drawn more of an audience on the wall.</summary>
    public static Cut WatchedCell(int stage)
    {
        var cut = new Cut()
            .Tone(.3f)
            .Box(-424, 0, 848, 474)
            .Tone(.46f)
            .Box(-330, 70, 690, 404)
            .Tone(.38f)
            .Shape("-424,0 -330,70 360,70 424,0")
            .Tone(.72f)
            .Shape("130,420 170,420 350,70 -50,70")
            .Tone(.86f)
            .Oval(150, 50, 220, 36)
            .Fuse();
        // Stage 0 gives 3 figures, stage 1 gives 10, stage 3 gives 24, which is four full rows.
        // One more row would reach y 483, above the wall's top at 474, and nothing here limits the
        // stage.
        for (var i = 0; i < 3 + stage * 7; i++)
        {
            // Six to a row, with every other row moved 22 to the right: figure 7 is at -216,206.
            var (x, y) = (-290 + i % 6 * 52 + i / 6 % 2 * 22, 130 + i / 6 * 76);
            cut.Tone(.16f).Oval(x, y + 34, 12, 15).Shape($"{x - 21},{y} ~{x - 14},{y + 17} ~{x + 14},{y + 17} {x + 21},{y}");
        }
        // The lamp comes after the figures to stay in front, and shares x 150 with the pool of
        // light on the floor.
        return cut.Flame.Oval(150, 418, 14).Deep.Box(148, 436, 4, 38).Shape("112,418 140,442 160,442 188,418");
    }

    /// <summary>A line of pegs, with or without the four blots.</summary>
    public static Cut BlotLine(bool hung) =>
        new Cut()
            .Line(3, "-250,170 ~-120,124 ~100,122 250,176")
            .Repeat(4, (cut, i) =>
            {
                // The outer pegs sit 16 higher than the inner two, following the sag of the line.
                var (x, top) = (i * 106 - 160, i is 0 or 3 ? 138 : 122);
                // Blots are numbered from 1, hence i + 1, and tilt by -4 and 4 in turn. The peg is
                // drawn afterwards so that it grips the sheet from the front.
                if (hung)
                    cut.Put(Ep5AsylumItems.Blot(i + 1), x, top - 82, turn: i % 2 * 8 - 4);
                cut.Body.Box(x - 3, top - 10, 6, 24);
            });

    /// <summary>The black wing of the lower wards, with spikes along its eaves.</summary>
    public static Cut Wing() =>
        new Cut()
            .Shape("0,0 30,520 0,540 60,560 330,760 560,760 560,0")
            .Box(180, 600, 56, 200)
            .Repeat(9, (cut, i) => cut.Taper(7, 1, $"{20 + i * 34},{530 + i * 24} {-6 + i * 34},{590 + i * 24}"))
            .Repeat(3, (cut, i) => cut.Tone(.3f).Box(110 + i * 120, 440, 60, 50).Body.Box(126 + i * 120, 440, 6, 50).Box(148 + i * 120, 440, 6, 50));

    public static Cut Sketch() => new Cut().Put(new Cut().Box(-40, -6, 96, 8).Pale.Box(-34, 2, 84, 5), 10, 0, turn: 28);

    /// <summary>
    /// The pen starts at y 40, inside the neck that ends at 44, so it seems to stand in the ink.
    /// </summary>
    public static Cut InkPot() => new Cut().Deep.Oval(30, 2, 70, 7).Box(-18, 0, 36, 34, 8).Box(-9, 30, 18, 14).Taper(3, 7, "0,40 20,100");
}
