namespace Lantern.Art;

/// <summary>What is carried about the manor.</summary>
public static class Ep6ManorItems
{
    public static Cut TinSoldier() =>
        new Cut()
            .Flame.Box(-24, 0, 48, 6)
            .Body.Box(-11, 6, 9, 34)
            .Box(2, 6, 9, 34)
            .Accent.Box(-14, 38, 28, 34, 4)
            .Pale.Oval(0, 80, 10)
            .Line(3, "-12,70 12,42")
            .Body.Box(-10, 86, 20, 20, 2)
            .Flame.Line(3, "20,34 20,100");

    public static Cut Envelope() => new Cut().Pale.Box(-52, 16, 104, 68, 3).Shade.Line(2, "-50,82 0,44 50,82").Accent.Oval(0, 46, 10);

    public static Cut Knob() => new Cut().Flame.Oval(0, 48, 38).Body.Oval(0, 48, 31).Pale.Box(-3, 50, 6, 26).Flame.Oval(0, 48, 7);

    public static Cut Cloth() => new Cut().Accent.Shape("-50,14 ~-40,60 -44,88 ~0,80 46,90 ~42,50 52,10 ~0,20").Flame.Line(3, "-46,24 ~0,30 48,20");

    public static Cut NightCloth() =>
        new Cut().Pale.Shape("-52,20 ~-36,56 -30,92 ~8,80 40,86 ~44,48 48,6 ~0,22").Shade.Line(3, "-10,80 -18,28").Line(3, "16,78 20,24");

    public static Cut AtticKey() => Blade(new Cut().Pale.Ring(0, 82, 14, 6).Pale, 1);

    public static Cut BirdsKey() => Blade(new Cut().Flame.Oval(0, 78, 20, 12).Oval(16, 90, 9).Shape("22,94 36,89 22,85").Shape("-14,80 -38,92 -18,70"), 2);

    public static Cut RedKey() => Blade(new Cut().Accent.Ring(0, 80, 18, 9).Accent, 2);

    public static Cut CellarKey() => Blade(new Cut().Lift.Box(-22, 66, 44, 34, 4).Shade.Box(-12, 76, 24, 14).Lift, 3);

    public static Cut BedroomKey() => Blade(new Cut().Pale.Box(14, 60, 34, 22, 3).Flame.Ring(0, 82, 14, 6).Flame, 1);

    static Cut Blade(Cut bow, int teeth) => bow.Box(-4, 2, 8, 68).Repeat(teeth, (key, tooth) => key.Box(4, 4 + tooth * 13, 18, 8));
}
