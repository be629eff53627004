namespace Lantern.Art;

/// <summary>Playbills: one on a street wall, and eleven thousand at Zizevaruv's.</summary>
public static class Ep3Playbills
{
    /// <summary>The same bill, pasted over itself again and again.</summary>
    public static Cut PastedOver() =>
        new Cut()
            .Repeat(7, (wad, i) =>
                wad.Put(new Cut().Pale.Box(-66, 0, 132, 180).Shade.Box(-66, 0, 132, 180), i * 13 % 28 - 14, i * 7 % 18 - 8, turn: i * 11 % 22 - 11)
            )
            .Put(Headed("Tonight"))
            .Shade.Shape("-62,0 62,0 62,84 30,60 6,96 -24,58 -62,72");

    /// <summary>The ink still runs from it.</summary>
    public static Cut StillWet() =>
        Headed("Tonight")
            .Put(Lettering("Lantern House", 12, dark: true), 0, 104)
            .Put(HangingLantern(4).Silhouette(), 0, 96, .42f)
            .Accent.Repeat(4, (runs, i) => runs.Taper(2, 4, $"{-44 + i * 29},12 {-44 + i * 29},{-14 - i * 17 % 30}"));

    /// <summary>A whole wall of them, overlapping like slates.</summary>
    public static Cut Papering(int columns = 8, int rows = 5, int seed = 1)
    {
        var random = new Random(seed);
        return new Cut().Repeat(columns * rows, (wall, i) =>
            wall.Put(Small(random), (i % columns - (columns - 1) / 2f) * 84 + random.Next(-8, 9), i / columns * 112 + random.Next(14), turn: random.Next(-5, 6))
        );
    }

    /// <summary>A leaning tower of bundles.</summary>
    public static Cut Pile(int bundles = 12, int seed = 1)
    {
        var random = new Random(seed);
        return new Cut().Repeat(bundles, (pile, i) =>
        {
            var x = 22 * MathF.Sin(i * .4f + seed) + random.Next(-10, 11);
            pile.Tone(i % 2 * .05f)
                .Box(x - 76, i * 38, 152, 37)
                .Slit.Line(1.4f, $"{x - 72},{i * 38 + 12} {x + 40},{i * 38 + 12}")
                .Line(2, $"{x + 12},{i * 38} {x + 12},{i * 38 + 36}");
        });
    }

    /// <summary>Winged, and a good deal taller than his hat; it faces left.</summary>
    public static Cut WingChair() =>
        new Cut()
            .Accent.Shape("-10,100 70,100 ~92,300 ~110,420 ~70,462 ~0,450 ~-36,400 ~-30,300")
            .Body.Taper(26, 14, "66,90 ~86,300 ~108,420 ~76,464 30,466")
            .Box(-84, 56, 164, 54, 14)
            .Taper(20, 9, "-68,60 ~-78,30 -70,0")
            .Taper(20, 9, "64,60 ~70,30 88,0");

    static Cut Headed(string word) =>
        new Cut().Pale.Box(-62, 0, 124, 176).Accent.Box(-54, 162, 108, 6).Box(-54, 8, 108, 6).Put(Lettering(word, 22, dark: true), 0, 132);

    static Cut Small(Random random)
    {
        var bill = new Cut().Tone(random.NextSingle() * .16f).Box(-37, 0, 74, 104);
        (random.Next(7) == 0 ? bill.Accent : bill.Shade).Box(-28, 82, 56, 12);
        if (random.Next(3) == 0)
            return bill.Shade.Oval(0, 50, 16, 20).Box(-22, 12, 44, 5);
        return bill.Shade.Repeat(4, (lines, i) => lines.Box(-24 + i % 2 * 8, 14 + i * 15, 48 - i % 2 * 16, 4));
    }
}
