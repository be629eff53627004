namespace Lantern.Art;

/// <summary>What is found in the asylum.</summary>
public static class Ep5AsylumItems
{
    public static Cut Newspaper() =>
        new Cut()
            .Pale.Shape("-44,6 40,0 46,78 -38,84")
            .Shade.Line(8, "-30,68 34,64")
            .Repeat(4, (cut, i) => cut.Line(2, $"2,{50 - i * 11} 32,{48 - i * 11}"))
            .Box(-32, 16, 26, 36);

    public static Cut Medal() =>
        new Cut().Accent.Shape("-18,90 18,90 12,48 0,40 -12,48").Flame.Oval(0, 24, 23).Shade.Line(4, "0,10 0,38").Line(4, "-14,24 14,24");

    public static Cut Wedge() => new Cut().Lift.Shape("-48,10 46,10 46,50 34,52").Slit.Line(1.5f, "-14,17 40,22").Line(1.5f, "10,30 42,38");

    public static Cut Drawings() =>
        new Cut()
            .Lift.Shape("-46,10 34,0 44,72 -36,82")
            .Pale.Box(-38, 6, 80, 70)
            .Shade.Line(3, "-24,18 -24,44 -24,28 26,28 26,18")
            .Accent.Oval(-14, 36, 7)
            .Flame.Oval(22, 58, 8);

    public static Cut Tar() => new Cut().Deep.Shape("-34,4 ~-30,34 ~-4,50 ~26,36 36,4");

    /// <summary>One of four sheets, folded while the ink was wet.</summary>
    public static Cut Blot(int number)
    {
        string[] halves =
        [
            "0,20 ~10,26 ~34,18 ~22,40 ~38,66 ~12,56 0,64",
            "0,14 30,14 ~34,40 ~26,70 20,40 ~8,34 0,36",
            "0,16 ~16,20 ~12,40 ~18,54 ~6,62 0,76",
            "0,24 ~14,14 ~36,30 ~30,62 ~12,48 0,54",
        ];
        var half = new Cut().Deep.Shape(halves[number - 1]).Oval(14 + number * 5, 72 - number * 2, 2.5f);
        return new Cut().Pale.Box(-48, 4, 96, 78).Put(half).Put(half, flip: true);
    }
}
