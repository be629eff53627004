namespace Lantern.Art;

/// <summary>The playwright's properties: what stands behind the scenes, on the stage and in the forest.</summary>
public static class Ep8Stagecraft
{
    public const int Eye = 0;
    public const int Bird = 1;
    public const int Water = 2;
    public const int Flame = 3;

    /// <summary>A boy's mask, mended: the doctor's beard sticks out all round it.</summary>
    public static readonly Hat Mask = new(() =>
        People
            .Zizuvuraz.Mask.Front()
            .Sized(1.16f)
            .Accent.Line(4, "-10,6 -28,10")
            .Taper(5, 2, "-28,10 ~-40,0 -44,-20")
            .Pale.Shape("-12,24 ~8,27 26,22 ~28,6 36,-8 28,-12 ~27,-24 ~14,-36 ~-4,-26 ~-14,-4")
            .Deep.Shape("-6,3 ~2,10 11,2 ~2,-2")
            .Shape("17,2 ~22,9 27,4 ~22,-1")
            .Shape("7,-23 ~16,-18 24,-23 ~16,-25")
            .Shade.Line(1.6f, "13,26 11,16 15,8 14,-12")
            .Line(1.6f, "-11,-13 2,-10 14,-12 27,-14")
            .Accent.Shape("0,-4 4,-4 2,-13")
    );

    /// <summary>The dark inside of the mask, with two eyeholes; 0,0 is the middle of the view.</summary>
    public static Cut ThroughTheMask() =>
        new Cut()
            .Tone(-1)
            .Shape("-960,540 960,540 960,-2 820,-2 ~450,330 70,-2 -70,-2 ~-450,330 -820,-2 -960,-2")
            .Shape("-960,-540 960,-540 960,2 820,2 ~450,-300 70,2 -70,2 ~-450,-300 -820,2 -960,2");
}
