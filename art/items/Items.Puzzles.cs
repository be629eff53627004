namespace Lantern.Art;

// What changes while it is carried, and what the puzzles of the later episodes ask for.
public static partial class Items
{
    /// <summary>Whenever it has cawed in his pocket, it sits in another way.</summary>
    public static Cut StirringCrow(Bird bird = Bird.Calls) => new Cut().Put(Animals.Crow(bird), 0, 10, 1.24f);

    /// <param name="flame">Its pictures while it burns are numbered from 1.</param>
    public static Cut PieceOfBlanket(int flame = 0)
    {
        var cut = new Cut()
            .Accent.Shape("-40,10 -22,2 -8,12 10,0 38,10 ~30,36 36,62 18,56 4,68 -14,58 -34,66 ~-30,36")
            .Shade.Line(5, "-34,24 34,24")
            .Line(2, "-32,34 32,34");
        return flame == 0
            ? cut
            : cut
                .Deep.Shape("-34,66 -14,58 4,68 18,56 36,62 32,46 -31,48")
                .Flame.Shape("-30,56 ~-34,78 -22,96 -14,78 ~-6,96 4,116 ~14,92 20,80 30,94 ~36,74 30,54 ~0,62");
    }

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

    public static Cut HalfMedal() =>
        new Cut().Flame.Shape("0,96 ~34,82 ~48,48 ~34,14 0,0 8,20 -6,36 8,54 -6,74").Shade.Line(2.4f, "6,86 ~30,74 ~39,48 ~30,22 8,11").Oval(20, 50, 7);

    public static Cut Poster() =>
        new Cut()
            .Pale.Shape("-38,2 38,0 40,102 -36,104")
            .Accent.Box(-30, 80, 62, 14)
            .Put(Mask(), 1, 24, .5f)
            .Shade.Line(3, "-26,16 28,16")
            .Line(2, "-18,9 20,9");

    public static Cut Jaw() =>
        new Cut()
            .Pale.Shape("-48,84 -36,70 -26,80 ~-20,46 ~10,36 46,40 ~46,22 ~0,12 ~-40,26")
            .Repeat(4, (cut, i) => cut.Shape($"{-10 + i * 11},36 {-5 + i * 11},52 {i * 11},36"))
            .Shape("34,38 ~42,56 40,72 ~48,54 46,38")
            .Deep.Taper(12, 6, "-44,78 ~-38,30 ~0,15 44,24");
}
