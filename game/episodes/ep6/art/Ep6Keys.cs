/*
 * Cuts the keys to one pattern: each method draws its own bow and hands it to Blade, which adds
 * shank, collar and teeth to it. Trimmings such as the cobweb, the crayon or the label are added
 * to what Blade returns, so they lie over the metal. Knob is built without Blade.
 */
namespace Lantern.Art;

/// <summary>The manor's five keys, and the knob of its wireless.</summary>
public static class Ep6Keys
{
    /// <summary>Thin, with a cobweb between bow and shank.</summary>
    public static Cut Attic() =>
        Blade(new Cut().Pale.Line(6, "0,66 -17,84 0,102 17,84 0,66"), 1)
            .Line(1.2f, "-3,64 -40,70")
            .Line(1.2f, "-3,64 -34,42")
            .Line(1.2f, "-17,84 ~-24,74 -32,69 ~-24,58 -27,47 ~-14,44 -3,32")
            .Line(1.2f, "-10,76 -18,66 -16,55 -3,48");

    /// <summary>
    /// Eye and wing wait until after Blade, because a change of colour inside the bow would carry
    /// on into the shank.
    /// </summary>
    public static Cut Birds() =>
        Blade(new Cut().Flame.Shape("-40,96 ~-16,84 ~4,90 ~14,102 ~26,98 38,92 26,88 ~18,72 ~0,64 ~-18,72"), 2)
            .Deep.Oval(18, 95, 2)
            .Line(2, "-16,79 ~-2,73 8,82")
            .Pale.Oval(33, 91, 4);

    /// <summary>The crayon has gone over the edges.</summary>
    public static Cut Red() => Blade(new Cut().Accent.Ring(0, 82, 16, 9), 2).Line(2, "-24,76 -14,100 -20,72 -4,104").Line(2, "-9,30 8,44 -9,42 9,58 -8,54");

    /// <summary>
    /// Turned about its foot, the top at 96 swings some 17 to the left; the shift of 8 to the right
    /// centres the slanting key again.
    /// </summary>
    public static Cut Cellar() => new Cut().Put(Blade(new Cut().Tone(.5f).Line(8, "-18,70 18,70 18,96 -18,96 -18,70").Line(4, "0,70 0,96"), 3), 8, 0, turn: 10);

    public static Cut Bedroom() =>
        Blade(new Cut().Flame.Ring(-9, 78, 8, 5).Ring(9, 78, 8, 5).Ring(0, 92, 8, 5), 1)
            .Pale.Line(1.5f, "12,76 ~24,72 28,62")
            .Shape("28,66 38,58 44,28 24,24 19,55")
            .Deep.Line(1.5f, "27,54 30,32")
            .Line(1.5f, "33,54 35,40");

    public static Cut Knob() => Radios.SwitchKnob().Sized(.85f).Flame.Ring(0, 0, 38, 4).Raised(46);

    /// <summary>
    /// Draws in the colour the bow ended with. There is one tooth more than the number given: 2
    /// makes a plate from 5 to 30 and teeth at 5, 15 and 25. Plate and teeth end level at 3 (both
    /// at 41); beyond that the plate outgrows them.
    /// </summary>
    static Cut Blade(Cut bow, int teeth) =>
        bow.Box(-4, 0, 8, 70, 3).Box(-8, 58, 16, 5, 2).Box(3, 5, 8, teeth * 11 + 3).Repeat(teeth + 1, (key, tooth) => key.Box(4, 5 + tooth * 10, 18, 6));
}
