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

    /// <summary>A wave of them that curls to the left over its 0,0, dark within and pale along its back, and throws a few ahead like spray.</summary>
    public static Cut Breaker()
    {
        var (wave, random) = (new Cut(), new Random(3));
        for (var strand = 0; strand < 6; strand++)
        {
            for (var angle = -42f; angle < 172 - strand * 6; angle += 9 - strand * .5f)
            {
                var radius = 300 + strand * float.Lerp(76, 20, (angle + 42) / 200) + random.Next(-8, 9);
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                var bill = Small(random, .14f + strand * .13f);
                wave.Put(bill, radius * cos, radius * sin * .92f, .86f - angle / 600, angle + random.Next(-12, 13));
            }
        }
        return wave.Repeat(13, (spray, i) => spray.Put(Small(random, .8f), -400 - i * 44, 250 + i * 9 - i * 67 % 130, .6f - i * .022f, i * 53));
    }

    /// <summary>The bars of the study's tall window.</summary>
    public static Cut GlazingBars() =>
        new Cut()
            .Line(22, "-310,0 -310,380 ~-220,550 ~0,620 ~220,550 310,380 310,0 -310,0")
            .Line(9, "-310,380 310,380")
            .Line(7, "-104,0 -104,380 ~-70,456 0,484 ~70,456 104,380 104,0")
            .Line(5, "-70,456 -220,550")
            .Line(5, "70,456 220,550")
            .Line(5, "0,484 0,620");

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

    static Cut Small(Random random, float tone)
    {
        var bill = new Cut().Tone(tone + random.NextSingle() * .1f).Box(-37, 0, 74, 104);
        (tone > .3f && random.Next(4) == 0 ? bill.Accent : bill.Shade).Box(-28, 82, 56, 12);
        if (random.Next(3) == 0)
            return bill.Shade.Oval(0, 50, 16, 20).Box(-22, 12, 44, 5);
        return bill.Shade.Repeat(4, (lines, i) => lines.Box(-24 + i % 2 * 8, 14 + i * 15, 48 - i % 2 * 16, 4));
    }
}
