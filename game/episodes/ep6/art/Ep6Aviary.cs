namespace Lantern.Art;

/// <summary>The room of the birds: its cages, its dome and its admiral.</summary>
public static class Ep6Aviary
{
    /// <summary>How high a bird sits in its cage.</summary>
    public const int Perch = 44;

    static readonly string[] shoulders = ["~72,96 ~50,156 0,182", "~84,80 ~58,134 ~16,162 0,190", "72,126 86,126 ~34,152 0,190"];

    /// <summary>Empty, in one of three patterns, and with the red plush rail of a box at the theatre.</summary>
    public static Cut Cage(int pattern)
    {
        var side = "72,6 " + shoulders[pattern % 3];
        return new Cut()
            .Pair(new Cut().Line(4.5f, side).Put(new Cut().Line(3, side).Warped(SkiaSharp.SKMatrix.CreateScale(.66f, 1))))
            .Line(1.2f, "-20,6 ~-22,120 0,184")
            .Line(1.2f, "20,6 ~22,120 0,184")
            .Line(4, $"-72,{Perch} 72,{Perch}")
            .Ring(0, 198, 10, 4)
            .Shape("-80,8 80,8 ~56,-8 ~14,-16 0,-32 ~-14,-16 ~-56,-8")
            .Put(Rail());
    }

    public static Cut Rail() => new Cut().Accent.Box(-80, 4, 160, 12, 5);

    public static Cut Covered(int pattern) => Cage(pattern).Put(Night());

    /// <summary>The cloth as it hangs over a cage.</summary>
    public static Cut Night() =>
        new Cut()
            .Accent.Shape("-92,-6 ~-90,90 ~-80,140 ~-40,174 0,192 ~40,174 ~80,140 ~90,90 94,-14 ~60,2 ~26,-14 ~-10,0 ~-50,-14")
            .Shade.Taper(2, 12, "-8,180 ~-44,110 -52,-8")
            .Taper(2, 9, "2,180 ~8,100 -4,2")
            .Taper(2, 14, "12,178 ~54,110 62,4")
            .Pale.Repeat(11, (hem, i) => hem.Line(2, (-80 + i * 16, 12), (-76 + i * 16, 20)));

    /// <summary>The bars of the room itself, which is a cage too.</summary>
    public static Cut Dome() =>
        new Cut()
            .Repeat(25, (bars, i) => bars.Line(i % 4 == 0 ? 9 : 3, Bar((i - 12) * 70)))
            .Line(7, "-838,250 ~0,290 838,250")
            .Line(3, "-838,226 ~0,266 838,226")
            .Line(6, "-690,560 ~0,600 690,560")
            .Repeat(24, (scrolls, i) => scrolls.Ring(-805 + i * 70, 76, 30, 3))
            .Box(-840, 106, 1680, 6)
            .Box(-840, 0, 1680, 46);

    /// <summary>In plaster and a cocked hat, with his neck worn bright. He faces right.</summary>
    public static Cut Admiral() =>
        new Cut()
            .Pale.Shape("-30,0 30,0 18,20 ~58,40 66,86 20,104 -24,104 -68,86 ~-58,40 -18,20")
            .Shape("-22,112 ~-36,150 -30,190 32,190 36,170 56,146 38,142 40,132 34,129 ~40,116 20,110")
            .Shape("-34,150 ~-54,130 -52,104 ~-42,122 -28,130")
            .Shape("-92,176 ~-50,200 ~-22,240 ~6,248 ~34,230 ~56,198 96,178 ~0,182")
            .Flame.Box(-22, 100, 44, 13, 4)
            .Pair(new Cut().Flame.Box(40, 82, 32, 8, 4).Repeat(4, (fringe, i) => fringe.Box(44 + i * 7, 64, 4, 20)))
            .Shade.Line(4, "16,170 34,166")
            .Oval(26, 160, 3)
            .Line(2.4f, "36,130 22,126")
            .Line(3, "-70,182 ~0,188 74,184")
            .Line(9, "-34,90 26,30")
            .Oval(-10, 152, 5, 9)
            .Accent.Oval(4, 218, 9);

    public static Cut HouseLight(bool lit) => (lit ? new Cut().Flame : new Cut().Lift).Oval(0, 0, 44).Put(Ep6Cabins.Port(46));

    public static Cut SlackChain() =>
        new Cut().Repeat(13, (chain, i) => chain.Ring(-i * 15, 12 + 7 * MathF.Sin(i * .9f), 10, 4, i % 2 == 0 ? 7 : 3)).Flame.Oval(-196, 8, 12, 5);

    static string Bar(float x) => $"{x},0 {x},250 ~{x * .94f},430 ~{x * .74f},620 ~{x * .4f},750 0,800";
}
