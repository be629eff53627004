namespace Lantern.Art;

/// <summary>What the player's hand is on the screen: cut-outs about 50 across, that point with their 0,0.</summary>
public static class Cursors
{
    /// <summary>A quill: it rests, and writes on nothing.</summary>
    public static Cut Normal() =>
        new Cut()
            .Pale.Shape("7,-9 ~9,-20 ~19,-32 ~31,-37 ~38,-36 ~37,-28 ~31,-17 24,-14 25,-11 ~16,-7")
            .Shade.Shape("7,-9 ~22,-22 38,-36 ~37,-28 ~31,-17 24,-14 25,-11 ~16,-7")
            .Body.Taper(3, 1, "8,-9 ~20,-21 34,-33")
            .Shape("0,0 8,-5 ~9,-9 5,-9");

    /// <summary>Under the finger only a mark is seen, so it says where it is.</summary>
    public static Cut Spot() => new Cut().Pale.Ring(0, 0, 13, 4).Accent.Oval(0, 0, 3.4f);

    public static Cut Hand() =>
        new Cut()
            .Pale.Box(-4.5f, -26, 9, 28, 4.5f)
            .Box(4, -24, 8, 13, 4)
            .Box(11, -25, 8, 12.5f, 4)
            .Box(18, -27, 7, 11.5f, 3.5f)
            .Shape("-4.5,-24 25,-24 ~25,-33 21,-39 -1,-39 ~-8,-32 ~-17,-22 ~-15,-17 ~-11,-18 -4.5,-25")
            .Fuse()
            .Shade.Line(1.3f, "4.4,-15 4.4,-25")
            .Line(1.3f, "11.6,-16 11.6,-24")
            .Line(1.3f, "18.6,-17 18.6,-25")
            .Accent.Box(-3, -45, 26, 7, 1.5f);

    /// <summary>It has just taken hold.</summary>
    public static Cut HandClicked() => new Cut().Put(Hand(), 0, -4, .94f).Flame.Line(2.2f, "-10,4 -16,9").Line(2.2f, "0,7 0,15").Line(2.2f, "10,4 16,9");

    /// <summary>How a touch screen is asked for all that can be used. Its middle is its 0,0.</summary>
    public static Cut TwoFingers() =>
        new Cut()
            .Accent.Ring(-12, 20, 9, 1.6f)
            .Ring(2, 24, 9, 1.6f)
            .Body.Taper(9, 8, "-7,-8 -12,20")
            .Taper(9, 8, "1,-8 2,24")
            .Box(6, -8, 8, 13, 4)
            .Box(13, -9, 7, 11.5f, 3.5f)
            .Shape("-11,-4 20,-6 ~20,-16 16,-23 -6,-23 ~-13,-16 ~-23,-6 ~-21,-1 ~-17,-2 -11,-8")
            .Fuse()
            .Accent.Box(-8, -29, 26, 7, 1.5f);

    public static Cut Eye() =>
        new Cut()
            .Pale.Shape("-26,0 ~-13,12 ~0,16 ~13,12 26,0 ~13,-11 ~0,-14 ~-13,-11")
            .Body.Oval(0, 1, 10.5f)
            .Flame.Ring(0, 1, 7, 2.6f)
            .Pale.Oval(-3.4f, 5, 2.6f)
            .Body.Taper(2.6f, 1, "-17,10 -24,17")
            .Taper(2.6f, 1, "-8,14 -12,23")
            .Taper(2.6f, 1, "3,15 4,25")
            .Taper(2.6f, 1, "14,12 20,20");

    public static Cut Speech() =>
        new Cut()
            .Pale.Shape("~-24,2 ~-19,16 ~0,21 ~19,16 ~24,2 ~17,-12 ~2,-15 -12,-26 -9,-14 ~-19,-10")
            .Body.Oval(-10, 3, 3.2f)
            .Oval(0, 3, 3.2f)
            .Oval(10, 3, 3.2f);

    public static Cut Door() =>
        new Cut()
            .Pale.Shape("-19,-25 -19,5 ~-14,20 0,30 ~14,20 19,5 19,-25")
            .Flame.Shape("-13,-21 -13,4 ~-9,15 0,22 ~9,15 13,4 13,-21")
            .Body.Shape("-13,-21 -13,4 ~-9,15 0,22 3,14 3,-27")
            .Flame.Oval(-1.4f, -5, 1.7f);

    /// <summary>Through a door that is known there is no need to walk.</summary>
    public static Cut FastTravel() =>
        new Cut().Put(Door(), -8, 0, .92f).Accent.Shape("12,10 23,0 12,-10 12,-4 17,0 12,4").Shape("21,10 32,0 21,-10 21,-4 26,0 21,4");

    public static Cut Invalid() => new Cut().Pale.Ring(0, 0, 21, 5).Accent.Taper(6, 3, "-12,13 ~1,1 13,-13").Taper(6, 3, "12,13 ~-1,0 -13,-12");

    /// <summary>The thread from a finger to the cursor above it.</summary>
    public static Cut Thread() => new Cut().Accent.Line(2.2f, "0,-27 ~2,-9 ~-2,9 0,27").Oval(0, 27, 3.4f).Oval(0, -27, 3.4f);
}
