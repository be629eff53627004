/*
 * Draws the sickroom in layers: SickBed is the frame and mattress, and Blanket is a cut of its own
 * so that a figure can go between them. Both use the same coordinates, the mattress running from
 * -232 to 222 and the blanket lying over its left part as far as about 50, so they need the same
 * position and scale. Window and Dinner are complete pictures.
 */
namespace Lantern.Art;

/// <summary>The garret of the inn.</summary>
public static class Ep6Inn
{
    /// <summary>Its head is on the right.</summary>
    public static Cut SickBed() =>
        new Cut()
            .Box(-250, 0, 18, 200)
            .Oval(-241, 208, 15)
            .Box(222, 0, 20, 300)
            .Oval(232, 310, 16)
            .Box(-240, 48, 470, 34)
            .Pale.Box(-232, 80, 454, 36, 12)
            .Shape("~96,112 ~130,150 ~190,176 220,190 ~222,140 218,110");

    /// <summary>It lies over whoever is in the bed.</summary>
    public static Cut Blanket() =>
        new Cut()
            .Accent.Shape("-230,56 ~-232,140 ~-196,178 ~-140,172 ~-70,190 10,166 26,52 ~-40,44 ~-100,54 ~-170,44")
            .Shade.Line(7, "-230,82 ~-100,78 22,78")
            .Line(3, "-230,96 ~-100,92 20,92")
            .Taper(6, 1, "-70,186 ~-96,150 -104,110")
            .Pale.Shape("-8,172 ~18,170 40,158 ~50,110 48,58 20,52 ~12,120");

    /// <summary>
    /// The bar from 18 to 28 is drawn after the crow, so it lies in front of the bird where they
    /// meet.
    /// </summary>
    public static Cut Window() =>
        new Cut()
            .Box(-116, -14, 232, 308)
            .Sky.Box(-100, 0, 200, 280)
            .Tone(.55f)
            .Box(-100, 0, 200, 56)
            .Put(Crow().Silhouette(), -10, 26, 1.3f)
            .Body.Box(-100, 18, 200, 10)
            .Box(-100, 176, 200, 7)
            .Box(-3, 176, 6, 104)
            .Box(-134, -24, 268, 16);

    /// <summary>
    /// The table top reaches 142 (134 + 8) and the bowl starts at 141, so no gap shows between
    /// them.
    /// </summary>
    public static Cut Dinner() =>
        new Cut()
            .Oval(0, 134, 66, 8)
            .Taper(20, 10, "0,30 0,130")
            .Line(9, "-44,2 ~-26,26 0,40 ~26,26 44,2")
            .Pale.Shape("-38,172 38,172 ~28,150 14,141 -14,141 ~-28,150")
            .Line(4, "16,170 48,196");
}
