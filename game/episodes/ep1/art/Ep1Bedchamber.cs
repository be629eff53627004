/*
 * Draws the furniture and windows of a bedroom as vector pictures. Each public method chains calls
 * on a new Cut and returns it, so nothing is shared between calls and a caller may go on adding to
 * the result. Coordinates are local, with y growing upwards: bed and wardrobe stand on 0, while
 * hanger and shirts hang below it. The order of calls matters, since a tone such as Body or Flame
 * holds for the shapes after it until another is chosen. Curtain and Shirt are pieces that Canopy
 * and OpenWardrobe put in place.
 */
namespace Lantern.Art;

/// <summary>The master's bedroom.</summary>
public static class Ep1Bedchamber
{
    /// <summary>Two curtains that fall from a crown, on the floor between their feet.</summary>
    public static Cut Canopy() =>
        new Cut()
            .Pair(Curtain())
            .Body.Shape("-120,850 120,850 140,930 90,896 60,950 30,900 0,966 -30,900 -60,950 -90,896 -140,930")
            .Put(Pelmet(250, 4), 0, 856)
            .Flame.Line(4, "-120,862 120,862");

    /// <summary>From its foot. It is made, and the pillow lies underneath.</summary>
    public static Cut Bed() =>
        new Cut()
            .Shape("-180,60 -180,330 ~-130,340 ~-70,384 0,410 ~70,384 ~130,340 180,330 180,60")
            .Slit.Line(2, "-156,316 ~-116,324 ~-60,364 0,386 ~60,364 ~116,324 156,316")
            .Pale.Shape("-176,250 176,250 226,170 -226,170")
            .Shape("14,250 ~12,286 ~80,300 ~152,286 150,250")
            .Accent.Shape("-198,222 198,222 246,150 246,84 -246,84 -246,150")
            .Shade.Box(-246, 84, 492, 66)
            .Tone(.3f)
            .Box(-236, 0, 472, 84)
            .Pale.Shape("-190,6 ~-196,36 ~-130,52 ~-60,38 -64,6")
            .Repeat(9, (cut, i) => cut.Oval(10 + i * 19, 4 + i * 7 % 16, 2.6f))
            .Body.Box(-250, 72, 500, 22)
            .Pair(new Cut().Box(236, 0, 22, 230).Oval(247, 60, 17, 26).Oval(247, 244, 18).Taper(10, 1, "247,256 247,296"));

    /// <summary>Outside, a ledge runs off to the right, towards a light.</summary>
    public static Cut LedgeWindow(bool open)
    {
        // Everything here is the same for both states. The opening runs from -150 to 150 and from
        // 0 to 594, and the bar at 292 halves it. Only the upper half gets its upright here; the
        // lower sash is left to the return below.
        var cut = new Cut()
            .Box(-170, -14, 340, 628)
            .Shape("-194,-34 194,-34 184,-10 -184,-10")
            .Sky.Box(-150, 0, 300, 594)
            .AtNight()
            .Pale.Oval(-66, 490, 42)
            .Tone(.14f)
            .Shape("150,0 150,470 110,420 60,300 60,0")
            .Flame.Box(92, 130, 36, 130)
            .Tone(.5f)
            .Shape("-150,0 -150,26 150,110 150,76 -40,0")
            .Body.Box(-150, 292, 300, 12)
            .Box(-3, 300, 6, 294)
            .Box(-150, 440, 300, 6);
        // The open sash is the closed one moved up by 270: its rail goes from 0 to 270 and its
        // thin bar from 146 to 416. Its upright is left out because it would fall on the one of
        // the upper half. Change one branch and the other must follow.
        return open
            ? cut.Box(-150, 270, 300, 22).Box(-150, 416, 300, 6).Put(Muslin(104, 250), -150, 270)
            : cut.Box(-150, 0, 300, 18).Box(-3, 0, 6, 294).Box(-150, 146, 300, 6).Flame.Box(-20, 290, 40, 14, 4);
    }

    /// <summary>Somebody has left by it: it stands open, and the curtain looks after him.</summary>
    public static Cut WindowFromOutside() =>
        new Cut()
            .Box(-112, -10, 224, 352)
            .Shape("-124,-24 124,-24 116,-8 -116,-8")
            .Flame.Box(-95, 0, 190, 326)
            .Body.Box(-4, 164, 8, 162)
            .Box(-95, 158, 190, 12)
            .Put(Muslin(70, 146), -95, 158);

    /// <summary>Twelve shirts on a rail, and room for one more.</summary>
    public static Cut OpenWardrobe() =>
        new Cut()
            .Box(-130, 14, 260, 400)
            .Pair(new Cut().Shape("108,0 130,0 130,16 104,16"))
            .Shape("-144,410 144,410 ~110,440 ~44,436 0,474 ~-44,436 ~-110,440")
            .Tone(.5f)
            .Box(-114, 110, 228, 280)
            .Body.Box(-114, 352, 228, 5)
            .Repeat(12, (rail, i) => rail.Put(Shirt(), i * 9.5f - 90, 352))
            .Slit.Line(2, "-110,34 110,34 110,90 -110,90 -110,34")
            .Pair(new Cut().Flame.Oval(56, 62, 5));

    /// <summary>It swings about its hook.</summary>
    public static Cut Hanger() => new Cut().Line(3, "-5,0 ~0,6 ~5,0 0,-16").Line(5, "0,-16 -32,-42 32,-42 0,-16");

    /// <summary>
    /// Hangs from 0,0 down to about -196, so on the wardrobe's rail at 352 the hem ends near 156,
    /// clear of the compartment's floor at 110.
    /// </summary>
    static Cut Shirt() =>
        new Cut().Line(2, "0,4 0,-16").Pale.Shape("-6,-14 6,-14 22,-36 26,-150 18,-150 ~16,-196 ~-14,-196 -20,-36").Shade.Line(2.4f, "-6,-16 -19,-36 -14,-192");

    /// <summary>
    /// Only the half with x from 0 upwards; Canopy gets the other from Pair. The straight top edge
    /// at 856 starts at x 0 so that the halves meet, and it must stay level with the pelmet, which
    /// is put at 856 too.
    /// </summary>
    static Cut Curtain() =>
        new Cut()
            .Accent.Shape("0,856 110,856 ~200,690 ~350,480 440,330 ~470,170 500,0 ~430,8 360,0 ~380,170 386,310 ~250,400 ~90,620")
            .Shade.Taper(4, 22, "40,850 ~130,640 ~280,430 396,320")
            .Taper(4, 26, "84,850 ~180,670 ~330,460 424,326")
            .Taper(6, 24, "400,310 ~404,160 400,4")
            .Taper(6, 30, "428,316 ~448,160 470,4")
            .Flame.Line(8, "382,308 444,328")
            .Taper(4, 14, "384,306 376,230");
}
