/*
 * Builds the barrel in its three states and the fish, rock gap and reeds of the shore as Cut
 * values. BitInBarrel and DrainedBarrel both lay their details over Barrel, so a change to its
 * outline or lid must be carried into them.
 */
namespace Lantern.Art;

/// <summary>What lies by the lake, and in it.</summary>
public static class Ep7Shore
{
    public static readonly Mood Pewter = new(0x060B10, 0x1E4254, 0x8FB8BC, 0xFDF2DA, 0xCC3028, 0xFFC45C);

    public static Cut Barrel() =>
        new Cut()
            .Shape("-70,0 ~-90,110 -70,220 70,220 ~90,110 70,0")
            .Lift.Line(2, "-30,4 ~-38,110 -30,216")
            .Line(2, "30,4 ~38,110 30,216")
            .Tone(.3f)
            .Box(-82, 34, 164, 10)
            .Box(-82, 178, 164, 10)
            .Oval(0, 220, 70, 12)
            .Put(Carvings.Gilt("OIL", 50), 0, 104);

    /// <summary>
    /// The bit enters at the height of 70 on the left side, the same spot from which the oil runs
    /// in DrainedBarrel.
    /// </summary>
    public static Cut BitInBarrel() =>
        new Cut().Put(Barrel()).Body.Line(9, "-84,70 -120,70 -124,40 -150,40 -154,70 -170,70").Accent.Oval(-174, 70, 8, 14).Flame.Oval(-88, 52, 4, 7);

    /// <summary>Its lid has dropped in, and the brace lies beside it.</summary>
    public static Cut DrainedBarrel() =>
        new Cut()
            .Flame.Oval(-120, -2, 80, 8)
            .Put(Barrel())
            .Flame.Taper(3, 7, "-84,70 ~-80,36 -72,0")
            .Pale.Oval(0, 220, 70, 15)
            .Tone(-1)
            .Oval(0, 219, 64, 11)
            .Put(Ep7HillItems.Brace(), 130, 8, .9f, 84);

    public static Cut Fish() => new Cut().Shape("22,0 ~4,7 -14,1 -24,8 -22,0 -24,-8 -14,-1 ~4,-7");

    /// <summary>
    /// The five steps rise 24 each and narrow from 172 to 84, which makes them recede into the
    /// opening.
    /// </summary>
    public static Cut Gap() =>
        new Cut()
            .Tone(.85f)
            .Shape("-84,0 -70,110 -92,200 -64,250 -70,370 -30,430 -44,560 -6,620 10,500 52,430 34,340 76,270 60,150 96,0")
            .Tone(.6f)
            .Shape("-84,0 -70,110 -86,180 -20,150 60,190 60,150 96,0")
            .Tone(.3f)
            .Repeat(5, (cut, i) => cut.Box(i * 8 - 80, i * 24, 172 - i * 22, 17));

    /// <summary>
    /// For seeds from 0 up, i * 3 + seed leaves five different remainders, so the reeds always have
    /// sizes .7 to 1.1 and the seed only deals them out differently. They fan from 8 to -8.
    /// </summary>
    public static Cut Reeds(int seed) =>
        new Cut()
            .Put(Woods.Grasses(200, 130, seed))
            .Repeat(5, (cut, i) => cut.Put(new Cut().Line(3, "0,0 0,220").Line(11, "0,160 0,200"), i * 30 - 60, 0, .7f + (i * 3 + seed) % 5 * .1f, 8 - i * 4));
}
