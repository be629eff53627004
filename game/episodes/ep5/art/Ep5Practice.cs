/*
 * Composes vector pictures of furniture and props by chaining shapes, strokes and nested pictures
 * onto a Cut. Coordinates are local to each picture, with y growing upward, and later pieces lie
 * over earlier ones, so the order within a chain matters. The pictures are fixed, except that Blot
 * grows its own from a seed and a line of points. Stubs repeats the private Stub in widening arcs.
 * Nothing is kept between calls.
 */
namespace Lantern.Art;

/// <summary>The doctor's things: his office, his ink blots, his bedroom.</summary>
public static class Ep5Practice
{
    /// <summary>Sixty drawers, one for each patient.</summary>
    public static Cut Drawers() =>
        new Cut()
            .Box(-510, 0, 1020, 790)
            .Box(-530, 780, 1060, 24)
            .Repeat(60, (cut, i) =>
                cut.Put(
                    new Cut().Tone(.3f + i * 7 % 5 * .025f).Box(-45, 0, 90, 112).Tone(.6f).Box(-20, 66, 40, 22).Deep.Oval(0, 36, 8),
                    i % 10 * 100 - 450,
                    30 + i / 10 * 124
                )
            );

    /// <summary>
    /// Keeps the measures of a closed drawer in Drawers, 90 wide with its top at y 112, so it fits
    /// at the same position. The front is shifted to -20,-90, and the .3 shape joins it to the
    /// hole.
    /// </summary>
    public static Cut OpenDrawer() =>
        new Cut().Deep.Box(-45, 20, 90, 92).Tone(.3f).Shape("-45,20 -45,76 -20,66 -20,-90").Deep.Box(-20, -90, 136, 156).Tone(.4f).Box(-20, 60, 136, 6);

    /// <summary>A phrenologist's head as high as the wall, facing left, with its eye shut.</summary>
    public static Cut HeadChart() =>
        new Cut()
            .Tone(.8f)
            .Shape(
                "-250,0 ~-130,40 -110,110 ~-200,104 ~-246,130 -240,172 -260,190 -244,204 -266,220 -256,246 ~-304,266 ~-290,300 -254,366 ~-266,420 ~-220,540 ~-80,606 ~120,604 ~270,520 ~310,380 ~250,240 ~180,150 ~210,50 330,0"
            )
            .Shade.Shape("-110,110 ~0,130 90,210 ~50,100 -122,56")
            .Body.Taper(6, 2, "-226,336 ~-196,320 -156,332")
            .Taper(9, 3, "-244,378 ~-200,388 -150,372")
            .Taper(4, 2, "-244,204 -204,200")
            .Taper(3, 7, "40,276 ~76,290 ~96,256 ~74,212 50,206");

    /// <summary>Sixty halves of tickets, pinned up in rows like seats round their 0,0.</summary>
    public static Cut Stubs() =>
        new Cut().Repeat(5, (rows, row) =>
            rows.Repeat(8 + row * 2, (seats, seat) => seats.Put(new Cut().Put(Stub(), 0, 84 + row * 36), turn: 130f * seat / (7 + row * 2) - 72))
        );

    public static Cut Couch() =>
        new Cut()
            .Taper(20, 8, "-190,60 -200,0")
            .Taper(20, 8, "170,60 184,0")
            .Shape("-230,50 200,50 ~226,130 ~262,200 ~240,236 ~190,210 ~120,120 -230,96")
            .Accent.Shape("-226,92 110,96 ~180,130 ~222,210 ~186,214 ~100,142 ~-60,132 ~-212,128")
            .Pale.Shape("130,160 ~160,200 196,222 208,178 164,140")
            .Shade.Repeat(5, (cut, i) => cut.Oval(-170 + i * 60, 113, 4));

    /// <summary>
    /// Books are 31 high at steps of 32. Widths run 140, 130, 120, 110 and start again, shortened
    /// at the right end alone, so the second band, ending at x 30, still lies on the narrowest
    /// book, which ends at 40.
    /// </summary>
    public static Cut BookTower() =>
        new Cut().Repeat(15, (cut, i) =>
            cut.Put(
                new Cut().Tone(i % 3 * .07f).Box(-70, 0, 140 - i % 4 * 10, 31, 5).Flame.Box(-52, 3, 4, 25).Box(26, 3, 4, 25),
                20 * MathF.Sin(i * .5f) + i * 7 % 12,
                i * 32
            )
        );

    /// <summary>Ink along a line, folded over while it was wet.</summary>
    public static Cut Blot(int seed, params (float X, float Y, float Radius)[] line)
    {
        // The seed fixes the blot. Every Stray call takes the next random number, so adding,
        // dropping or reordering calls changes the blot that a seed gives. Fewer than two points
        // make no segment and leave the blot empty.
        var (random, half) = (new Random(seed), new Cut());
        foreach (var (from, to) in line.Zip(line.Skip(1)))
            for (var i = 0; i < 14; i++)
            {
                // Takes 14 steps towards the next point: between x 0 and x 28, step 7 lies at 14
                // and the last at 26. The end point comes in as the start of the next segment, so
                // the line's last point is approached but not reached.
                var (x, y, radius) = (float.Lerp(from.X, to.X, i / 14f), float.Lerp(from.Y, to.Y, i / 14f), float.Lerp(from.Radius, to.Radius, i / 14f));
                // The factor stays between .45 and .95, so these ovals are smaller than the radius
                // asked for.
                half.Oval(x + Stray(radius * .45f), y + Stray(radius * .45f), radius * (.7f + Stray(.25f)));
                // Droplets stray up to one and a half radii on either axis, and measure 1 to 9
                // however thick the line is.
                half.Oval(x + Stray(radius * 1.5f), y + Stray(radius * 1.5f), 5 + Stray(4));
            }
        // One half is put in twice, the second time mirrored, so the sides match exactly. They
        // meet only where ink reaches x 0.
        return new Cut().Put(half).Put(half, flip: true).Fuse();

        float Stray(float reach) => (random.NextSingle() * 2 - 1) * reach;
    }

    public static Cut Weighbridge() =>
        new Cut()
            .Box(-150, 0, 330, 26, 6)
            .Box(160, 0, 18, 640)
            .Box(40, 628, 210, 9)
            .Box(70, 612, 26, 40, 4)
            .Line(3, "240,630 240,560")
            .Accent.Box(222, 520, 36, 42, 6);

    public static Cut NightTable() =>
        new Cut()
            .Taper(10, 16, "0,30 0,150")
            .Line(8, "-44,0 ~-20,30 0,36 ~20,30 44,0")
            .Box(-62, 148, 124, 10)
            .Box(-34, 158, 68, 14)
            .Put(Ep5Hill.Dial(2, 55), 0, 210, .42f);

    /// <summary>
    /// Stands on 0,0 and is 28 high, which leaves a gap of 8 between the arcs of Stubs, 36 apart.
    /// </summary>
    static Cut Stub() => new Cut().Accent.Shape("-10,0 -4,5 2,-1 10,4 10,28 -10,28").Body.Oval(0, 22, 2.5f);
}
