/*
 * Draws one large map as a single Cut by laying smaller drawings on a pale sheet. FromClose is the
 * entry point; the private methods each build a new Cut around their own 0,0, and it places them
 * by offset and size. The struck-out eye and the ear fill the upper half, and four pictures joined
 * by arrows run along the bottom. Heights grow upwards, and what is added later lies on top.
 */
namespace Lantern.Art;

/// <summary>The map of sounds from close by: an eye struck out, an ear, and the way through the fog in four drawings.</summary>
public static class Ep3SoundMap
{
    /// <summary>
    /// The arrows land at x -244, 3 and 250, in the gaps between the four pictures at -396, -134,
    /// 142 and 376, so moving a picture means moving its arrows.
    /// </summary>
    public static Cut FromClose() =>
        new Cut()
            .Pale.Shape("-500,10 ~-200,0 ~160,12 490,0 506,200 490,330 500,470 ~330,462 ~240,486 ~120,466 ~-80,490 ~-260,464 -496,480 -486,250 -504,120")
            .Put(Eye(), -90, 380, 1.2f)
            .Put(Ear(), 96, 306, 1.2f)
            .Put(BentTree(), -396, 70, 1.1f)
            .Put(Birds(), -134, 70, 1.1f)
            .Put(Wave(), 142, 70, 1.1f)
            .Put(Hush(), 376, 70, 1.1f)
            .Repeat(3, (map, i) => map.Put(Arrow(), i * 247 - 244, 112, .8f));

    static Cut Eye() =>
        new Cut().Line(7, "-70,0 ~0,42 70,0 ~0,-42 -70,0").Ring(0, 0, 20, 7).Accent.Taper(12, 5, "-84,-50 ~0,4 84,46").Taper(5, 11, "-70,46 ~6,0 78,-44");

    static Cut Ear() => new Cut().Line(8, "10,0 ~-14,10 ~-22,50 ~-34,84 ~0,122 ~44,100 ~46,66 ~26,44 ~28,14 10,0").Line(6, "22,82 ~2,94 ~-8,76 ~8,58 -2,40");

    /// <summary>Nobody bends it.</summary>
    static Cut BentTree() =>
        new Cut()
            .Line(6, "-70,0 66,0")
            .Taper(16, 5, "-44,0 ~-40,60 ~0,110 84,112")
            .Repeat(4, (tree, i) =>
                tree.Taper(6, 2, $"{-14 + i * 22},{88 + i * 7} {40 + i * 18},{70 + i * 10}")
                    .Taper(6, 2, $"{-10 + i * 22},{92 + i * 6} {44 + i * 16},{140 - i * 3}")
            )
            .Line(5, "-72,150 ~-30,158 ~4,150 34,160")
            .Line(5, "-78,124 ~-58,130 -36,124");

    /// <summary>
    /// Index 0 to 2 puts the crows at x -50, 6 and 62, with the middle one at 1.1 and its
    /// neighbours at .8.
    /// </summary>
    static Cut Birds() => new Cut().Line(6, "-80,0 80,0").Repeat(3, (birds, i) => birds.Put(Crow(Bird.Calls).Silhouette(), i * 56 - 50, 2, .8f + i % 2 * .3f));

    /// <summary>
    /// The shore stones are 30 wide but only 26 apart, so they overlap into one bank.
    /// </summary>
    static Cut Wave() =>
        new Cut()
            .Taper(4, 12, "-90,16 ~-50,40 ~-20,96 ~30,122 ~72,92 ~62,62 ~38,66 44,82")
            .Line(6, "-80,2 ~-20,20 ~20,60 30,84")
            .Repeat(4, (shore, i) => shore.Oval(i * 26 + 10, 8 - i % 2 * 4, 15, 10));

    /// <summary>A mouth, and a finger laid across it.</summary>
    static Cut Hush() =>
        new Cut()
            .Accent.Shape("-74,62 ~-34,88 0,76 ~34,88 74,62 ~0,22")
            .Body.Line(5, "-74,62 ~0,54 74,62")
            .Pale.Shape("-18,-6 -16,104 ~0,126 16,104 20,-6")
            .Body.Line(6, "-18,-6 -16,104 ~0,126 16,104 20,-6")
            .Line(4, "-8,106 ~0,114 8,106");

    static Cut Arrow() => new Cut().Accent.Line(6, "-26,0 ~0,6 26,0").Line(6, "10,16 28,0 12,-14");
}
