namespace Lantern.Art;

/// <summary>What changes hands in the town.</summary>
public static class Ep6TownItems
{
    public static Cut Flowers() =>
        new Cut()
            .Repeat(5, (bunch, stem) => bunch.Put(Lily(), 0, 22, stem % 2 == 0 ? .9f : 1.05f, turn: 36 - stem * 18))
            .Accent.Shape("-9,16 9,16 9,27 -9,27")
            .Line(3, "6,20 ~20,14 22,2");

    public static Cut Telescope() =>
        new Cut().Put(new Cut().Flame.Box(-58, -6, 36, 12).Box(-26, -9, 36, 18).Accent.Box(6, -12, 44, 24).Flame.Box(46, -15, 10, 30, 2), 0, 48, turn: 35);

    public static Cut Necklace() =>
        new Cut()
            .Pale.Line(3.5f, "-16,98 ~-38,74 ~-28,44 ~0,30 ~28,44 ~38,74 22,96")
            .Accent.Shape("0,0 ~-16,16 ~-11,30 0,25 ~11,30 ~16,16")
            .Pale.Oval(-6, 21, 2.5f);

    /// <summary>The half that fits <see cref="Ep6Items.HalfMedal"/>.</summary>
    public static Cut OtherHalf() =>
        new Cut()
            .Flame.Shape("0,96 ~-34,82 ~-48,48 ~-34,14 0,0 8,20 -6,36 8,54 -6,74")
            .Shade.Line(2.4f, "-6,86 ~-30,74 ~-39,48 ~-30,22 -6,11")
            .Oval(-20, 50, 7);

    public static Cut Ornament() => new Cut().Put(OtherHalf()).Put(Ep6Items.HalfMedal()).Shade.Line(2.4f, "-18,30 ~0,22 18,30");

    static Cut Lily() => new Cut().Lift.Line(3, "0,-22 0,52").Pale.Shape("0,46 -12,70 -4,65 0,76 4,65 12,70").Flame.Oval(0, 62, 2.5f);
}
