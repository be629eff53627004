namespace Lantern.Art;

/// <summary>What is carried in episode 6 only.</summary>
public static class Ep6Items
{
    /// <param name="steam">Its pictures while it is hot are numbered from 1 to 6.</param>
    public static Cut Teapot(int steam = 0)
    {
        var cut = new Cut().Put(Kitchen.Kettle(), -8, 0, .86f).Accent.Line(5, "-42,26 ~-8,20 26,26");
        return steam == 0 ? cut : cut.Pale.Repeat(3, (puffs, i) => Puff(puffs, (6 - steam + i * 6) / 18f));

        static void Puff(Cut puffs, float risen) => puffs.Oval(46 + 7 * MathF.Sin(risen * 8), 58 + 50 * risen, 4 + 8 * MathF.Sin(risen * MathF.PI));
    }

    /// <param name="needle">Eighths of a turn with the clock; 0 points up.</param>
    public static Cut CompassPointing(int needle = 0) =>
        new Cut()
            .Flame.Ring(0, 102, 8, 4)
            .Oval(0, 48, 46)
            .Pale.Oval(0, 48, 39)
            .Put(Carvings.Wreath(8, _ => new Cut().Shade.Box(-1, 32, 2, 6)), 0, 48)
            .Put(new Cut().Accent.Shape("-9,0 9,0 0,37").Body.Shape("-9,0 9,0 0,-22"), 0, 48, turn: -45 * needle)
            .Flame.Oval(0, 48, 3);

    /// <summary>Two burnt ones lie before it.</summary>
    public static Cut EmptyMatchbox() =>
        new Cut()
            .Put(Burnt(), 40, 6, 1, -70)
            .Put(Burnt(), 30, 2, 1, -100)
            .Tone(.5f)
            .Shape("-40,6 34,0 38,40 -36,48")
            .Body.Shape("12,8 30,5 33,36 15,38")
            .Accent.Shape("-40,6 10,2 14,42 -36,48")
            .Pale.Shape("-30,16 0,13 3,34 -28,37")
            .Body.Shape("-20,18 ~-22,26 -14,35 ~-8,26 ~-10,17");

    static Cut Burnt() => new Cut().Body.Line(3.4f, "0,0 ~2,14 ~-2,24 5,32");

    public static Cut HalfMedal() => new Cut().Flame.Shape("0,96 ~24,90 ~42,72 ~48,48 ~42,24 ~24,6 0,0 8,20 -6,36 8,54 -6,74").Put(Ep6TownItems.RightHalf());
}
