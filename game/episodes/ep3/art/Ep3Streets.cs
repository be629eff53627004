/*
 * Builds street and back-room props, each as a new Cut that the caller places; only the lever and
 * the still vary with an argument.
 */
namespace Lantern.Art;

/// <summary>What stands in the streets and back rooms of episode 3.</summary>
public static class Ep3Streets
{
    public static Cut Gutter() => new Cut().Deep.Oval(0, 14, 170, 16).Flame.Oval(-30, 16, 44, 4).Oval(60, 12, 26, 3);

    public static Cut Lever(bool up) => new Cut().Deep.Box(-12, -50, 24, 100).Body.Line(9, (0, 0), (16, up ? 84 : -84)).Accent.Oval(16, up ? 88 : -88, 14);

    public static Cut IronPlate() =>
        new Cut().Lift.Box(-110, 0, 220, 250, 6).Body.Repeat(4, (plate, i) => plate.Line(5, (-75 + i * 50, 236), (-75 + i * 50, 620)));

    /// <summary>
    /// Hangs downwards from 0,0, so it is placed by its ceiling point and not by a foot.
    /// </summary>
    public static Cut Meat() =>
        new Cut().Repeat(3, (meat, i) =>
            meat.Put(new Cut().Body.Line(4, "0,0 0,-260").Accent.Shape("0,-250 ~44,-330 ~34,-470 0,-520 ~-40,-420 ~-26,-320"), i * 105 - 105)
        );

    public enum Brew
    {
        /// <summary>
        /// Still has no branch for this value, so the glass stays bare.
        /// </summary>
        Empty,
        Murky,
        Oil,
        Drained,
    }

    /// <summary>The butcher's still: a glass belly over a shut burner, with a tap on the left.</summary>
    public static Cut Still(Brew brew)
    {
        // Drawing calls change this Cut in place, which is why the branches below can drop their
        // results.
        var still = new Cut().Lift.Oval(0, 230, 100).Box(-20, 310, 40, 90);
        if (brew == Brew.Murky)
            still.Deep.Shape("-94,240 94,240 ~70,160 0,136 ~-70,160");
        else if (brew == Brew.Oil)
            still.Flame.Shape("-84,190 84,190 ~54,150 0,136 ~-54,150");
        else if (brew == Brew.Drained)
            still.Flame.Oval(0, 142, 26, 4);
        // Body is chosen anew because the branches leave different inks; the burner, 134 high,
        // covers the belly's lowest edge at 130.
        return still.Body.Box(-80, 0, 160, 134).Line(12, "0,396 ~90,430 150,340 150,0").Line(10, "-84,170 -130,170 -130,150").Flame.Box(-30, 40, 60, 8);
    }
}
