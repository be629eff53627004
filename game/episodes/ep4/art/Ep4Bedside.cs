namespace Lantern.Art;

/// <summary>The bed, the gauze and the reader's chair: in the cellar, and in the dream.</summary>
public static class Ep4Bedside
{
    /// <summary>A child's bed, its head to the right, with somebody in it who keeps very still.</summary>
    public static Cut SmallBed() =>
        new Cut()
            .Line(8, "-130,0 -130,130")
            .Line(8, "130,0 130,190")
            .Oval(-130, 138, 10)
            .Oval(130, 198, 10)
            .Box(-130, 46, 260, 14)
            .Pale.Oval(100, 112, 27, 36)
            .Shape("-124,58 124,58 124,92 60,116 ~10,104 ~-30,112 ~-70,96 -124,92")
            .Body.Oval(82, 140, 23, 24)
            .Pale.Oval(77, 134, 18, 20)
            .Deep.Line(2, "64,136 ~68,133 72,136")
            .Line(2, "79,136 ~83,133 87,136")
            .Accent.Shape("-124,40 30,40 36,110 ~10,106 ~-30,114 ~-70,98 -124,94");

    /// <summary>He has turned to the wall: nobody can see who it is.</summary>
    public static Cut SmallBedFromBehind() => SmallBed().Body.Oval(78, 136, 24, 25);

    /// <summary>It hangs in folds, with a wavering hem on its 0,0.</summary>
    public static Cut Gauze(float width, float height) =>
        new Cut()
            .Repeat((int)width / 40, (cut, i) =>
            {
                var (x, hem) = (i * 40 - width / 2, 8 * MathF.Sin(i * 1.7f));
                cut.Tone(.8f + i * 7 % 5 * .022f)
                    .Shape(
                        $"{x},{height} {x + 44},{height} ~{x + 50 + hem},{height / 2} {x + 46},{hem + 8} ~{x + 22},{hem} {x - 2},{hem + 10} ~{x + hem},{height / 2}"
                    );
            })
            .Fuse();

    /// <summary>Throat lozenges, by the crate.</summary>
    public static Cut Lozenges() => new Cut().Put(Crate(120), -64).Put(Crate(120), 60).Put(Crate(110), -10, 104);

    /// <summary>Those in use: an open tin, heaped.</summary>
    public static Cut OpenLozenges()
    {
        var lozenge = new Cut().Accent.Oval(0, 0, 8, 6).Pale.Oval(-2, 2, 2, 1.4f);
        return new Cut()
            .Tone(.62f)
            .Box(-25, 16, 50, 32, 5)
            .Repeat(3, (cut, i) => cut.Put(lozenge, i * 14 - 14, 20))
            .Repeat(2, (cut, i) => cut.Put(lozenge, i * 14 - 7, 29))
            .Tone(.8f)
            .Box(-27, 0, 54, 18, 4);
    }

    /// <summary>A row of hooded people, seen from behind.</summary>
    public static Cut Company(int count) =>
        new Cut().Repeat(count, (cut, i) =>
            cut.Put(
                new Cut().Shape("-90,0 ~-76,230 -34,290 ~-42,350 6,420 ~40,350 32,290 ~76,230 90,0"),
                (i - (count - 1) / 2f) * 190,
                0,
                1.12f - i % 3 * .1f,
                flip: i % 2 == 0
            )
        );

    /// <summary>A rope from 0,0 down to its counterweight.</summary>
    public static Cut Sandbag(float drop) =>
        new Cut().Line(4, $"0,0 0,{-drop}").Put(new Cut().Shape("-14,8 14,8 7,-8 ~30,-50 ~24,-92 ~-24,-92 ~-30,-50 -7,-8"), 0, -drop);

    /// <summary>What somebody stands on who is let down from the flies; his feet are on its 0,0.</summary>
    public static Cut FlownPlank() => new Cut().Line(4, "-120,0 -120,1200").Line(4, "120,0 120,1200").Box(-140, -14, 280, 14).Flame.Line(2, "-136,-3 136,-3");

    /// <summary>Behind the gauze, a whole view round its 0,0: the bed and its reader before tier upon tier of crows.</summary>
    public static Cut FullHouse(Cut reader) =>
        new Cut()
            .Repeat(9, (cut, i) => cut.Tone(.14f + i * .1f).Oval(0, -200, 1300 - i * 120, 1000 - i * 90))
            .Repeat(4, (cut, i) => cut.Put(Tier(1.5f - i * .22f, i), 0, 330 - i * 135))
            .Tone(0)
            .Box(-1000, -560, 2000, 190)
            .Put(SmallBed().Silhouette(), 130, -372, 1.25f)
            .Put(Theatre.ReadersChair().Put(reader).Silhouette(), -220, -372, .85f)
            .Put(Items.Lantern().Unlit(), 380, -372, 1.3f)
            .Pair(new Cut().Shape("980,560 560,560 ~680,240 890,-40 ~870,-240 880,-560 980,-560"));

    static Cut Tier(float size, int row)
    {
        var tone = .04f + row * .1f;
        var rail = Enumerable.Range(-20, 41).Select(i => (X: i * 50f, Y: i * i * (.42f - row * .05f))).ToArray();
        var crow = Crow().Silhouette(tone).Flame.Oval(Crow().Bounds().Right * .55f, Crow().Bounds().Bottom * .86f, 2);
        return new Cut()
            .Repeat(rail.Length / 2, (cut, i) =>
                cut.Put(crow, rail[i * 2 + row % 2].X, rail[i * 2 + row % 2].Y + 8, size * (.9f + i % 3 * .06f), flip: i >= 10)
            )
            .Tone(tone)
            .Line(26 * size, rail)
            .Accent.Line(7 * size, rail);
    }
}
