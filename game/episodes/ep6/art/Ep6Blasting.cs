/*
 * Draws the charge, its fuse and the explosion, and derives the younger Rururi from the present
 * one. Blast is the involved part: it lays eight rings from Fire over a dark ground, sets the rock
 * against them as a silhouette, and has Stone add the flying pieces. Nothing is random, so the
 * picture comes out the same each time.
 */
namespace Lantern.Art;

/// <summary>What Rururi takes down to the passage, and the man he was then.</summary>
public static class Ep6Blasting
{
    public static readonly Figure Surgeon = People.Rururi with
    {
        Height = 372,
        Skirt = 104,
        Flare = 20,
        Stoop = -3,
        Marks = Marks.Buttons | Marks.Epaulettes | Marks.Collar,
        Features = People.Rururi.Features with { Wrinkled = false },
    };

    /// <summary>
    /// Sticks 13 wide stand 15 apart and so leave gaps of 2, and every second one is raised by 5.
    /// The bands run from -46 to 46, 2 beyond the bundle on either side.
    /// </summary>
    public static Cut Sticks() =>
        new Cut()
            .Repeat(6, (bundle, i) => bundle.Accent.Box(i * 15 - 44, i % 2 * 5, 13, 92, 4))
            .Pale.Box(-46, 24, 92, 6)
            .Box(-46, 64, 92, 6)
            .Line(3, "0,94 ~6,116 22,122");

    /// <summary>
    /// Sticks is called inside the lambda, so the cut is made when the drawing is asked for and not
    /// when the class is set up.
    /// </summary>
    public static readonly Held Armful = new(() => new Cut().Put(Sticks(), -6, -46, .9f, 12)) { Carriage = new(58, -92) };

    /// <summary>What runs along the fuse.</summary>
    public static Cut Spark() =>
        new Cut().Flame.Repeat(7, (spark, i) => spark.Line(3, $"0,0 {i * 13 - 39},{16 + i * 5 % 3 * 12}")).Pale.Oval(0, 0, 11).Lamp(0, 6, 300, 1);

    /// <summary>The passage in the moment in which the pillar goes, against the fire.</summary>
    public static Cut Blast()
    {
        var blast = new Cut().Tone(-1).Box(-960, -540, 1920, 1080);
        // The widest ring comes first, or it would cover the smaller ones. Sizes shrink from 1000
        // to about 100.
        for (var ring = 0; ring < 8; ring++)
            blast.Put(Fire(ring), 220, -120);
        // Goes back to the dark tone, since the rock must stand black before the fire. Within
        // comes last, to crop what sticks out of the frame.
        return blast
            .Tone(-1)
            .Shape("-960,-540 960,-540 960,-250 640,-236 330,-262 90,-240 -300,-258 -700,-236 -960,-252")
            .Shape("-960,540 -960,-260 -900,60 -820,330 -630,450 -340,390 -60,430 150,396 290,440 480,410 700,360 850,170 910,-60 960,-260 960,540")
            .Shape("160,440 178,230 166,120 196,150 214,70 238,136 262,96 268,240 290,440")
            .Shape("150,-250 166,-120 190,-150 210,-60 236,-130 266,-90 284,-250")
            .Repeat(26, Stone)
            .Within(-960, -540, 1920, 1080);
    }

    /// <summary>From a dull glow to white.</summary>
    static Cut Fire(int ring)
    {
        var (size, points) = (1000 * MathF.Pow(.72f, ring), new string[34]);
        for (var i = 0; i < points.Length; i++)
        {
            // Odd points are drawn in by .16, which makes the edge jagged, and the remainder adds
            // 0 to .2. In ring 0, point 0 lies at 1000 and point 1 at 1000 * (1 + .1 - .16) = 940.
            var (angle, away) = (i * MathF.Tau / points.Length, size * (1 + (i * 7 + ring * 3) % 5 * .05f - i % 2 * .16f));
            points[i] = $"{MathF.Cos(angle) * away:0},{MathF.Sin(angle) * away * .8f:0}";
        }
        var fire = new Cut();
        // Rings 3 and 5 take coloured papers. The others brighten with their number, from .14 for
        // ring 0 to .98 for ring 7.
        var paper = ring switch
        {
            3 => fire.Accent,
            5 => fire.Flame,
            _ => fire.Tone(.14f + ring * .12f),
        };
        return paper.Shape(string.Join(' ', points));
    }

    static void Stone(Cut blast, int number)
    {
        // Steps of 2.4 radians, about 137.5 degrees, keep neighbours from lining up. The distance
        // grows from 130 to 705 over the 26 stones, and the size varies between 8 and 37.
        var (angle, away, size) = (number * 2.4f, 130 + number * 23, 8 + number * 23 % 30);
        // The stones spread from x 220, the middle of the fire. The absolute value keeps their
        // centres at -160 or higher, so none flies downwards.
        var (x, y) = (220 + MathF.Cos(angle) * away, MathF.Abs(MathF.Sin(angle)) * away * .6f - 160);
        blast.Shape($"{x - size:0},{y - size / 2:0} {x - size / 3:0},{y + size:0} {x + size:0},{y + size / 3:0} {x + size / 2:0},{y - size:0}");
    }

    /// <summary>
    /// Stands on 0,0 and is 730 high; the crack runs down from just under the top.
    /// </summary>
    public static Cut Pillar() =>
        new Cut()
            .Shape("-84,0 84,0 80,34 52,52 44,300 50,610 110,680 116,730 -116,730 -110,680 -52,610 -42,330 -52,52 -80,34")
            .Lift.Repeat(7, (pillar, i) => pillar.Line(3, $"-42,{110 + i * 80} 42,{113 + i * 80}"))
            .Slit.Line(2, "10,728 -8,670 14,630 -4,570 6,540");

    /// <summary>From its loose end at 0,0 to the charge, far up on the right.</summary>
    public static Cut Fuse() => new Cut().Accent.Line(8, "-90,10 ~-40,-6 ~30,30 ~-10,44 ~-10,10 ~120,10 ~260,50 ~350,80 396,230").Pale.Oval(-92, 11, 9);

    /// <summary>The outline of the passage, which is repeated into the distance.</summary>
    public static Cut Throat() => new Cut().Shape("-600,0 -560,210 -500,270 -470,420 -330,520 -200,540 -60,600 130,570 280,500 340,380 420,300 470,130 460,0");
}
