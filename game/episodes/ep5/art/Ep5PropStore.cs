/*
 * Draws stage scenery, roots, labelled chairs, windows and safes as Cuts. Public methods assemble
 * whole pictures, while the private ones supply shared parts: Flat the framed canvas of both
 * painted flats, Strongbox the shell of both safes, Label the tag on the chairs. Positions in the
 * callers rely on the measures of those parts, so a changed part has to be checked against every
 * picture that uses it. GraspingRoots differs in that it works from a table of paths and places
 * boughs at points parsed out of them.
 */
namespace Lantern.Art;

/// <summary>The house without doors and its passage are furnished from a theatre.</summary>
public static class Ep5PropStore
{
    /// <summary>
    /// Nothing clips the firs, so their sizes keep them inside the canvas, which ends at x -186 and
    /// 186. Sizes in the back row run .5, .6, .7, and both end trees get .5: 150 plus half of 66 is
    /// 183. The big fir at -110 reaches -182.6.
    /// </summary>
    public static Cut ForestFlat() =>
        Flat(.74f)
            .Pale.Oval(70, 330, 44)
            .Tone(.52f)
            .Repeat(7, (cut, i) => cut.Put(Fir(.52f), -150 + i * 50, 60, .5f + i % 3 * .1f))
            .Put(Fir(.26f), -110, 14, 1.1f)
            .Put(Fir(.18f), 116, 14, .9f)
            .Put(Fir(.34f), 0, 14, .6f);

    /// <summary>
    /// Rows go from far to near, each 42 lower and painted over the one before, which leaves a
    /// strip of that showing. Waves start 2 below the top of their box so that no gap opens. The
    /// fifth box is 32 high; a sixth would come out at -10.
    /// </summary>
    public static Cut SeaFlat() =>
        Flat(.86f)
            .Accent.Oval(-50, 270, 50)
            .Repeat(5, (cut, row) =>
                cut.Tone(.62f - row * .1f)
                    .Box(-186, 14, 372, 200 - row * 42)
                    .Repeat(6, (waves, i) => waves.Put(Wave(.62f - row * .1f), -186 + i * 62, 212 - row * 42))
            );

    /// <summary>The foot of a tree, and the roots that close round the stored flats. Its 0,0 is on the ground.</summary>
    public static Cut GraspingRoots()
    {
        var tree = new Cut().Shape("-190,-20 ~-90,30 ~-66,110 -110,180 -30,180 0,130 40,180 120,180 ~70,100 ~96,30 200,-20 0,-110");
        (float Girth, string Run)[] roots =
        [
            (76, "-60,-20 ~-270,-90 ~-400,-220 ~-410,-400 ~-372,-500 -400,-590"),
            (76, "60,-20 ~290,-100 ~420,-250 ~410,-420 ~440,-520 400,-590"),
            (50, "-40,-50 ~-170,-130 ~-250,-180 -262,-270"),
            (50, "0,-60 ~-20,-150 ~16,-230 -6,-340"),
            (48, "50,-50 ~170,-140 ~250,-200 240,-280"),
            (26, "-340,-150 ~-480,-190 ~-540,-260 -530,-330"),
            (26, "370,-180 ~520,-230 ~580,-300 640,-330"),
        ];
        // Put and Taper add to tree itself, which is why their results can be dropped here.
        foreach (var (i, (girth, run)) in roots.Index())
        {
            // The root thins from its girth to 4. Boughs then grow at its inner points, as the
            // slice leaves out both ends. Their turn depends on the side: on the root through
            // -20,-150 and 16,-230 the first gets -130 and the second -50. An x of 0 counts as
            // right.
            tree.Taper(girth, 4, run);
            foreach (var knot in Outline.Parse(run)[1..^1])
                tree.Put(Bough(80, i + (int)girth), knot.X, knot.Y, turn: knot.X < 0 ? -130 : -50);
        }
        return tree;
    }

    /// <summary>A coffin in the earth, seen from the side.</summary>
    public static Cut BuriedBox(float turn) =>
        new Cut().Put(new Cut().Shape("-90,-12 -50,-26 90,-14 90,14 -50,26 -90,12").Lift.Line(4, "-60,0 10,0").Line(4, "-40,-13 -40,13"), turn: turn);

    public static Cut LabelledChair() => Furniture.Chair().Put(Label(), -40, 190);

    /// <summary>
    /// Three chairs stand on the ground and the rest are stacked about 118 higher per layer. Later
    /// chairs overlap earlier ones, so the list runs from the bottom up.
    /// </summary>
    public static Cut ChairHeap() =>
        new Cut()
            .Repeat(3, (cut, i) => cut.Put(LabelledChair(), i * 110 - 110, flip: i == 2))
            .Put(LabelledChair(), -62, 118, turn: 7)
            .Put(LabelledChair(), 60, 118, turn: -9, flip: true)
            .Put(LabelledChair(), 0, 238, turn: 4)
            .Put(LabelledChair(), 10, 356, turn: -8, flip: true)
            .Put(LabelledChair(), 20, 474, turn: 10);

    /// <summary>Bricks behind the glazing bars.</summary>
    public static Cut BrickedWindow() =>
        new Cut()
            .Box(-112, -12, 224, 344)
            .Accent.Repeat(42, (cut, i) => cut.Box(-98 + i % 3 * 62 + i / 3 % 2 * 12, i / 3 * 23, 58, 19, 2))
            .Shade.Box(-100, 0, 200, 320)
            .Body.Box(-4, 0, 8, 320)
            .Box(-100, 156, 200, 10)
            .Box(-128, -24, 256, 16)
            .Box(-124, 326, 248, 18);

    /// <summary>
    /// Ring, number ring and knob share the centre 0,290 and must move together. The hinges
    /// straddle the door's left edge at -112.
    /// </summary>
    public static Cut Safe() =>
        Strongbox()
            .Lift.Box(-112, 52, 224, 396, 8)
            .Flame.Line(2, "-96,68 96,68 96,432 -96,432 -96,68")
            .Ring(0, 290, 52, 4)
            .Line(7, "-34,170 34,170")
            .Oval(0, 170, 11)
            .Put(Safes.NumberRing(), 0, 290, .2f)
            .Put(Safes.DialKnob(), 0, 290, .2f)
            .Deep.Box(-124, 110, 22, 56, 6)
            .Box(-124, 340, 22, 56, 6);

    /// <summary>It has no back: what is lit in there lies far down.</summary>
    public static Cut OpenSafe() =>
        Strongbox()
            .Repeat(6, (cut, i) => cut.Tone(.34f - i * .06f).Box(-112 + i * 13, 40 + i * 7, 224 - i * 26, 408 - i * 52))
            .Flame.Box(-18, 92, 36, 44, 16)
            .Lift.Shape("112,40 196,4 196,480 112,448")
            .Flame.Oval(198, 290, 8, 40);

    public static Cut Breach() =>
        new Cut()
            .Tone(.8f)
            .Shape("-80,0 -92,120 -66,120 -72,250 -44,250 -44,330 20,346 20,310 62,310 62,210 90,210 78,0")
            .Put(Nature.Ivy(420, 4), -64, 0, .5f)
            .Put(Nature.Ivy(380, 7), 66, 0, .5f);

    /// <summary>
    /// Leaves 24 on either side of a door 224 wide. Safe's door and OpenSafe's hollow both end at y
    /// 448, below the lid at 466. The feet reach 6 into the body so that no seam shows.
    /// </summary>
    static Cut Strongbox() =>
        new Cut()
            .Box(-136, 24, 272, 450, 10)
            .Box(-148, 466, 296, 22, 6)
            .Shape("-90,488 ~-40,506 0,540 ~40,506 90,488")
            .Box(-130, 0, 54, 30, 10)
            .Box(76, 0, 54, 30, 10);

    /// <summary>
    /// Hangs from the upper end of its string at 0,0, so a caller gives the point where it is tied.
    /// </summary>
    static Cut Label() => new Cut().Pale.Line(1.6f, "0,0 -8,-22").Shape("-8,-20 2,-30 -2,-62 -24,-59 -20,-28").Accent.Line(2.4f, "-11,-36 -13,-52");

    /// <summary>
    /// The canvas is inset by 14 on all four sides, leaving that much of the frame visible.
    /// </summary>
    static Cut Flat(float sky) => new Cut().Box(-200, 0, 400, 440).Tone(sky).Box(-186, 14, 372, 412);

    static Cut Fir(float tone) =>
        new Cut().Tone(tone).Shape("-7,0 -7,40 -66,36 -26,116 -52,112 -18,196 -36,192 0,310 36,192 18,196 52,112 26,116 66,36 7,40 7,0");

    /// <summary>
    /// Begins at x 0 and ends at 62, both at y 0, so copies 62 apart join up and six span the
    /// canvas of 372.
    /// </summary>
    static Cut Wave(float tone) => new Cut().Tone(tone).Shape("0,0 ~22,20 46,26 ~40,12 62,0");
}
