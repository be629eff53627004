namespace Lantern.Art;

/// <summary>What is picked up in the house and by the sea.</summary>
public static class Ep8Finds
{
    /// <summary>Forked like a sleeper, with one red bud.</summary>
    public static Cut Root() =>
        new Cut()
            .Pale.Taper(30, 20, "0,82 ~4,60 0,40")
            .Taper(16, 3, "-4,44 ~-18,24 -12,0")
            .Taper(16, 3, "6,44 ~20,26 30,4")
            .Taper(9, 2, "-8,72 ~-28,62 -36,44")
            .Taper(9, 2, "10,72 ~26,66 38,72")
            .Shade.Line(2, "-10,64 10,62")
            .Line(2, "-8,52 10,50")
            .Accent.Shape("0,90 ~-8,100 2,114 ~9,100");

    public static Cut PianoKey() =>
        new Cut().Put(new Cut().Pale.Shape("-16,0 16,0 16,46 6,46 6,104 -16,104").Shade.Line(2, "-16,10 16,10").Line(2, "-6,20 2,34"), 22, 6, turn: 26);

    /// <summary>Its bit is on the wrong side.</summary>
    public static Cut SchoolKey() => new Cut().Put(Items.Key(), flip: true);

    public static Cut BedroomKey() => Items.Key().Put(Items.Ribbon(), 0, 46, .55f);
}
