namespace Lantern.Art;

/// <summary>What the monsignor keeps in his cell, and on its roof.</summary>
public static class Ep2Penance
{
    public static Cut Cross(float h = 130) => new Cut().Box(-h * .045f, 0, h * .09f, h).Box(-h * .3f, h * .64f, h * .6f, h * .09f).Fuse();

    public static Cut Crucifix() =>
        new Cut()
            .Box(-8, 0, 16, 150)
            .Box(-48, 96, 96, 16)
            .Repeat(2, (ends, i) => ends.Oval(i * 96 - 48, 104, 7, 12))
            .Oval(0, 150, 12, 7)
            .Pale.Line(4, "-36,106 ~-16,96 0,92 ~16,96 36,106")
            .Taper(11, 4, "0,92 ~1,70 ~-5,52 1,30")
            .Oval(-3, 102, 6);

    /// <summary>A small altar: a cross, a candle, the prayer book, and the saucer of cut-out words.</summary>
    public static Cut Shrine() =>
        new Cut()
            .Box(-104, 0, 208, 16)
            .Box(-90, 14, 180, 116)
            .Box(-104, 126, 208, 14)
            .Accent.Shape("-44,140 44,140 44,56 0,34 -44,56")
            .Flame.Box(-2.5f, 64, 5, 54)
            .Box(-16, 96, 32, 5)
            .Pale.Box(-106, 132, 212, 9)
            .Repeat(12, (lace, i) => lace.Oval(-97 + i * 17.6f, 131, 8, 7))
            .Put(Cross(150), -22, 141)
            .Body.Shape("-100,141 -68,141 -80,152 -80,176 -72,182 -96,182 -88,176 -88,152")
            .Put(Lights.Candle(44), -84, 182)
            .Body.Shape("4,141 56,141 58,148 8,176")
            .Pale.Shape("10,178 ~24,178 34,166 ~50,165 60,151 63,160 ~52,174 38,174 ~30,186 15,187")
            .Body.Shape("64,153 ~74,142 ~96,142 106,153")
            .Pale.Repeat(4, (words, i) => words.Put(new Cut().Pale.Box(-5, 0, 11, 4), 73 + i * 8, 154 + i % 2 * 4, turn: i * 37 - 50));

    /// <summary>Knotted cords; it hangs from 0,0.</summary>
    public static Cut Whip() =>
        new Cut()
            .Ring(0, 4, 7, 3)
            .Line(9, "0,-6 0,-50")
            .Accent.Box(-6, -54, 12, 9)
            .Body.Repeat(3, (cords, i) =>
                cords.Line(2.6f, $"0,-54 ~{i * 9 - 9},-90 {i * 13 - 13},{-130 - i % 2 * 18}").Oval(i * 13 - 13, -130 - i % 2 * 18, 4)
            );

    /// <summary>A stand with a pair of wooden shoulders.</summary>
    public static Cut Hanger() =>
        new Cut()
            .Line(9, "-50,2 ~-24,26 0,46 ~24,26 50,2")
            .Box(-5, 30, 10, 340)
            .Oval(0, 376, 11)
            .Oval(0, 180, 10, 16)
            .Line(11, "-62,318 ~-34,340 0,348 ~34,340 62,318")
            .Line(4, "-58,318 58,318");

    /// <summary>As it hangs on that stand.</summary>
    public static Cut Cassock() =>
        new Cut()
            .Shape("-14,362 14,362 ~54,344 ~72,300 76,170 56,166 ~60,110 72,44 ~0,36 -72,44 ~-60,110 -56,166 -76,170 ~-72,300 ~-54,344")
            .Lift.Shape("-14,356 14,356 ~58,340 80,262 ~0,246 -80,262 ~-58,340")
            .Pale.Box(-13, 354, 26, 9)
            .Accent.Shape("18,352 34,348 40,130 30,140 20,126")
            .Repeat(9, (buttons, i) => buttons.Oval(0, 70 + i * 30, 2.6f));

    /// <summary>An iron stand with a jug below, and a brush on top.</summary>
    public static Cut ShavingStand() =>
        new Cut()
            .Line(7, "-70,0 ~-56,60 -62,150")
            .Line(7, "70,0 ~56,60 62,150")
            .Line(5, "-58,40 58,40")
            .Box(-84, 146, 168, 11)
            .Shape("-20,42 16,42 ~24,70 ~12,96 22,116 -12,112 ~-14,96 ~-26,70")
            .Line(4, "-12,106 ~-38,96 -24,66")
            .Shape("-70,157 -50,157 -54,182 ~-42,210 ~-60,218 ~-78,210 -66,182");

    /// <summary>A ridge of crows, all with their heads the same way.</summary>
    public static Cut Roost(int crows, float gap, float slope = 0) =>
        new Cut().Repeat(crows, (roost, i) =>
            roost.Put(Animals.Crow(i % 5 == 2 ? Bird.Pecks : Bird.Stands), i * gap + i * 7 % 3 * 9, (i * gap + i * 7 % 3 * 9) * slope, 1 + i * 5 % 3 * .1f)
        );

    public static Cut Bellcote() =>
        new Cut()
            .Box(-52, 0, 22, 130)
            .Box(30, 0, 22, 130)
            .Shape("-68,120 -30,120 ~-18,140 0,148 ~18,140 30,120 68,120 0,200")
            .Shape("-24,62 ~-14,84 ~-10,108 ~0,116 ~10,108 ~14,84 24,62")
            .Box(-2, 50, 4, 100)
            .Put(Cross(50), 0, 194);

    /// <summary>A round window, through which the moon comes.</summary>
    public static Cut Loophole() => new Cut().Tone(.1f).Oval(0, 0, 104).Sky.Oval(0, 0, 86).Body.Box(-7, -90, 14, 180).Box(-90, -7, 180, 14).Ring(0, 0, 44, 5);

    /// <summary>Crosses of all sizes, nailed up wherever there was room in so wide and high a patch of wall.</summary>
    public static Cut Crosses(int across, int down, float gap)
    {
        var random = new Random(3);
        return new Cut().Repeat(across * down, (wall, i) =>
            wall.Put(
                Cross(gap * (.45f + random.NextSingle() * .5f)),
                (i % across + i / across % 2 * .5f) * gap * .8f + random.Next(-8, 8),
                i / across * gap + random.Next(-10, 10),
                turn: random.Next(-5, 6)
            )
        );
    }
}
