/*
 * Draws the cellar and what lies or burns in it as Cuts, later shapes over earlier ones. Coal,
 * CoalMountain and Flames take their irregularity from a seeded Random, so the same call gives the
 * same picture each time; Stubs, Tally and ChalkEye use remainders to the same end. One more
 * random call inside a loop shifts the values that follow it.
 */
namespace Lantern.Art;

/// <summary>What lies under the classroom.</summary>
public static class Ep2Cellar
{
    /// <summary>Twelve steps that climb to the left from 0,0, with a rope for a rail.</summary>
    public static Cut Steps() =>
        new Cut()
            .Repeat(12, (steps, i) => steps.Body.Box(-60 - i * 50, i * 56, 80, 56).Tone(.62f).Box(-52 - i * 50, i * 56 + 50, 78, 7))
            .Body.Shape("0,0 -600,672 -690,672 -690,620 -130,0")
            .Line(9, "6,0 6,210")
            .Oval(6, 216, 11)
            .Line(4, "6,200 ~-130,300 -290,530 ~-420,620 -560,840")
            .Line(6, "-290,380 -290,536");

    /// <summary>An iron slide that comes down from the right to 0,0, with one clean stripe in it.</summary>
    public static Cut Chute() =>
        new Cut()
            .Shape("150,250 350,250 350,370 ~320,424 ~250,446 ~180,424 150,370")
            .Sky.Shape("166,262 334,262 334,366 ~308,412 ~250,430 ~192,412 166,366")
            .Body.Repeat(4, (bars, i) => bars.Line(6, $"{196 + i * 36},424 {196 + i * 36},{i switch { 1 or 2 => 384, _ => 262 }}"))
            .Line(12, "210,130 210,-136")
            .Line(7, "210,-60 110,60")
            .Shape("-120,-20 80,-40 350,250 340,266 160,266 -124,4")
            .Tone(.2f)
            .Shape("-100,0 64,-16 326,260 174,260")
            .Tone(.74f)
            .Shape("-50,-5 ~70,104 226,260 274,260 ~130,104 14,-11");

    public static Cut Coal(float w = 520, float h = 210)
    {
        var random = new Random(4);
        var heap = new Cut().Shape($"{-w / 2},0 ~{-w * .2f},{h * .6f} ~0,{h * .94f} ~{w * .2f},{h * .6f} {w / 2},0");
        for (var i = 0; i < 110; i++)
        {
            var side = random.NextSingle() * 2 - 1;
            var lump = new Cut().Tone(i % 4 * .035f).Shape("-16,-8 6,-14 18,0 8,14 -12,10");
            // Lumps with an even i lie along the slope, those with an odd i at random heights
            // beneath it. With the default size a side of .5 puts an even one at 135.2,115. The
            // spread of .52 w lets some lie just beyond the foot.
            heap.Put(lump, side * w * .52f, 10 + (1 - MathF.Abs(side)) * h * (i % 2 == 0 ? 1 : random.NextSingle()), .6f + random.NextSingle() * .6f, i * 47);
        }
        return heap;
    }

    /// <summary>Four small coats, folded on a stool, and a school cap on top.</summary>
    public static Cut Coats() =>
        new Cut()
            .Line(9, "-52,0 -40,84")
            .Line(9, "52,0 40,84")
            .Line(5, "-46,34 46,34")
            .Box(-64, 80, 128, 13, 4)
            .Repeat(4, (pile, i) => pile.Put(FoldedCoat(i), i % 2 * 8 - 4, 93 + i * 25))
            .Body.Shape("-36,192 ~-28,216 ~0,226 ~24,214 30,200 54,192")
            .Lift.Shape("44,110 62,112 ~74,80 72,44 56,42 ~56,80")
            .Accent.Box(55, 38, 18, 8);

    /// <summary>The lids and lashes, as children draw them.</summary>
    public static Cut ChalkEye()
    {
        var eye = new Cut().Pale;
        // The lids are drawn three times, once broad and twice thin, and slip moves ends and bows
        // apart so that the strokes do not coincide. slip is an int, so slip / 2 stays whole: -10
        // gives -5.
        foreach (var (pen, slip) in new[] { (7f, 0), (2.5f, 12), (1.6f, -10) })
            eye.Line(pen, $"{-400 - slip},{slip / 2} ~-210,{112 + slip} ~10,{150 + slip} ~220,{106 + slip / 2} {400 + slip},-6")
                .Line(pen, $"{-400 + slip},4 ~-200,{-100 - slip / 2} ~0,{-132 - slip} ~210,{-96 - slip} {404 - slip},{slip}");
        for (var lash = -6; lash <= 6; lash++)
        {
            // lid lowers a lash's root as the eyelid curves down: 1 in the middle, about .31 at
            // lash 6, whose root is then near 336,46. Its length is 62 + 36 % 5 * 7 = 69.
            var (x, lid, length) = (lash * 56, 1 - lash * lash / 52f, 62 + lash * lash % 5 * 7);
            eye.Taper(7, 1.5f, $"{x},{150 * lid} ~{x * 1.05f},{150 * lid + length * .6f} {x * 1.17f},{150 * lid + length}");
            if (lash % 2 == 0)
                eye.Taper(5, 1.5f, $"{x},{-132 * lid} {x * 1.1f},{-132 * lid - 40}");
        }
        return eye;
    }

    public static Cut Iris() =>
        new Cut()
            .Pale.Ring(0, 0, 98, 6)
            .Ring(3, -2, 92, 2)
            .Repeat(28, (rays, i) => rays.Put(new Cut().Pale.Line(2.2f, $"0,50 2,{76 + i % 3 * 6}"), turn: i * 360f / 28))
            .Tone(-1)
            .Oval(0, 0, 44)
            .Pale.Ring(0, 0, 45, 4)
            .Oval(-15, 16, 9);

    /// <summary>A stroke for each Sunday, in fives, in oval rings round 0,0.</summary>
    public static Cut Tally()
    {
        var five = new Cut().Repeat(4, (strokes, n) => strokes.Line(2.2f, $"{n * 8 - 12},-14 {n * 8 - 11},14")).Line(2.2f, "-17,-8 18,8");
        var wall = new Cut();
        for (var ring = 0; ring < 6; ring++)
        {
            var (across, down, count) = (490 + ring * 70, 250 + ring * 52, 40 + ring * 5);
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                // Marks at 300 or higher are left out, which opens the outer rings at the top;
                // ring 0 reaches only 250 and stays whole. Atan2 with the axes exchanged gives the
                // oval's normal, not the angle from the centre. Adding 86 to 94 then lays each
                // five along its ring, up to 4 degrees crooked.
                if (sin * down < 300)
                    wall.Put(five, cos * across, sin * down, 1 + ring * .08f, float.RadiansToDegrees(MathF.Atan2(sin * across, cos * down)) + 86 + i * 5 % 9);
            }
        }
        return wall;
    }

    /// <summary>Each candle was stuck on the stubs of the earlier ones. The heap falls off to the right; a few still burn.</summary>
    public static Cut Stubs(int rows)
    {
        var heap = new Cut();
        // Goes from the top down, so that each lower and longer row is painted over the foot of
        // the one above.
        for (var row = rows - 1; row >= 0; row--)
        {
            var (reach, foot) = ((rows - row) * 52, row * 56);
            heap.Body.Box(-180, 0, reach + 150, foot + 24, 14);
            for (var x = -170; x < reach - 40; x += 27)
            {
                // x is squared because a negative x could give a negative remainder. Candles end
                // 44 to 90 above foot: x = -170 in row 0 gives 86.
                var top = foot + 44 + (x * x + row * 17) % 47;
                heap.Tone(.36f + (x * x + row) % 3 * .2f)
                    .Box(x, foot + 14, 17, top - foot - 14, 4)
                    .Taper(7, 3, $"{x + 4},{foot + 20} {x + 4},{Math.Max(2, foot - top % 29)}");
                heap.Body.Line(2, $"{x + 8},{top} {x + 9},{top + 8}");
                // True once in a row, for the last candle at the open end.
                if (x + 27 >= reach - 40)
                    heap.Flame.Shape($"{x + 9},{top + 4} ~{x + 16},{top + 16} {x + 9},{top + 38} ~{x + 2},{top + 16}");
            }
        }
        return heap;
    }

    /// <summary>Forty winters' deliveries, with the shovel left in the summit.</summary>
    public static Cut CoalMountain()
    {
        var heap = new Cut().Shape("-330,0 -20,440 20,440 360,0");
        var random = new Random(4);
        for (var i = 0; i < 220; i++)
        {
            // The first 60 climb both edges in pairs, 15 higher each time up to 435, and make the
            // outline lumpy; the others fall at random inside. The half width shrinks from 340 at
            // the foot to about 22 at 435.
            var up = i < 60 ? i / 2 * 15 : random.Next(420);
            var across = (i < 60 ? i % 2 * 2 - 1 : random.NextSingle() * 2 - 1) * (340 - up * .73f);
            var lump = new Cut().Tone(i < 60 ? 0 : random.NextSingle() * .2f).Shape("-18,-8 -10,14 10,17 20,0 8,-14");
            heap.Put(lump, across, up + 8, .6f + random.NextSingle() * .7f, random.Next(360));
        }
        return heap.Put(new Cut().Box(-26, 0, 52, 54, 6).Box(-4, 50, 8, 110).Ring(0, 172, 15, 6), 0, 430, turn: 14);
    }

    public static Cut OilCan() =>
        new Cut()
            .Shape("-36,0 36,0 36,74 12,98 12,110 -12,110 -12,98 -36,74")
            .Taper(13, 5, "32,40 84,104")
            .Line(5, "-34,72 ~-62,60 -36,20")
            .Accent.Box(-36, 30, 72, 16);

    public static Cut Spade() => new Cut().Line(7, "-30,0 150,0").Ring(-42, 0, 13, 5).Tone(.3f).Shape("140,-26 196,-26 ~218,-14 224,0 ~218,14 196,26 140,26");

    /// <summary>A sheaf of flames, 400 high; each seed is another moment of it.</summary>
    public static Cut Flames(int seed)
    {
        var random = new Random(seed);
        var fire = new Cut();
        // Each layer is smaller than the one before and painted over it, so in another order the
        // large one would hide the rest.
        Tongues(fire.Accent, 7, 150, 430);
        Tongues(fire.Flame, 7, 125, 350);
        Tongues(fire.Tone(1), 5, 70, 170);
        return fire.Fuse();

        void Tongues(Cut paper, int count, float half, float height)
        {
            for (var i = 0; i < count; i++)
            {
                // Runs from -1 to 1 with 0 for the middle tongue, so count must be above 1. At the
                // edges the height drops to .38. Next leaves out its upper bound, which makes the
                // random factor .78 to 1.05: the middle tongue of the first layer is about 335 to
                // 452 high.
                var side = i * 2f / (count - 1) - 1;
                var (x, h, sway) = (side * half * .8f, height * (1 - .62f * MathF.Abs(side)) * random.Next(78, 106) / 100, random.Next(-26, 26));
                var w = half * .3f;
                paper.Shape(
                    $"{x - w * .6f},0 ~{x - w},{h * .22f} ~{x - w * .4f + sway},{h * .58f} {x - sway * .7f},{h} ~{x + w * .6f + sway},{h * .62f} ~{x + w},{h * .24f} {x + w * .6f},0"
                );
            }
        }
    }

    /// <summary>All that is left: a little ash, the sash, and his cross.</summary>
    public static Cut Ashes() =>
        new Cut()
            .Shape("-120,0 ~-60,18 ~-10,46 ~40,24 124,0")
            .Accent.Taper(11, 6, "-20,30 ~-60,12 ~-100,8 -150,-4")
            .Flame.Repeat(8, (embers, i) => embers.Oval(i * 21 - 70, 5 + i * 7 % 13, 2.4f))
            .Line(5, "14,30 30,86")
            .Line(5, "8,72 42,62")
            .Lamp(0, 20, 200, .5f);

    /// <summary>
    /// It is 24 high, to suit the spacing of 25 in Coats; number only alternates the tone.
    /// </summary>
    static Cut FoldedCoat(int number) =>
        new Cut().Tone(number % 2 * .12f).Box(-56, 0, 112, 24, 11).Accent.Shape("-16,24 16,24 0,12").Flame.Oval(24, 11, 2.8f).Oval(38, 11, 2.8f);
}
