namespace Lantern.Art;

/// <summary>What the sea has left in the port.</summary>
public static class Ep6Quay
{
    /// <summary>The Patience on the slip, her bow to the right. Fresh planks grow over her ribs, and the stump of her mast is in leaf.</summary>
    public static Cut Patience() =>
        new Cut()
            .Repeat(13, (cut, i) => cut.Taper(26, 11, $"{i * 58 - 330},30 ~{i * 62 - 386},110 ~{i * 64 - 410},230 {i * 64 - 396},{290 + i * 47 % 70 + i * 5}"))
            .Line(9, "-420,232 ~0,214 470,290")
            .Line(34, "-520,30 330,30")
            .Taper(40, 20, "320,30 ~440,110 ~500,280 540,420")
            .Taper(18, 5, "490,340 760,460")
            .Shape("-520,20 ~-570,160 -620,250 -640,420 -440,396 -430,330 -370,322 -390,270 -300,262 -340,210 -240,200 -270,150 -150,140 -190,90 -40,80 -60,20")
            .Repeat(3, (cut, i) => cut.Line(12, $"{i * 330 - 440},{-20 - i * 26} {i * 330 - 380},120"))
            .Taper(34, 18, "-60,40 -40,480")
            .Put(Bough(260, 3, leaves: true), -42, 440, turn: 30)
            .Put(Bough(200, 5, leaves: true), -42, 460, turn: -50, flip: true)
            .Repeat(5, (cut, i) => cut.Tone(.42f).Taper(27, 7, $"{410 + i * 20},{84 + i * 36} ~{300 + i * 16},{66 + i * 33} {60 + i * 52},{62 + i * 32}"))
            .Tone(.6f)
            .Repeat(3, (cut, i) => cut.Box(i * 48 - 606, 330 - i * 5, 30, 44, 4))
            .Put(Lettering("PATIENCE", 38), -490, 226, turn: -4);

    /// <summary>With its clapper in a sock.</summary>
    public static Cut ShipsBell() => BareBell().Accent.Shape("-7,14 7,14 7,6 ~18,4 ~16,-4 ~-4,-4 -8,4");

    public static Cut BareBell() =>
        new Cut()
            .Oval(0, 10, 8)
            .Ring(0, 94, 9, 5)
            .Flame.Shape("-44,14 44,14 ~32,32 ~26,70 0,86 ~-26,70 ~-32,32")
            .Shade.Line(3, "-36,24 36,24")
            .Line(2, "-25,64 25,64")
            .Oval(18, 72, 6, 4)
            .Oval(-26, 30, 7, 5)
            .Put(Lettering("PATIENCE", 10, dark: true), 0, 42);

    public static Cut Weed(float w = 240) =>
        new Cut()
            .Oval(0, 0, w / 2, 10)
            .Repeat(12, (cut, i) =>
                cut.Taper(10, 2, $"{(i / 12f - .5f) * w},0 ~{(i / 12f - .5f) * w + 8},{12 + i * 7 % 16} {(i / 12f - .5f) * w + 36},{6 + i * 11 % 30}")
            );

    public static Cut Gull(float wings = 1) =>
        new Cut().Taper(5, 1, $"0,0 ~14,{12 * wings} 36,{6 * wings}").Taper(5, 1, $"0,0 ~-14,{12 * wings} -36,{8 * wings}");

    /// <summary>Nineteen of them in two rows, each in its puddle.</summary>
    public static Cut Glasses() => new Cut().Repeat(19, (cut, i) => cut.Put(Glass(), i < 10 ? i * 30 - 135 : (i - 10) * 30 - 120, i < 10 ? 0 : 38));

    /// <summary>The board, and the score that nobody finishes.</summary>
    public static Cut Darts() => Dartboard().Deep.Box(80, -56, 70, 112).Repeat(3, (cut, i) => cut.Put(Lettering("2  2", 30), 115, 22 - i * 32));

    static Cut Glass() => new Cut().Sky.Oval(0, 1, 14, 2.5f).Body.Shape("-8,2 8,2 12,37 -12,37").Sky.Shape("-5,7 5,7 8,28 -8,28");
}
