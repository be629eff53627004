/*
 * Draws the upper floor as Cuts, adding shapes in painting order, with y growing upward. Calls
 * such as Put change the Cut they are made on, which is why the loops can drop the result. Ark and
 * Waves serve both the whole tapestry and the falling cloth, and Selvedge the whole and the cut
 * one, so a change to them shows in several pictures. Ep2Dream builds on Ark, and Ep2Cast takes
 * YoungZiridur.
 */
namespace Lantern.Art;

/// <summary>Under the roof: the upper corridor and the dormitory.</summary>
public static class Ep2Attic
{
    /// <summary>
    /// Features is copied by a nested with, so that only Wrinkled changes and the rest follows
    /// People.Ziridur.
    /// </summary>
    public static readonly Figure YoungZiridur = People.Ziridur with
    {
        Height = 244,
        Head = 1.42f,
        Skirt = 130,
        Nose = .4f,
        Stoop = 8,
        Features = People.Ziridur.Features with { Wrinkled = false },
    };

    /// <summary>Thirty numbered pegs on two rails.</summary>
    public static Cut ThirtyPegs() =>
        new Cut()
            .Box(-350, 100, 700, 20)
            .Box(-350, 0, 700, 20)
            .Repeat(30, (rails, i) => rails.Put(Ep2Lobby.Peg().Pale.Box(-9, 6, 18, 10), -326 + i % 15 * 46, i / 15 * 100, .9f));

    /// <summary>Noah looks out of the ark, and the dove is still away.</summary>
    public static Cut Tapestry() =>
        new Cut()
            .Accent.Box(-340, 0, 680, 760)
            .Flame.Oval(-150, 580, 80)
            .Shade.Repeat(17, (rain, i) => rain.Line(3, $"{-280 + i * 36},{706 - i * 53 % 70} {-300 + i * 36},{560 - i * 31 % 110}"))
            .Put(Ark(), 0, 190)
            .Repeat(3, (sea, i) => sea.Put(Waves(600, 70).Darker(-.2f - i % 2 * .2f), 0, 160 - i * 60, flip: i == 1))
            .Pale.Shape("170,630 ~196,640 204,690 ~222,650 250,646 ~226,626 ~196,618")
            .Put(Selvedge());

    /// <summary>The edges that are still nailed up, and the rest on the floor.</summary>
    public static Cut CutTapestry() =>
        new Cut()
            .Accent.Shape("-340,0 -250,0 -270,170 -226,330 -252,500 -170,620 -60,596 40,650 190,610 262,470 236,300 276,150 250,0 340,0 340,760 -340,760")
            .Put(Selvedge(sill: false))
            .Accent.Shape("130,-50 ~170,10 ~230,60 ~290,36 ~350,50 440,-56")
            .Shade.Taper(14, 2, "220,-50 ~230,0 270,34")
            .Taper(14, 2, "330,-52 ~326,0 350,44")
            .Flame.Shape("170,-40 ~200,-6 216,-44");

    /// <summary>What comes off the wall, between 0 and 1 on its way down.</summary>
    public static Cut FallingCloth(float fallen) =>
        new Cut()
            .Accent.Shape("-250,0 -270,170 -226,330 -252,500 -170,620 -60,596 40,650 190,610 262,470 236,300 276,150 250,0")
            .Flame.Oval(-120, 530, 70)
            .Put(Ark(), 0, 190, .8f)
            .Put(Waves(460, 70).Darker(-.2f), 0, 130)
            .Put(Waves(460, 70).Darker(-.4f), 0, 60, flip: true)
            .Warped(SkiaSharp.SKMatrix.CreateScale(1 - .42f * fallen, 1 - .86f * fallen));

    /// <summary>Behind it is the dark.</summary>
    public static Cut Slit() => new Cut().Body.Shape("0,170 ~46,60 ~40,-60 4,-170 ~-12,-40 ~-10,60").Pale.Line(4, "2,166 ~48,60 ~42,-60 6,-166");

    /// <summary>
    /// The keel touches 0, and the lit window is the Flame box from -90,134 to 6,214. Ep2Dream.Ark
    /// paints a Sky box from -96,128 to 14,220 over this window and the figure in it, so moving the
    /// window means moving that box too.
    /// </summary>
    public static Cut Ark() =>
        new Cut()
            .Shape("-280,170 ~-220,50 ~-120,0 ~120,0 ~220,50 280,170 ~190,124 ~0,112 ~-190,124")
            .Box(-120, 110, 220, 120)
            .Shape("-150,224 130,224 80,290 -100,290")
            .Taper(26, 12, "150,110 ~160,240 180,330")
            .Oval(192, 332, 24, 11)
            .Line(4, "176,336 172,360")
            .Taper(24, 11, "120,110 ~128,220 138,290")
            .Oval(150, 292, 21, 10)
            .Slit.Line(3, "-230,96 ~0,72 230,96")
            .Line(3, "-190,54 ~0,36 190,54")
            .Flame.Box(-90, 134, 96, 80, 6)
            .Body.Oval(-42, 186, 18)
            .Shape("-76,134 ~-60,166 ~-24,166 -8,134")
            .Pale.Oval(-46, 184, 12)
            .Shape("-60,178 -32,178 -50,126")
            .Accent.Oval(52, 180, 18);

    /// <summary>Crests that swell from nothing and sink again.</summary>
    public static Cut Swell(float width, float crest)
    {
        var sea = new Cut().Shape($"{-width / 2},0 ~{-width * .3f},{crest * .5f} ~{width * .3f},{crest * .5f} {width / 2},0");
        // Stopping 40 short of both ends keeps x / width between -.5 and .5, so the cosine stays
        // positive and Pow does not yield NaN. A width of 80 or less gets no crests.
        for (var x = -width / 2 + 40; x < width / 2 - 40; )
        {
            // The cosine is 1 in the middle and nears 0 at the ends. With width 1000 and crest 100
            // the first x is -460 and size about 29, while at x = 0 it would be 100.
            var size = crest * MathF.Pow(MathF.Cos(x / width * MathF.PI), .6f);
            sea.Put(Waves(100, 100), x, 0, size / 100);
            // A curl is as wide as its size, so a step of .9 makes neighbours overlap. crest must
            // be above 0, or x would stand still and the loop would not end.
            x += size * .9f;
        }
        return sea.Fuse();
    }

    /// <summary>A band of curling crests.</summary>
    static Cut Waves(float width, float crest)
    {
        // Rounding down and dividing again makes whole waves fill the width: 600 by 70 gives 8
        // waves of 75. width must be at least crest, or count is 0 and step is not finite.
        var count = (int)(width / crest);
        var step = width / count;
        var wave = new Cut().Shape(
            $"0,0 {step},0 {step},{step * .6f} ~{step * .66f},{step * .8f} {step * .84f},{step * 1.14f} ~{step * .4f},{step} 0,{step * .6f}"
        );
        return new Cut().Repeat(count, (sea, i) => sea.Put(wave, -width / 2 + i * step)).Box(-width / 2, 0, width, step * .6f).Fuse();
    }

    /// <summary>With a porthole, and a towel on its knob.</summary>
    public static Cut BathroomDoor(bool open)
    {
        var frame = new Cut().Box(-116, 0, 232, 476);
        return open
            ? frame.Sky.Box(-98, 0, 196, 458).Tone(.2f).Shape("-98,0 -48,28 -48,436 -98,458")
            : frame
                .Tone(.3f)
                .Box(-98, 0, 196, 458)
                .Body.Oval(0, 340, 58)
                .Sky.Oval(0, 340, 48)
                .Shade.Repeat(4, (door, i) => door.Box(-64, 40 + i * 22, 128, 10))
                .Pale.Shape("62,214 88,214 96,110 54,116")
                .Flame.Oval(76, 216, 8);
    }

    /// <summary>It is never shut right to.</summary>
    public static Cut DormitoryDoor() => Ep2Lobby.GlazedDoor(open: true).Muted().Tone(.66f).Box(-60, 0, 160, 460);

    /// <summary>
    /// The far edge is 30 shorter at each end, as on a floor seen at a slant. The cast binds to
    /// length before the division: 650 gives 6 - 1 = 5 lozenges, 100 apart from -225 to 175.
    /// </summary>
    public static Cut Runner(float length) =>
        new Cut()
            .Accent.Shape($"{-length / 2},0 {length / 2},0 {length / 2 - 30},60 {30 - length / 2},60")
            .Shade.Shape($"{-length / 2},0 {length / 2},0 {length / 2 - 30},60 {30 - length / 2},60")
            .Repeat((int)length / 100 - 1, (runner, i) => runner.Put(new Cut().Shade.Shape("-44,30 0,10 44,30 0,50"), 100 + i * 100 - length / 2));

    /// <summary>In nightshirt and cap, on his way to the right.</summary>
    public static Cut BoyWithCandle(bool nodding) =>
        new Cut()
            .Shape("-52,52 ~-10,44 42,54 ~28,150 ~22,222 0,240 ~-28,218 ~-36,140")
            .Line(11, "-22,56 -40,12 -22,4")
            .Line(11, "16,56 28,6 50,5")
            .Taper(22, 11, "0,210 ~26,166 72,176")
            .Oval(80, 184, 20, 4)
            .Box(76, 184, 8, 32)
            .Shape("80,218 ~87,230 80,252 ~73,230")
            .Put(CappedHead(), 0, 236, turn: nodding ? -24 : 4);

    /// <summary>A web of so many spokes round a hole at 0,0.</summary>
    public static Cut Web(float hole, int spokes = 16)
    {
        var sector = new Cut().Line(2.6f, $"{hole},0 900,0");
        var (sin, cos) = MathF.SinCos(MathF.Tau / spokes);
        // hole must be above 0, since r grows only by multiplying. The factor .47, where .5 would
        // be straight, makes the threads sag towards the hole: with 16 spokes and r = 100 one runs
        // from 100,0 by 90.4,18 to 92.4,38.3.
        for (var r = hole * 1.25f; r < 700; r *= 1.26f)
            sector.Line(1.8f, $"{r},0 ~{r * (1 + cos) * .47f},{r * sin * .47f} {r * cos},{r * sin}");
        return new Cut().Repeat(spokes, (web, i) => web.Put(sector, turn: i * 360f / spokes));
    }

    public static Cut Spider(float drop) =>
        new Cut()
            .Line(1.6f, $"0,0 0,{-drop}")
            .Oval(0, -drop, 11, 14)
            .Oval(0, -drop - 17, 7)
            .Pair(new Cut().Repeat(4, (legs, i) => legs.Line(2.2f, $"0,{-drop - 12} {26 - i * 2},{-drop + 8 - i * 12} {34 - i * 7},{-drop - 6 - i * 14}")));

    /// <summary>
    /// The neck is near 0,0, the point that BoyWithCandle places on the shoulders, so that a nod
    /// does not part head and body.
    /// </summary>
    static Cut CappedHead() => new Cut().Oval(4, 30, 28, 31).Shape("28,36 42,22 28,18").Shape("32,46 ~10,78 ~-36,80 -66,28 ~-42,50 -24,26").Oval(-67, 22, 9);

    public static Cut Skylight() => new Cut().Sky.Shape("-90,0 90,0 130,96 -50,96").Body.Line(7, "0,0 40,96").Line(5, "-70,48 110,48");

    /// <summary>A roof post with its two braces.</summary>
    public static Cut Truss(float height) =>
        new Cut()
            .Box(-20, 0, 40, height + 300)
            .Line(26, $"0,{height - 170} ~-70,{height - 20} -230,{height + 90}")
            .Line(26, $"0,{height - 170} ~70,{height - 20} 230,{height + 110}");

    /// <summary>The gable's window, about its middle.</summary>
    public static Cut Oculus() =>
        new Cut().Oval(0, 0, 104).Sky.Oval(0, 0, 90).Body.Ring(0, 0, 34, 5).Repeat(8, (window, i) => window.Put(new Cut().Box(-2.5f, 34, 5, 60), turn: i * 45));

    /// <summary>A bed with a boy in it, of whom only the cap and a hump are seen.</summary>
    public static Cut SleptIn() => Bedrooms.IronBed(w: 400).Body.Oval(-116, 196, 30, 26).Accent.Shape("-96,130 ~-84,190 ~-20,200 ~40,186 ~110,170 170,130");

    /// <summary>The tapestry's border, and the nails in it.</summary>
    static Cut Selvedge(bool sill = true)
    {
        var border = new Cut().Line(30, "-326,14 -326,746 326,746 326,14" + (sill ? " -326,14" : "")).Flame;
        // Two columns of 19 nails run from 16 up to 745. Then come rows of 15: i / 15 is 0 for the
        // top at 746 and 1 for the foot at 14, so 15 in place of 30 leaves out just the foot.
        return border
            .Repeat(38, (nails, i) => nails.Oval(i % 2 * 652 - 326, 16 + i / 2 * 40.5f, 4))
            .Repeat(sill ? 30 : 15, (nails, i) => nails.Oval(-285 + i % 15 * 40.7f, 746 - i / 15 * 732, 4));
    }
}
