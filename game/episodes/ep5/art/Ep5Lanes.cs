/*
 * Draws what lines the two streets, from a bricked-up window and chimneys to the works, the ruined
 * chapel and a wall of playbills. Variety comes from remainders of the index and not from chance,
 * so a picture is the same at each drawing. Playbills shows one private Playbill many times over,
 * faded at the back and fresh in front.
 */
namespace Lantern.Art;

/// <summary>What stands in the two streets.</summary>
public static class Ep5Lanes
{
    /// <summary>Only the lintel and the sill say that it was one.</summary>
    public static Cut BlindWindow() =>
        new Cut()
            .Tone(.1f)
            .Box(-50, 0, 100, 150)
            .Shade.Repeat(8, (cut, row) => cut.Box(-50, row * 19, 100, 2).Box(-30 + row % 2 * 20, row * 19, 2, 19).Box(10 + row % 2 * 20, row * 19, 2, 19))
            .Tone(-.16f)
            .Box(-62, -12, 124, 12)
            .Shape("-58,150 58,150 68,178 ~0,186 -68,178");

    /// <summary>
    /// The width follows the pots: three make a stack 112 wide, with pots from 12 to 100 and so 12
    /// free at either end. The pots are 34 and 48 high by turns.
    /// </summary>
    public static Cut Stack(int pots) =>
        new Cut().Box(0, 0, pots * 34 + 10, 70).Box(-8, 62, pots * 34 + 26, 14).Repeat(pots, (cut, i) => cut.Box(12 + i * 34, 70, 20, 34 + i % 2 * 14));

    /// <summary>
    /// The chimneys start from the ground and run up through the saw-tooth roof, and Fuse makes one
    /// silhouette of them and the hall.
    /// </summary>
    public static Cut Works() =>
        new Cut()
            .Shape("-300,0 -300,150 -220,200 -220,150 -140,200 -140,150 -60,200 -60,130 60,130 60,220 130,280 200,220 200,110 300,110 300,0")
            .Shape("-200,0 -188,470 -194,484 -160,484 -166,470 -154,0")
            .Shape("-20,0 -10,380 -16,392 18,392 12,380 22,0")
            .Fuse();

    /// <summary>The front of the chapel, with the sky in its gable and the rafters of a roof that is gone.</summary>
    public static Cut ChapelFront() =>
        new Cut()
            .Shape("-200,0 -200,330 -40,520 -40,610 0,680 40,610 40,520 90,462 84,420 130,400 136,350 200,320 200,130 236,90 236,0")
            .Line(7, "40,520 226,310")
            .Line(6, "120,430 120,380")
            .Line(6, "170,374 170,320")
            .Line(5, "0,670 0,740")
            .Line(5, "-20,716 20,716")
            .Fuse()
            .Sky.Shape("-18,540 -18,586 0,614 18,586 18,540")
            .Oval(0, 410, 48)
            .Body.Shape("-13,552 ~-8,580 0,588 ~8,580 13,552")
            .Ring(0, 410, 18, 4)
            .Put(Carvings.Wreath(8, _ => new Cut().Box(-2, 18, 4, 32)), 0, 410);

    /// <summary>
    /// Two rows of seven, the upper one shifted by 20; remainders scatter the height and tilt, the
    /// tilt within -8 to 8 degrees. Bill 8 lands at x -240 + 80 + 20 = -140 and y 120 + 16 = 136,
    /// turned by 8. The unfaded bill comes last, to lie on top.
    /// </summary>
    public static Cut Playbills() =>
        new Cut()
            .Repeat(14, (cut, i) =>
                cut.Put(Playbill().Muted().Darker(i % 3 * .07f - .1f), -240 + i % 7 * 80 + i / 7 * 20, i / 7 * 120 + i * 37 % 40, .62f, i * 53 % 17 - 8)
            )
            .Put(Playbill(), 0, 30, 1.15f, -3);

    /// <summary>
    /// Made anew at each call, so that fading one bill leaves the others as they are.
    /// </summary>
    static Cut Playbill() =>
        new Cut()
            .Pale.Shape("-75,0 50,0 75,26 75,210 -75,210")
            .Accent.Box(-65, 168, 130, 32)
            .Put(Pictures.Lettering("POSITIVELY", 18), 0, 177)
            .Put(Pictures.Lettering("the last", 24, dark: true), 0, 130)
            .Put(Pictures.Lettering("NIGHT", 34, dark: true), 0, 88)
            .Put(Animals.Crow(), 0, 14, .7f);
}
