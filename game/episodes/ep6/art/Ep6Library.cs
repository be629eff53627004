namespace Lantern.Art;

/// <summary>The admiral's great cabin, which is the library now.</summary>
public static class Ep6Library
{
    const string Stern = "-270,0 270,0 370,470 ~200,530 ~0,548 ~-200,530 -370,470";

    /// <summary>Five lights that lean apart, as in the stern of a ship of the line.</summary>
    public static Cut SternBars() =>
        new Cut()
            .Line(26, Stern + " -270,0")
            .Repeat(4, (bars, i) => bars.Line(14, (-162 + i * 108, 0), (-222 + i * 148, i is 1 or 2 ? 544 : 524)))
            .Repeat(5, (bars, i) => bars.Line(3, (-216 + i * 108, 0), (-278 + i * 139, 400)))
            .Line(3, "-296,124 ~0,140 296,124")
            .Line(3, "-322,250 ~0,280 322,250")
            .Line(10, "-350,376 ~0,424 350,376")
            .Repeat(5, (bars, i) => bars.Ring(-286 + i * 143, 482 - (i - 2) * (i - 2) * 8, 38, 4))
            .Box(-310, -26, 620, 24, 8);

    /// <summary>The same window after dark, and the dark that lies where its light fell.</summary>
    public static Cut SternAtNight() =>
        new Cut()
            .Sky.Shape(Stern)
            .AtNight()
            .Shade.Shape("-270,0 270,0 304,160 -304,160")
            .Put(SternBars())
            .Shade.Repeat(3, (dark, _) => dark.Shape("-280,-110 280,-110 420,-300 -560,-300"));

    /// <summary>A chimneypiece between two dolphins, under a model ship.</summary>
    public static Cut Chimneypiece() =>
        new Cut()
            .Lift.Box(-170, 0, 340, 290)
            .Tone(-1)
            .Shape("-112,0 -112,150 ~-80,214 ~0,236 ~80,214 112,150 112,0")
            .Body.Box(-196, 284, 392, 24, 6)
            .Pair(new Cut().Put(Dolphin(), 144, 0))
            .Flame.Line(2.4f, "-112,0 -112,150 ~-80,214 ~0,236 ~80,214 112,150 112,0")
            .Put(Driftwood());

    public static Cut Driftwood() =>
        new Cut().Put(new Cut().Tone(.2f).Shape("-80,0 76,0 86,10 74,14 82,26 -84,26").Put(Pictures.Lettering("TIENCE", 22), 0, 5), 0, 8, turn: 4);

    /// <summary>Salt wood burns blue.</summary>
    public static Cut BlueBlaze(int seed = 0)
    {
        var random = new Random(seed);
        var fire = new Cut();
        for (var tongue = -3; tongue <= 3; tongue++)
            Tongue(fire.Sky, tongue * 22, 170 - Math.Abs(tongue) * 30, 22);
        for (var tongue = -1; tongue <= 1; tongue++)
            Tongue(fire.Pale, tongue * 24, 96 - Math.Abs(tongue) * 26, 15);
        return fire;

        void Tongue(Cut paper, int x, int h, int w)
        {
            var (sway, tip) = (random.Next(-14, 15), h + random.Next(-18, 19));
            paper.Shape(
                $"{x - w / 2},38 ~{x - w},{38 + tip / 4} ~{x - sway - 4},{38 + tip * 2 / 3} {x + sway},{38 + tip} ~{x - sway + 9},{38 + tip * 3 / 5} ~{x + w},{38 + tip / 4} {x + w / 2},38"
            );
        }
    }

    /// <summary>Seen from the side; whoever sits in it faces right.</summary>
    public static Cut WingChair() =>
        new Cut()
            .Shape("-70,40 ~-84,180 ~-112,320 ~-96,356 ~-60,340 ~-52,240 -36,120 66,112 ~78,80 70,40")
            .Taper(16, 7, "-56,44 ~-62,20 -78,0")
            .Taper(16, 7, "56,44 ~68,24 62,0")
            .Accent.Shape("-40,112 ~-52,220 -62,320 ~-40,300 ~-32,200 -22,112")
            .Box(-40, 96, 112, 22, 10);

    /// <summary>A row of tall folios, with a gap in which somebody small could stand guard.</summary>
    public static Cut Atlases() =>
        new Cut().Repeat(3, (row, i) => row.Body.Box(-78 + i * 17, 0, 15, 84 - i * 6).Flame.Box(-76 + i * 17, 58, 11, 2)).Body.Shape("52,0 68,0 86,76 71,80");

    public static Cut OpenGlobe() => Globes.LiddedGlobe(open: true).Accent.Oval(0, 206, 56, 10).Put(new Cut().Accent.Oval(0, 0, 57, 20), -80, 260, turn: -70);

    /// <summary>It stands out of the lower half.</summary>
    public static Cut PostInGlobe() =>
        new Cut().Put(new Cut().Pale.Box(-30, 0, 60, 42, 2).Shade.Line(2, "-28,41 0,18 28,41").Accent.Oval(0, 18, 5), 4, 202, turn: 14);

    public static Cut Log() => new Cut().Pale.Box(-12, 0, 24, 80, 3).Accent.Box(-12, 54, 24, 12).Box(-12, 12, 24, 4);

    static Cut Dolphin() =>
        new Cut()
            .Taper(58, 10, "0,34 ~10,100 ~-8,170 ~8,226 2,250")
            .Oval(0, 34, 34, 32)
            .Shape("2,238 -34,284 2,270 38,284")
            .Shape("24,70 54,104 26,130")
            .Flame.Oval(-8, 46, 4)
            .Slit.Line(2, "-30,20 ~-6,16 14,26");
}
