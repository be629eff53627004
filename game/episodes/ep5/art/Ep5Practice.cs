namespace Lantern.Art;

/// <summary>The doctor's things: his office, his ink blots, his bedroom.</summary>
public static class Ep5Practice
{
    /// <summary>Sixty drawers, one for each patient.</summary>
    public static Cut Drawers() =>
        new Cut()
            .Box(-510, 0, 1020, 790)
            .Box(-530, 780, 1060, 24)
            .Repeat(60, (cut, i) =>
                cut.Put(
                    new Cut().Tone(.3f + i * 7 % 5 * .025f).Box(-45, 0, 90, 112).Tone(.6f).Box(-20, 66, 40, 22).Deep.Oval(0, 36, 8),
                    i % 10 * 100 - 450,
                    30 + i / 10 * 124
                )
            );

    public static Cut OpenDrawer() =>
        new Cut().Deep.Box(-45, 20, 90, 92).Tone(.3f).Shape("-45,20 -45,76 -20,66 -20,-90").Deep.Box(-20, -90, 136, 156).Tone(.4f).Box(-20, 60, 136, 6);

    /// <summary>Sixty halves of a ticket, pinned up in the rows where they sat.</summary>
    public static Cut Stubs() =>
        new Cut()
            .Box(-210, 0, 420, 290)
            .Pale.Box(-198, 12, 396, 266)
            .Body.Box(-70, 246, 140, 14)
            .Repeat(60, (cut, i) =>
                cut.Put(new Cut().Put(new Cut().Accent.Shape("-8,0 -3,4 2,-1 8,3 8,24 -8,24"), 0, -210 - i / 12 * 34), 0, 386, turn: (i % 12 - 5.5f) * 5.4f)
            );

    public static Cut Couch() =>
        new Cut()
            .Taper(20, 8, "-190,60 -200,0")
            .Taper(20, 8, "170,60 184,0")
            .Shape("-230,50 200,50 ~226,130 ~262,200 ~240,236 ~190,210 ~120,120 -230,96")
            .Accent.Shape("-226,92 110,96 ~180,130 ~222,210 ~186,214 ~100,142 ~-60,132 ~-212,128")
            .Pale.Shape("130,160 ~160,200 196,222 208,178 164,140")
            .Shade.Repeat(5, (cut, i) => cut.Oval(-170 + i * 60, 113, 4));

    public static Cut BookTower() =>
        new Cut().Repeat(15, (cut, i) =>
            cut.Put(
                new Cut().Tone(i % 3 * .07f).Box(-70, 0, 140 - i % 4 * 10, 31, 5).Flame.Box(-52, 3, 4, 25).Box(26, 3, 4, 25),
                20 * MathF.Sin(i * .5f) + i * 7 % 12,
                i * 32
            )
        );

    /// <summary>Ink along a line, folded over while it was wet.</summary>
    public static Cut Blot(int seed, params (float X, float Y, float Radius)[] line)
    {
        var (random, half) = (new Random(seed), new Cut());
        foreach (var (from, to) in line.Zip(line.Skip(1)))
            for (var i = 0; i < 14; i++)
            {
                var (x, y, radius) = (float.Lerp(from.X, to.X, i / 14f), float.Lerp(from.Y, to.Y, i / 14f), float.Lerp(from.Radius, to.Radius, i / 14f));
                half.Oval(x + Stray(radius * .45f), y + Stray(radius * .45f), radius * (.7f + Stray(.25f)));
                half.Oval(x + Stray(radius * 1.5f), y + Stray(radius * 1.5f), 5 + Stray(4));
            }
        return new Cut().Put(half).Put(half, flip: true).Fuse();

        float Stray(float reach) => (random.NextSingle() * 2 - 1) * reach;
    }

    public static Cut Weighbridge() =>
        new Cut()
            .Box(-150, 0, 330, 26, 6)
            .Box(160, 0, 18, 640)
            .Box(40, 628, 210, 9)
            .Box(70, 612, 26, 40, 4)
            .Line(3, "240,630 240,560")
            .Accent.Box(222, 520, 36, 42, 6);

    public static Cut NightTable() =>
        new Cut()
            .Taper(10, 16, "0,30 0,150")
            .Line(8, "-44,0 ~-20,30 0,36 ~20,30 44,0")
            .Box(-62, 148, 124, 10)
            .Box(-34, 158, 68, 14)
            .Put(Ep5Hill.Dial(2, 55), 0, 210, .42f);
}
