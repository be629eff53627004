namespace Lantern.Art;

/// <summary>What is picked up in the house and by the sea.</summary>
public static class Ep8Finds
{
    /// <summary>Forked like a sleeper, with one red bud.</summary>
    public static Cut Root() =>
        new Cut()
            .Pale.Shape("-6,88 ~-19,78 ~-20,58 ~-16,42 ~-22,26 ~-14,12 -20,-2 ~-8,10 ~-10,26 0,38 ~10,28 ~14,14 32,2 ~22,16 ~22,34 ~17,50 ~20,74 8,88")
            .Taper(7, 1, "-16,68 ~-30,60 ~-30,46 -42,36")
            .Taper(6, 1, "16,62 ~28,56 ~32,46 44,44")
            .Taper(2, .6f, "-19,30 ~-30,24 -34,12")
            .Taper(2, .6f, "20,30 ~32,26 40,18")
            .Taper(2, .6f, "-30,54 ~-38,56 -46,50")
            .Taper(2, .6f, "13,20 ~6,12 8,2")
            .Shade.Line(1.2f, "-13,72 ~-8,69 -3,72")
            .Line(1.2f, "4,72 ~9,69 14,72")
            .Line(1, "-17,56 ~-8,53 2,55")
            .Line(1, "2,48 ~10,46 16,49")
            .Line(1, "-18,34 -9,32")
            .Body.Line(3, "0,86 1,96")
            .Accent.Shape("1,92 ~-7,101 3,114 ~9,101");

    public static Cut PianoKey() =>
        new Cut().Put(new Cut().Pale.Shape("-16,0 16,0 16,46 6,46 6,104 -16,104").Shade.Line(2, "-16,10 16,10").Line(2, "-6,20 2,34"), 22, 6, turn: 26);

    /// <summary>Its bit is on the wrong side.</summary>
    public static Cut SchoolKey() => new Cut().Put(Items.Key(), flip: true);

    public static Cut BedroomKey() => Items.Key().Put(Items.Ribbon(), 0, 46, .55f);
}
