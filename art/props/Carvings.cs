namespace Lantern.Art;

/// <summary>What is carved, cast and engraved on things that are seen from close by. All have their middle at 0,0.</summary>
public static class Carvings
{
    /// <summary>The same thing so many times round the middle, with the clock.</summary>
    public static Cut Wreath(int times, Func<int, Cut> part) => new Cut().Repeat(times, (cut, i) => cut.Put(part(i), turn: -360f * i / times));

    /// <summary>All its scraps, cut from other paper.</summary>
    public static Cut Inlay(this Cut paper, Cut shape) => paper.Repeat(shape.Scraps.Count, (cut, i) => cut.Add(shape.Scraps[i].Path));

    /// <summary>It, and its likeness on the other side.</summary>
    public static Cut Pair(this Cut cut, Cut right) => cut.Put(right).Put(right, flip: true);

    public static Cut Gilt(string text, float size) => new Cut().Flame.Inlay(Pictures.Lettering(text, size).Raised(-size * .35f));

    public static Cut Rosette(float radius = 40) =>
        Wreath(8, _ => new Cut().Lift.Shape($"0,0 ~{-radius * .26f},{radius * .62f} 0,{radius} ~{radius * .26f},{radius * .62f}"))
            .Flame.Oval(0, 0, radius * .13f);

    /// <summary>Runs to the right and rolls up.</summary>
    public static Cut Tendril() =>
        new Cut()
            .Taper(9, 3, "0,0 ~50,26 ~110,22 ~150,-6 ~140,-36 ~112,-34 ~108,-14 124,-12")
            .Taper(6, 1, "50,26 ~70,52 104,58")
            .Taper(6, 1, "24,14 ~50,-12 ~52,-36 34,-44");

    /// <summary>Points to the left.</summary>
    public static Cut Arrow() => new Cut().Oval(0, 0, 52).Slit.Ring(0, 0, 44, 2).Pale.Shape("-30,0 -2,24 -2,9 28,13 22,0 28,-13 -2,-9 -2,-24");

    /// <summary>Runs over the top with the clock.</summary>
    public static Cut BentArrow() => new Cut().Taper(5, 15, "-38,-26 ~-42,8 ~-16,38 ~18,36 34,14").Shape("12,8 56,22 44,-22");

    /// <summary>The four old signs: eye, bird, water and flame.</summary>
    public static Cut OldSign(int number = 0) =>
        number switch
        {
            0 => new Cut()
                .Line(7, "-48,-6 ~0,22 48,-6")
                .Line(7, "-48,-6 ~0,-32 48,-6")
                .Oval(0, -5, 14)
                .Line(6, "0,34 0,48")
                .Line(6, "-26,28 -34,41")
                .Line(6, "26,28 34,41"),
            1 => new Cut()
                .Pair(new Cut().Shape("0,-4 ~20,30 54,36 ~42,18 46,10 ~30,0 32,-8 0,-22").Shape("0,-16 14,-48 0,-40"))
                .Oval(0, -4, 9, 24)
                .Shape("-7,16 0,36 7,16"),
            2 => new Cut().Repeat(3, (cut, i) => cut.Put(new Cut().Line(8, "-46,-5 ~-28,8 ~-10,-6 ~10,8 ~28,-6 46,6"), 0, 28 - 28 * i)),
            _ => new Cut().Shape("4,52 ~10,22 ~30,-4 ~28,-32 8,-46 ~14,-24 0,-4 ~-14,-26 -8,-46 ~-30,-30 ~-30,2 -20,22 -12,8 ~-10,30"),
        };
}
