using SkiaSharp;

namespace Lantern.Art;

/// <summary>The sea that Roro cut with a fretsaw, and what stands on its shore.</summary>
public static class Ep8Sea
{
    /// <summary>Hanging from where it stood.</summary>
    public static Cut Upended(Cut cut) => cut.Warped(SKMatrix.CreateScale(1, -1));

    public static Cut Wave() =>
        new Cut()
            .Shape("101,-50 101,40 ~54,66 ~12,116 ~-40,130 ~-78,108 -84,78 ~-62,92 ~-38,84 ~-34,56 ~-62,38 -101,40 -101,-50")
            .Tone(.3f)
            .Taper(1, 11, "70,48 ~30,86 ~-8,118 ~-48,122 -76,96")
            .Tone(.12f)
            .Taper(1, 5, "56,20 ~14,52 -12,88")
            .Oval(-50, 10, 4);

    public static Cut Waves(int count) => new Cut().Repeat(count, (cut, i) => cut.Put(Wave(), (i - (count - 1) / 2f) * 200));

    /// <summary>The nearest board, which ends in the sand on both sides.</summary>
    public static Cut Surf() => Waves(4).Body.Shape("-399,40 ~-470,4 -600,-50 -399,-50").Shape("399,40 ~470,4 600,-50 399,-50");

    /// <summary>Several boards bolted together; it breaks to the left.</summary>
    public static Cut GreatWave()
    {
        (float X, float Y, float Turn)[] claws =
        [
            (130, 548, -50),
            (50, 590, -30),
            (-40, 604, -8),
            (-130, 590, 14),
            (-208, 556, 34),
            (-272, 500, 54),
            (-314, 432, 76),
        ];
        return new Cut()
            .Shape("560,0 ~410,150 ~290,380 ~130,560 ~-70,610 ~-250,540 -330,400 ~-240,450 ~-130,440 ~-50,350 ~-50,210 ~-170,80 -420,0")
            .Repeat(4, (cut, i) =>
                cut.Tone(.1f + i * .05f)
                    .Taper(
                        2,
                        20,
                        $"{i * 130 - 60},10 ~{40 + i * 80},{200 - i * 6} ~{10 + i * 60},{390 + i * 10} ~{-80 + i * 40},{470 + i * 26} {-190 + i * 14},{482 + i * 22}"
                    )
            )
            .Tone(.62f)
            .Taper(2, 46, "300,350 ~130,545 ~-70,592 ~-240,528 -306,430")
            .Repeat(claws.Length, (cut, i) => cut.Put(Foam(), claws[i].X, claws[i].Y, .7f + i * .07f, claws[i].Turn))
            .Deep.Line(3, "-42,250 356,250")
            .Repeat(5, (cut, i) => cut.Flame.Oval(i * 78 - 6, 264, 4).Oval(i * 78 - 6, 236, 4));
    }

    public static Cut BoatOnRod() =>
        new Cut()
            .Box(-3, 0, 6, 130)
            .Line(4, "0,130 0,270")
            .Pale.Shape("6,160 74,164 ~50,220 6,266")
            .Shape("-6,160 -58,164 -6,244")
            .Accent.Shape("-96,164 ~-60,122 ~0,114 ~64,122 104,170 ~60,152 ~-56,150");

    public static Cut Cloud() =>
        new Cut()
            .Box(-210, 0, 420, 44, 22)
            .Oval(-110, 50, 62, 46)
            .Oval(-10, 72, 80, 66)
            .Oval(100, 50, 66, 46)
            .Fuse()
            .Tone(.14f)
            .Line(4, "-60,50 ~-40,100 ~10,108 ~30,76 2,66");

    public static Cut Star() => new Cut().Shape("0,26 7,8 26,8 11,-4 16,-23 0,-12 -16,-23 -11,-4 -26,8 -7,8");

    /// <summary>The stumps of the pier, smaller and smaller towards the right.</summary>
    public static Cut Pier() =>
        new Cut().Repeat(8, (cut, i) =>
            cut.Put(
                new Cut().Shape("-14,0 14,0 12,380 2,420 -4,396 -12,410").Line(7, "0,330 150,130").Line(7, "0,130 150,290"),
                1000 * (1 - MathF.Pow(.84f, i)),
                0,
                MathF.Pow(.84f, i)
            )
        );

    /// <summary>The school as it is seen from the beach, with its bell.</summary>
    public static Cut School() =>
        new Cut()
            .Shape("-190,0 190,0 190,130 206,130 170,190 70,190 26,236 26,290 0,330 -26,290 -26,236 -70,190 -170,190 -206,130 -190,130")
            .Flame.Shape("-12,250 12,250 ~8,272 0,280 ~-8,272")
            .Repeat(5, (cut, i) =>
                (i == 3 ? cut.Flame : cut.Tone(.3f)).Box(i * 70 - 155, 40, 30, 66).Body.Box(i * 70 - 141, 40, 2, 66).Box(i * 70 - 155, 78, 30, 2)
            );

    /// <summary>A pier glass that has come down to the sand.</summary>
    public static Cut Glass() =>
        new Cut()
            .Shape("-170,0 170,0 170,430 150,450 ~80,462 ~40,492 0,520 ~-40,492 ~-80,462 -150,450 -170,430")
            .Sky.Box(-152, 14, 304, 416, 10)
            .Pale.Shape("-152,200 -152,270 0,430 66,430")
            .Shape("-152,160 -152,176 90,430 106,430")
            .Flame.Line(3, "-161,6 -161,438 161,438 161,6")
            .Oval(0, 478, 12, 16)
            .Pair(new Cut().Put(new Cut().Flame.Inlay(Carvings.Tendril()), 18, 456, .5f));

    /// <summary>A tall flat of bare rock.</summary>
    public static Cut Cliff() =>
        new Cut()
            .Put(Ep8Rigging.Brace(280, 130), 356)
            .Body.Shape("-500,0 440,0 400,120 350,170 370,290 270,380 250,480 120,520 60,610 -140,640 -240,690 -500,690")
            .Tone(.14f)
            .Shape("440,0 400,120 350,170 370,290 270,380 250,480 120,520 190,440 190,330 290,260 260,130 320,0")
            .Shape("60,610 -140,640 -60,560 -90,400 10,300 -20,120 50,310 -30,420")
            .Shape("-240,690 -330,520 -270,360 -350,180 -230,350 -280,520");

    /// <summary>The handle that turns the sea.</summary>
    public static Cut Winch() =>
        new Cut()
            .Line(12, "-70,0 0,150 70,0")
            .Ring(0, 150, 96, 11)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Box(-96, -3, 192, 6), 0, 150, turn: i * 45))
            .Flame.Oval(0, 150, 11);

    public static Cut Fretsaw() =>
        new Cut().Line(9, "0,0 ~200,0 ~260,20 ~270,70 ~250,116 ~190,130 0,130").Line(2.5f, "0,0 0,130").Box(-8, 118, 16, 24).Accent.Box(-12, -96, 24, 96, 10);

    public static Cut SawBench() =>
        new Cut()
            .Pair(new Cut().Line(9, "70,0 100,90 130,0"))
            .Box(-150, 84, 300, 14)
            .Put(Wave().Darker(-.2f), 20, 138, .8f)
            .Put(Fretsaw(), -112, 150, .36f, 10)
            .Pale.Shape("-70,0 ~-20,16 40,0");

    /// <summary>A wave that is half sawn, filling the view; 0,0 is the middle.</summary>
    public static Cut Sawing() =>
        new Cut()
            .Tone(.8f)
            .Box(-960, -540, 1920, 1080)
            .Put(Waves(5).Darker(-.6f), 0, -200, 2)
            .Put(Waves(3).Darker(-.24f), 130, -260, 5)
            .Pale.Repeat(40, (cut, i) => cut.Oval(-110 + i * 37 % 90 * (1 + i * .03f), -20 - i * 7, 2 + i % 3))
            .Body.Box(-960, -540, 1920, 230);

    static Cut Foam() => new Cut().Tone(.62f).Taper(30, 2, "20,-10 ~-14,28 ~-54,30 ~-72,4 -58,-12").Oval(-92, 34, 6);
}
