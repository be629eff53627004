/*
 * Draws Rizadavu's comforts and the wires outside hung with crows. The furniture is laid down at
 * fixed points from back to front, while CrowdedWires fits itself to a width and scatters its
 * birds by chance from a fixed seed.
 */
namespace Lantern.Art;

/// <summary>What Rizadavu has round him.</summary>
public static class Ep5Parlour
{
    /// <summary>
    /// The seven buttons drop by 11 for each 60 to the right, to follow the slope of the back.
    /// </summary>
    public static Cut ChaiseLongue() =>
        new Cut()
            .Line(14, "-220,50 -236,0")
            .Line(14, "220,50 236,0")
            .Shape("-250,40 250,40 256,130 ~200,176 ~40,200 ~-110,268 ~-230,250 ~-290,200 -262,150")
            .Pale.Shape("-232,96 238,96 238,126 ~192,160 ~36,184 ~-112,250 ~-222,234 ~-266,200 -242,152")
            .Shade.Repeat(7, (buttons, i) => buttons.Oval(i * 60 - 200, 200 - i * 11, 5))
            .Accent.Box(-244, 60, 488, 40, 16);

    /// <summary>Laid for one, and amply.</summary>
    public static Cut Luncheon() =>
        new Cut()
            .Box(-12, 20, 24, 110)
            .Line(12, "-70,4 ~0,34 70,4")
            .Pale.Shape("-130,160 130,160 140,84 ~90,94 50,76 ~0,90 -50,76 ~-90,94 -140,84")
            .Body.Shape("-116,160 -104,170 ~-84,222 ~-40,240 ~4,222 24,170 36,160")
            .Flame.Oval(-40, 248, 9)
            .Body.Shape("56,160 96,160 ~100,210 82,240 82,276 70,276 70,240 ~52,210")
            .Accent.Shape("104,214 128,214 ~124,194 118,188 118,164 126,160 106,160 114,164 114,188 ~108,194");

    /// <summary>It stands at "fair".</summary>
    public static Cut Barometer() =>
        new Cut()
            .Shape("-20,40 -16,190 ~-28,214 0,246 ~28,214 16,190 20,40")
            .Oval(0, 0, 60)
            .Oval(0, -70, 18)
            .Pale.Oval(0, 0, 46)
            .Box(-4, 80, 8, 110)
            .Accent.Line(4, "-12,-12 28,28")
            .Flame.Ring(0, 0, 48, 4);

    /// <summary>Wires like the lines of a score, with crows for notes.</summary>
    public static Cut CrowdedWires(float w)
    {
        // The fixed seed brings the same crows for the same width; one more call to random would
        // shift those that come after it.
        var (cut, random) = (new Cut(), new Random(5));
        for (var wire = 0; wire < 3; wire++)
        {
            // Wire and crows both take their height from Sag, which keeps the feet on the wire.
            cut.Body.Line(2.5f, [.. Enumerable.Range(0, 21).Select(i => (i * w / 20, wire * 80 + Sag(i * w / 20)))]);
            // Gaps run from 52 to 190. One factor is 0 about a third of the time, which packs
            // crows at the closest distance.
            for (var x = 30 + random.Next(60); x < w; x += 52 + random.Next(3) * random.Next(70))
                cut.Put(Crow(), x, wire * 80 + Sag(x), .75f + random.NextSingle() * .25f, flip: true);
        }
        return cut;

        // A steady rise less a dip of 50 at mid-span: for a width of 600 it gives 0, -32 and 36 at
        // the start, middle and end. The width must be above 0, as x is divided by it.
        float Sag(float x) => x * .06f - 50 * MathF.Sin(x / w * MathF.PI);
    }
}
