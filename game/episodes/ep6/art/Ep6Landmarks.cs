/*
 * Draws the bay's landmarks small and simple, each standing on the line y = 0 except the gull,
 * which is centred on its own body. Manor and Cottage are cut from outlines, while Inn, Square and
 * Graves are put together from ready-made houses, tombs and a church, where whatever is put later
 * lies in front.
 */
namespace Lantern.Art;

/// <summary>The places of the bay, as they are seen from afar.</summary>
public static class Ep6Landmarks
{
    /// <summary>Each storey hangs out over the one below, like the stern of a ship.</summary>
    public static Cut Manor()
    {
        // The outline steps outwards between 90 and 112 and again between 180 and 200; the window
        // rows and ledges below are set to those heights.
        var house = new Cut()
            .Shape("-130,0 130,0 134,90 164,112 168,180 192,200 196,262 214,270 ~120,312 ~0,336 ~-120,312 -214,270 -196,262 -192,200 -168,180 -164,112 -134,90")
            .Box(-128, 290, 26, 70)
            .Box(96, 290, 26, 84)
            .Line(6, "0,330 0,470")
            .Line(4, "-50,420 50,420")
            .Line(2, "-208,272 0,462 208,272");
        // The result is not kept, since these calls draw into house itself. The two strips mark
        // the overhangs.
        house.Accent.Shape("3,470 ~40,474 96,456 ~44,454 3,446").Lift.Box(-166, 106, 332, 5).Box(-194, 194, 388, 5);
        var pane = new Cut().Flame.Box(-14, 0, 12, 44).Box(2, 0, 12, 44);
        // The lean grows from the middle: -.15 at x = -144, 0 at the centre, .15 at 144, so the
        // windows follow the spreading walls. They fill 210 to 254, inside the top storey.
        house.Repeat(7, (row, i) => row.Put(pane.Leaning((i - 3) * .05f), (i - 3) * 48, 210));
        house.Repeat(5, (row, i) => row.Put(pane.Leaning((i - 2) * .05f), (i - 2) * 56, 126));
        return house.Flame.Oval(0, 298, 15).Oval(-76, 56, 11).Oval(76, 56, 11).Box(-15, 0, 30, 62, 4);
    }

    /// <summary>More chimney than house.</summary>
    public static Cut Cottage() =>
        new Cut()
            .Shape("-150,0 130,0 130,96 146,96 84,190 ~-10,178 -112,186 -172,92 -150,92")
            .Shape("50,0 176,0 168,130 142,190 146,320 156,322 156,342 76,342 76,322 88,320 84,190")
            .Flame.Box(-112, 34, 18, 36)
            .Box(-90, 34, 18, 36)
            .Lift.Box(-34, 0, 44, 80, 6);

    public static Cut Inn() => House(320, 320, 2, 7).Put(Sign(false), 160, 280, 1.4f);

    public static Cut Square() => new Cut().Put(House(220, 330, 5, 5), -310).Put(House(240, 280, 3, 5), 320).Put(Church(560));

    /// <summary>
    /// The ground strip comes last, so it covers the feet of the stones.
    /// </summary>
    public static Cut Graves() =>
        new Cut().Put(Tomb(), -130, 0, .7f).Put(Tomb(Grave.Cross), 0, 0, 1.1f).Put(Tomb().Leaning(.15f), 120, 0, .6f).Box(-190, -4, 380, 10);

    public static Cut Gull() => new Cut().Pale.Taper(10, 1, "0,0 ~-20,18 -58,12").Taper(10, 1, "0,0 ~22,22 56,20").Oval(0, -2, 9, 6);
}
