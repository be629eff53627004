namespace Lantern.Art;

/// <summary>What gives those who come back their outlines.</summary>
static class Costumes
{
    // on the head
    public static Cut SchoolCap() => new Cut().Shape("-27,20 ~-26,40 ~-2,50 ~22,40 26,26 44,20 22,21").Accent.Oval(-2, 51, 4);

    public static Cut RoundBeard() =>
        new Cut().Shape("-19,0 ~-13,-12 ~-2,-18 ~10,-17 ~18,-16 27,-20 ~31,-34 ~20,-51 ~0,-50 ~-17,-32").Slit.Line(1.4f, "4,-23 ~16,-24 26,-22");

    public static Cut WhiteMane() =>
        new Cut()
            .Pale.Shape("22,27 ~14,42 ~-8,46 ~-30,32 ~-40,0 ~-50,-40 -72,-84 -48,-70 -52,-104 -32,-78 -24,-98 ~-14,-56 ~-11,-16 ~-8,14 ~4,29")
            .Shade.Line(1.6f, "12,34 ~-14,28 ~-26,-10 -44,-66")
            .Line(1.6f, "4,28 ~-8,14 ~-11,-16 -17,-66");

    public static Cut WhiteManeFromBehind() =>
        new Cut()
            .Pale.Shape("22,27 ~14,42 ~-8,46 ~-30,32 ~-38,0 ~-44,-40 -56,-92 -34,-76 -26,-108 -12,-80 4,-98 ~10,-50 ~13,-10 ~16,14")
            .Shade.Line(1.6f, "0,36 ~-18,10 -28,-70")
            .Line(1.6f, "8,24 ~-2,-10 -6,-70");

    public static Cut Quill() => new Cut().Pale.Shape("-14,8 ~-34,34 -52,78 ~-26,54 ~-16,30").Shade.Line(1.3f, "-14,8 ~-28,42 -48,72");

    /// <summary>It hangs from the ears and leaves a gap for the mouth.</summary>
    public static Cut PaperBeard() =>
        new Cut()
            .Pale.Shape("-18,10 -9,-12 10,-13 25,-9 37,-14 48,-62 36,-55 38,-98 24,-76 12,-124 1,-78 -15,-98 -16,-58 -29,-60 -23,-16")
            .Deep.Line(1.2f, "-13,26 -18,10")
            .Shape("14,-28 ~22,-24 31,-28 ~22,-34")
            .Shade.Line(2.4f, "4,-22 ~16,-14 24,-20 ~31,-14 40,-23")
            .Line(1.2f, "10,-44 12,-96")
            .Line(1.2f, "25,-42 30,-76")
            .Line(1.2f, "-4,-40 -8,-76");

    public static Cut BowlCut() => new Cut().Shape("-36,-4 ~-36,26 ~-14,47 ~16,46 ~31,28 32,14 20,17 12,13 2,17 -10,12 -12,-4");

    public static Cut Biretta() => new Cut().Shape("-26,24 -31,54 -16,55 ~-10,66 -2,57 ~8,66 14,55 29,52 24,24").Accent.Oval(-1, 68, 7);

    public static Cut Nightcap() =>
        new Cut().Pale.Shape("31,22 ~20,48 ~-16,56 ~-50,36 -64,-18 ~-44,16 -29,10 ~-4,22").Shade.Line(2, "-29,16 ~-4,28 24,29").Accent.Oval(-65, -24, 7);

    public static Cut MourningHat() =>
        new Cut()
            .Shape("-24,40 ~-48,30 ~-62,-6 -80,-48 -62,-40 -58,-62 ~-46,-10 -24,26")
            .Shape("-27,24 -28,68 27,68 26,24")
            .Box(-40, 19, 80, 7, 2)
            .Slit.Line(1.5f, "-27,44 26,44");

    public static Cut Pillbox() => new Cut().Shape("-16,36 -12,62 29,54 26,28").Slit.Line(1.5f, "-14,46 27,38").Deep.Line(1.5f, "-4,32 ~-10,-4 6,-38");

    public static Cut Wisps() =>
        new Cut()
            .Shape("-20,22 -40,34 -28,16 -50,14 -30,4 -46,-8 -26,-8 -34,-26 -16,-16")
            .Taper(2, .6f, "0,33 ~-8,43 -24,45")
            .Taper(2, .6f, "8,32 ~2,46 -12,53");

    public static Cut Quiff() => new Cut().Shape("-12,38 ~4,52 ~24,58 40,52 ~30,46 28,32");

    public static Cut Handlebar() => new Cut().Shape("19,-13 ~8,-15 ~-4,-19 -13,-8 ~-10,-23 ~4,-26 19,-20 ~34,-26 ~47,-20 50,-6 ~42,-17 ~31,-16");

    public static Cut Whiskers() =>
        new Cut()
            .Pale.Shape("-12,14 -34,24 -29,10 -48,6 -34,-4 -48,-20 -30,-20 -34,-42 -16,-34 -8,-52 2,-34 ~-6,-16")
            .Shade.Line(1.5f, "-12,14 ~-8,-14 2,-34")
            .Line(1.3f, "-16,0 -34,4")
            .Line(1.3f, "-14,-14 -28,-30");

    public static Cut WhiskersFromBehind() =>
        new Cut()
            .Pale.Shape("14,10 -8,8 -34,22 -29,10 -48,6 -34,-4 -46,-20 -30,-20 -32,-42 -16,-34 -6,-48 2,-36 16,-42 ~15,-16")
            .Shade.Line(1.5f, "-26,10 ~-6,4 14,10");

    public static Cut TallHat() =>
        new Cut()
            .Shape("-24,28 ~-26,76 -42,126 ~-8,134 26,126 ~19,76 24,26")
            .Accent.Shape("-24,30 24,28 23,40 -25,42")
            .Body.Shape("-46,44 ~-30,22 ~2,20 ~32,22 46,42 ~26,30 ~-22,30");

    public static Cut Monocle() => new Cut().Flame.Ring(2, 3, 9.5f, 2).Line(1.1f, "-6,-2 ~-12,-26 -2,-48");

    // on the trunk
    public static Cut Satchel() => new Cut().Box(-62, 34, 42, 66, 8).Slit.Line(2, "-60,76 -26,72");

    public static Cut FlyingScarf() => new Cut().Accent.Shape("-10,138 ~-44,128 ~-62,100 -82,84 -66,68 ~-48,92 ~-34,112 -10,120");

    public static Cut OperaCape() =>
        new Cut()
            .Shape("4,128 -22,156 -34,152 -26,124 ~-48,96 ~-66,10 -106,-150 -76,-140 -58,-160 -34,-144 -10,-158 10,20")
            .Accent.Shape("-30,60 ~-44,-40 -58,-160 -34,-144 -10,-158");

    public static Cut Star() => new Cut().Flame.Shape("22,122 25,113 34,111 25,108 22,99 19,108 10,111 19,113");

    public static Cut Train() => new Cut().Shape("-20,110 ~-60,20 ~-96,-130 -190,-188 -20,-190").Accent.Shape("-190,-188 -150,-168 -120,-189");

    public static Cut ShoulderCape() => new Cut().Shape("6,130 ~-28,126 ~-46,100 -50,50 ~-26,46 40,56 48,62 ~42,108").Accent.Line(3, "-49,52 ~-26,48 0,50");

    public static Cut TapeMeasure() =>
        new Cut().Flame.Line(5, "-4,128 ~-2,90 2,30").Line(5, "22,126 ~36,90 38,52").Deep.Repeat(7, (cut, i) => cut.Box(-3 + i * .4f, 104 - i * 11, 4, 1.4f));

    public static Cut Tails() => new Cut().Shape("-14,50 ~-24,0 ~-44,-60 -74,-118 -36,-78 -40,-124 ~-10,-60 14,36");

    public static Cut Straps() =>
        new Cut().Pale.Taper(7, 5, "-16,84 ~-44,60 -52,-6").Taper(7, 5, "-14,50 ~-34,20 -34,-46").Flame.Ring(-52, -10, 5, 2).Ring(-34, -50, 5, 2);

    public static Cut Playbills() =>
        new Cut()
            .Put(new Cut().Pale.Box(-34, 0, 50, 84).Shade.Box(-28, 62, 38, 10).Box(-26, 48, 30, 3), -46, 78, turn: 24)
            .Put(new Cut().Accent.Box(-30, 0, 46, 92), -30, 66, turn: 9)
            .Body.Shape("-14,14 -62,22 -78,104 -24,112");

    // in the hand
    public static Cut Chalk() => new Cut().Pale.Line(9, "2,-10 34,-26");
}
