/*
 * Draws the small things that are carried over the hills, each centred near 0,0 so that it can be
 * turned or scaled in place. Bottle and Battery have two states, which share one base and differ
 * in what is laid over it. Gong is built from Dish, so a change to the dish shows in both.
 */
namespace Lantern.Art;

/// <summary>What is carried over the hills, each about its middle.</summary>
public static class Ep7HillItems
{
    public static Cut Corner() =>
        new Cut()
            .Pale.Shape("-44,42 44,42 44,-42 26,-30 14,-38 0,-22 -16,-26 -24,-6 -38,2")
            .Deep.Shape("-6,-12 28,-12 28,10 11,22 -6,10")
            .Accent.Shape("-2,14 2,34 9,24 15,38 20,24 26,30 26,12 11,23");

    /// <summary>
    /// The inner disc lies up and to the left of the darker one beneath it, which leaves a crescent
    /// of shadow at the lower right.
    /// </summary>
    public static Cut Dish() =>
        new Cut().Flame.Oval(0, 0, 46).Shade.Ring(0, 0, 32, 4).Oval(3, -3, 24).Flame.Oval(-1, 1, 23).Pale.Taper(3, 1, "-20,4 ~-14,16 0,21").Deep.Oval(0, 39, 4);

    /// <summary>Still humming.</summary>
    public static Cut Gong() =>
        new Cut()
            .Put(Dish(), 0, -14, .75f)
            .Pair(
                new Cut()
                    .Accent.Line(4, "22,10 2,44")
                    .Line(4, "2,44 ~16,58 20,46 ~12,38 2,44")
                    .Pale.Line(2.4f, "40,-32 ~47,-14 40,4")
                    .Line(2.4f, "49,-38 ~58,-14 49,10")
            );

    public static Cut Brace() =>
        new Cut().Pale.Line(7, "0,36 0,22 28,18 28,-10 0,-14 0,-26").Taper(6, 1, "0,-26 0,-52").Accent.Oval(0, 42, 15, 8).Box(21, -6, 14, 20, 5);

    /// <summary>The bottle from the quay, without its letter.</summary>
    public static Cut Bottle(bool full)
    {
        var glass = new Cut().Flame.Box(-7, 44, 14, 13, 2).Lift.Shape("-25,-48 25,-48 25,8 ~19,22 10,31 10,48 -10,48 -10,31 ~-19,22 -25,8");
        // The filling stops 6 short of the glass at each side. The gleam goes on after it, so that
        // it shows full or empty.
        return (full ? glass.Flame.Shape("-19,-42 19,-42 19,4 -19,8") : glass).Slit.Line(2.4f, "-13,-36 -13,2");
    }

    public static Cut Battery(bool charged)
    {
        var cell = new Cut().Lift.Box(-34, -44, 68, 70, 5).Pale.Box(-24, 26, 12, 12).Box(-24, -26, 48, 34, 3).Accent.Box(12, 26, 12, 12);
        return charged ? cell.Flame.Line(5, "-18,42 -6,52 2,42 18,50").Accent.Shape("4,6 -10,-11 -1,-11 -4,-24 10,-7 1,-7") : cell.Deep.Line(4, "-14,-9 14,-9");
    }

    public static Cut Token() =>
        new Cut().Flame.Oval(0, 0, 38).Shade.Ring(0, 0, 32, 3).Deep.Line(3, "-19,10 ~-12,5 -5,10").Line(3, "5,10 ~12,5 19,10").Oval(0, -14, 10, 5);
}
