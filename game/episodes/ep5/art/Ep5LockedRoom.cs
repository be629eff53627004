/*
 * Furnishes the cell, with a second state for what changes there: the crow turns its head, the
 * blanket is torn, the eye in the wall shuts. A flag picks the state, and each call builds its
 * picture anew. Bed lays its blanket over Bedstead, and the window takes its outline from
 * Ep5Hill.Arch.
 */
namespace Lantern.Art;

/// <summary>The furnishings of the cell in which the doctor wakes.</summary>
public static class Ep5LockedRoom
{
    /// <summary>
    /// The accent dot is the crow's eye, placed by hand for each pose, so it must move if the crow
    /// does. The outer bars stop at 360 and the inner at 410 because the arch is lower at its
    /// sides: each ends within the frame, 20 wide, and not on the glass or beyond it.
    /// </summary>
    public static Cut WatchedWindow(bool looksBack = false) =>
        new Cut()
            .Shape(Ep5Hill.Arch(380, 430))
            .Tone(.5f)
            .Put(new Cut().Tone(.56f).Shape(Ep5Hill.Arch(340, 400)), 0, 10)
            .Pale.Oval(0, 200, 150)
            .Put(looksBack ? Crow(Bird.LooksBack).Silhouette() : Crow(), 4, 4, 4.6f)
            .Accent.Oval(looksBack ? 22 : 70, looksBack ? 216 : 205, 7)
            .Body.Repeat(4, (bars, i) => bars.Box(i * 84 - 129, 0, 6, i is 0 or 3 ? 360 : 410))
            .Box(-215, -14, 430, 26);

    /// <summary>
    /// Thirteen stripes, 31 apart, run evenly from -186 to 186 across the mattress.
    /// </summary>
    public static Cut Bedstead() =>
        new Cut()
            .Line(10, "-220,0 -220,220")
            .Line(10, "220,0 220,160")
            .Oval(-220, 230, 13)
            .Oval(220, 170, 13)
            .Box(-220, 56, 440, 14)
            .Pale.Box(-212, 70, 424, 44, 14)
            .Oval(-160, 126, 50, 20)
            .Shade.Repeat(13, (ticking, i) => ticking.Line(3, $"{i * 31 - 186},73 {i * 31 - 186},111"))
            .Oval(20, 110, 120, 10);

    /// <summary>
    /// Only the lower right corner differs. Both versions follow on from 210,118 and end at 156,36,
    /// so the rest of the outline fits either; a new version must keep to that.
    /// </summary>
    public static Cut Bed(bool torn) =>
        Bedstead()
            .Accent.Shape("-100,120 ~40,126 210,118 " + (torn ? "212,92 184,84 188,66 160,60 156,36" : "212,60 222,4 176,26 164,62 156,36") + " ~30,30 -104,38")
            .Shade.Line(9, "-74,118 -78,40")
            .Line(3, "-56,118 -60,40");

    /// <summary>The way into the wall has the hood of a prompter's box.</summary>
    public static Cut Hole() =>
        new Cut()
            .Tone(.3f)
            .Shape("-92,0 -98,52 -74,66 -70,108 -30,112 -8,140 30,116 68,112 74,70 98,54 90,0")
            .Tone(-.3f)
            .Shape("-70,0 ~-66,56 ~-40,92 ~0,104 ~40,92 ~66,56 70,0");

    /// <summary>Of the one who lives in the hole.</summary>
    public static Cut Eye(bool shut = false) =>
        shut ? new Cut().Pale.Line(4, "-22,0 ~0,-7 22,0") : new Cut().Pale.Shape("-24,0 ~0,19 24,0 ~0,-17").Flame.Oval(-4, 1, 10).Deep.Oval(-5, 1, 5);

    /// <summary>
    /// 0,0 is the left end of the top scratch; each further one starts 14 to the right and 9 lower,
    /// and they thin out to the right.
    /// </summary>
    public static Cut Scrapes() => new Cut().Repeat(4, (floor, i) => floor.Taper(5, 1, $"{i * 14},{-i * 9} ~120,{-i * 9 - 8} {230 + i * 9},{-i * 9 - 4}"));

    /// <summary>The blanket over the whole window, with the crow's shadow on it.</summary>
    public static Cut Curtain() =>
        new Cut()
            .Accent.Shape("-226,-30 ~-120,-44 ~0,-26 ~120,-42 228,-24 ~216,200 222,446 ~110,458 ~0,440 ~-110,456 -222,440 ~-214,200")
            .Put(Crow().Silhouette(), 4, 16, 4.3f)
            .Shade.Repeat(5, (folds, i) => folds.Taper(12, 3, $"{i * 84 - 170},430 ~{i * 80 - 150},200 {i * 86 - 176},-10"));

    /// <summary>
    /// Three folds, each 24 high and set 20 above the last, overlap by 4; the thin lines mark the
    /// joints. The two upright stripes, one broad and one narrow, are like those on the bed.
    /// </summary>
    public static Cut FoldedBlanket() =>
        new Cut()
            .Accent.Box(-46, 4, 92, 24, 12)
            .Box(-44, 24, 90, 24, 12)
            .Box(-46, 44, 88, 24, 12)
            .Shade.Line(3, "-30,26 44,26")
            .Line(3, "-42,46 28,46")
            .Line(7, "18,8 18,64")
            .Line(2, "28,8 28,64");
}
