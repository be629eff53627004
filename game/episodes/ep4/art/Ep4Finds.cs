/*
 * Draws the finds, a new Cut for each call, from shapes laid one over another, so the order in a
 * chain decides what stays visible. Some begin with a drawing from Items and add to it, and
 * RopeWithHook takes in Hook. No state is kept here between calls.
 */
namespace Lantern.Art;

/// <summary>What is found in the grounds and on the way through the house.</summary>
public static class Ep4Finds
{
    public static Cut Hook() =>
        new Cut().Lift.Ring(6, 92, 11, 5).Taper(11, 8, "6,82 ~8,50 ~20,24 ~4,6").Taper(8, 2, "6,7 ~-18,10 ~-28,30 -20,48").Pale.Line(2, "9,76 ~11,52 21,28");

    public static Cut RopeWithHook() => new Cut().Put(Items.Rope(), -10, 30, .72f).Put(Hook(), 28, 0, .62f, turn: 14);

    /// <summary>Its breast has sprung open on something of brass.</summary>
    public static Cut OpenBird() =>
        Items.WoodenBird().Deep.Shape("-22,56 ~0,36 ~22,46 ~4,64").Accent.Shape("-22,56 ~-22,80 0,94 ~0,72").Flame.Ring(10, 58, 7, 3).Line(3.4f, "5,53 -10,44");

    /// <summary>
    /// Ep4Cards.Digging turns this by another -110, so a new angle here tilts the scoop there too.
    /// </summary>
    public static Cut Scoop() =>
        Items.Turned(
            -35,
            new Cut()
                .Accent.Box(-6, 0, 12, 42, 5)
                .Pale.Shape("-20,40 20,40 ~23,76 ~0,106 ~-23,76")
                .Shade.Shape("-13,46 13,46 ~15,76 ~0,98 ~-15,76")
                .Deep.Shape("-19,84 ~-4,80 8,86 19,82 ~0,106")
        );

    public static Cut Vitriol() =>
        new Cut()
            .Lift.Shape("-30,0 30,0 32,52 ~24,68 9,74 9,86 -9,86 -9,74 ~-24,68 -32,52")
            .Accent.Shape("-26,4 26,4 28,50 -28,50")
            .Pale.Box(-16, 14, 32, 26)
            .Oval(0, 96, 11, 9)
            .Deep.Line(3.4f, "-9,19 9,35")
            .Line(3.4f, "9,19 -9,35");

    public static Cut BlackEnvelope() =>
        new Cut().Pale.Box(-50, 14, 100, 72, 3).Deep.Box(-47, 17, 94, 66).Pale.Line(2, "-46,82 0,46 46,82").Accent.Oval(0, 46, 10);

    /// <summary>Unfolded: three stars are marked with eye, flame and bird.</summary>
    public static Cut StarChart()
    {
        var chart = new Cut().Pale.Box(-620, -280, 1240, 700, 12).Deep.Box(-596, -256, 1192, 652);
        // Remainders scatter the stars without chance: x stays within -570 to 569 and y within
        // -236 to 373, inside the dark panel. Star 1 lands at -173,-183 with radius 3.
        for (var star = 0; star < 60; star++)
            chart.Pale.Oval(star * 397 % 1140 - 570, star * star * 53 % 610 - 236, 2 + star % 3);
        // These come after the stars, so that each disc covers whatever stars lie beneath its
        // sign.
        foreach (var (x, y, sign) in new[] { (-380, 120, 0), (0, 220, 3), (380, 40, 1) })
            chart.Pale.Oval(x, y, 92).Put(Carvings.OldSign(sign), x, y, 1.2f);
        return chart;
    }
}
