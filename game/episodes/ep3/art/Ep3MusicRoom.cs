namespace Lantern.Art;

/// <summary>The violinist's room.</summary>
public static class Ep3MusicRoom
{
    /// <summary>A window cut like the sound hole of a violin.</summary>
    public static Cut SoundHole() =>
        new Cut()
            .Sky.Shape("-84,14 ~-40,0 ~6,50 ~26,160 40,190 26,200 ~30,300 ~52,384 96,396 ~54,414 ~6,370 ~-20,250 -36,216 -22,206 ~-24,110 ~-44,30")
            .Oval(-84, 42, 31)
            .Oval(94, 374, 24);

    /// <summary>The singer, as she was.</summary>
    public static Cut Portrait() =>
        new Cut()
            .Line(3, "-70,300 0,390 70,300")
            .Oval(0, 170, 134, 176)
            .Flame.Ring(0, 170, 122, 7, 164)
            .Tone(.34f)
            .Oval(0, 170, 116, 158)
            .Pale.Shape("-11,190 11,190 14,156 52,140 0,96 -52,140 -14,156")
            .Accent.Shape("-50,144 ~0,112 50,144 ~80,116 70,60 ~40,24 ~0,14 ~-40,24 -70,60 ~-80,116")
            .Put(Ep3Items.Wig(), 0, 130, 1.4f)
            .Put(Ep3Items.SingersMask(), 0, 172, .9f);

    /// <summary>A dressmaker's dummy with a wooden knob for a head.</summary>
    public static Cut Dummy() =>
        new Cut()
            .Pair(new Cut().Taper(11, 6, "0,50 ~34,34 56,0").Line(3, "16,216 ~56,160 76,70").Line(3, "6,216 ~22,160 28,62"))
            .Box(-5, 30, 10, 320)
            .Line(3, "-76,70 ~0,60 76,70")
            .Line(3, "-58,150 ~0,142 58,150")
            .Shape("-10,330 10,330 48,312 ~42,276 ~22,230 34,196 -34,196 ~-22,230 ~-42,276 -48,312")
            .Oval(0, 366, 21, 28);

    /// <summary>The red dress, as it falls from the dummy or from a hanger.</summary>
    public static Cut Gown() =>
        new Cut()
            .Accent.Shape(
                "-24,322 ~0,290 24,322 ~58,318 66,284 44,280 ~26,228 ~70,150 ~96,60 122,4 ~60,-2 ~0,6 ~-60,-2 -110,4 ~-92,60 ~-68,150 ~-26,228 -44,280 -66,284 ~-58,318"
            )
            .Shade.Taper(2, 16, "-10,214 ~-40,110 -54,4")
            .Taper(2, 20, "10,214 ~40,110 64,4")
            .Taper(2, 9, "0,214 2,8")
            .Pale.Line(7, "-26,226 26,226")
            .Line(5, "-25,321 ~0,290 25,321");

    public static Cut MusicStand() =>
        new Cut().Pair(new Cut().Line(5, "0,50 40,0")).Box(-3, 0, 6, 250).Put(Sheet(), 0, 262, 1.3f, -8).Line(6, "-42,226 38,214");

    /// <summary>A drift of thrown-away pages, highest at its 0,0.</summary>
    public static Cut Drift(float width = 500, float height = 160, int count = 60)
    {
        var random = new Random(count);
        return new Cut().Repeat(count, (cut, i) =>
        {
            var (up, aside) = (1 - i / (float)count, random.NextSingle() * 2 - 1);
            cut.Put(Sheet(random.NextSingle() * .4f + .36f), aside * width / 2 * (1.05f - up), up * up * height, .8f, random.Next(180));
        });
    }

    /// <summary>Pages that the draught from the window keeps in the air, from its 0,0 down and to the right.</summary>
    public static Cut Whirl() =>
        new Cut().Repeat(9, (cut, i) =>
            cut.Put(Sheet(.5f + i % 3 * .1f), 1130 + i * 92, -110 + 46 * MathF.Sin(i * .8f) - i * i * .5f + i % 2 * 26, .8f - i * .04f, i * 53)
        );

    static Cut Sheet(float tone = .85f) =>
        new Cut().Tone(tone).Box(-25, -33, 50, 66).Shade.Repeat(4, (cut, i) => cut.Box(-18, 20 - i * 14, i == 3 ? 22 : 36, 4));
}
