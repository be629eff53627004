namespace Lantern.Art;

/// <summary>What stands at the sewer's mouth and in the fortune teller's street.</summary>
public static class Ep3Crossing
{
    /// <summary>Bars across a round mouth; the middle ones bow out like a skirt.</summary>
    public static Cut BentBars(float radius = 300)
    {
        var bars = new Cut().Line(8, (-radius * .6f, radius * .8f), (radius * .6f, radius * .8f));
        for (var x = 18; x < radius; x += 38)
        {
            var (top, bow) = (MathF.Sqrt(radius * radius - x * x), MathF.Max(0, 84 - x * .52f));
            foreach (var side in (int[])[-1, 1])
                bars.Line(7, $"{side * (x + bow * .9f)},0 ~{side * (x + bow)},{top * .26f} ~{side * (x + bow * .5f)},{top * .7f} {side * x},{top}");
        }
        return bars;
    }

    public static Cut Signpost() =>
        new Cut()
            .Shape("-24,0 24,0 10,60 7,700 -7,700 -10,60")
            .Oval(0, 712, 17)
            .Put(Arm("Later", -1), 0, 640, turn: -10)
            .Put(Arm("Later", 1), 0, 620, turn: 24)
            .Put(Arm("Later", -1), 0, 550, turn: 8)
            .Put(Arm("Stalls", 1, red: true), 0, 510, 1.15f, -3);

    static Cut Arm(string word, int side, bool red = false) =>
        (red ? new Cut().Accent : new Cut()).Shape($"0,-28 {side * 180},-28 {side * 216},0 {side * 180},28 0,28").Put(Lettering(word, 44), side * 100, -15);

    /// <summary>The fortune teller's board, with an eye and three lines; it hangs from its 0,0.</summary>
    public static Cut FortuneSign() =>
        new Cut()
            .Line(4, "-90,-50 0,0 90,-50")
            .Box(-130, -270, 260, 224, 14)
            .Flame.Shape("-54,-88 ~0,-62 54,-88 ~0,-114")
            .Body.Oval(0, -88, 17)
            .Put(Lettering("PASTS", 38), 0, -158)
            .Put(Lettering("PRESENTS", 38), 0, -202)
            .Accent.Line(26, "-94,-238 ~-20,-230 ~40,-240 96,-232");

    /// <summary>The mouth of a side street, in pixels.</summary>
    public static Cut StreetArch() =>
        new Cut()
            .Shape("-110,0 -110,270 -122,280 0,330 122,280 110,270 110,0 76,0 76,178 ~48,236 ~0,252 ~-48,236 -76,178 -76,0")
            .Shade.Repeat(5, (steps, i) => steps.Box(-76, 6 + i * 14, 152, 4));

    /// <summary>The flights that a stair has left on a wall.</summary>
    public static Cut StairScar() =>
        new Cut().Repeat(8, (scar, i) => scar.Line(5, (i * 26, i * 24), (i * 26, i * 24 + 24), (i * 26 + 26, i * 24 + 24))).Line(5, "16,0 208,176");
}
