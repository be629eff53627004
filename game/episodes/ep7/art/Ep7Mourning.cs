/*
 * Draws the funeral's stone, wreath and cypress, the street passed on the way home, and the craft
 * and straw sun of the lake. Wreath and StrawSun hand Carvings.Wreath a count and a function that
 * draws one piece, and then add their own parts on top. Ferry takes its boatman from the caller
 * and bends him by pull, beside a passenger it picks itself. The other methods need at most a
 * size.
 */
namespace Lantern.Art;

/// <summary>The funeral, the walk home, and the boats on the lake.</summary>
public static class Ep7Mourning
{
    /// <summary>As stout as its owner, whose cane leans on it.</summary>
    public static Cut Stone() =>
        new Cut()
            .Shape("-270,50 270,50 270,470 236,480 ~180,580 ~0,640 ~-180,580 -236,480 -270,470")
            .Tone(-.14f)
            .Box(-320, 0, 640, 60, 6)
            .Line(5, "-236,84 236,84 236,444 208,454 ~160,556 ~0,608 ~-160,556 -208,454 -236,444 -236,84")
            .Put(Lettering("RIZADAVU", 72).Silhouette(-.55f), 0, 370)
            .Put(Lettering("who always knew", 38).Silhouette(-.55f), 0, 270)
            .Put(Lettering("how it would", 38).Silhouette(-.55f), 0, 210)
            .Tone(-.3f)
            .Taper(16, 2, "0,500 ~36,484 ~70,492 78,514")
            .Taper(16, 2, "0,500 ~-36,484 ~-70,492 -78,514")
            .Tone(-1)
            .Line(13, "400,0 284,350")
            .Flame.Oval(280, 364, 18);

    /// <summary>
    /// The sprigs ignore their number and so are all alike. They lie 44 to 112 out from the centre,
    /// which leaves the middle open, and the bow comes last to cover them at the bottom.
    /// </summary>
    public static Cut Wreath() =>
        Carvings
            .Wreath(13, _ => new Cut().Shape("-6,66 ~16,64 44,74 ~16,84").Shape("-6,70 ~0,96 30,112 ~26,84").Shape("-6,70 ~14,62 26,44 ~2,50"))
            .Accent.Taper(20, 12, "0,-66 ~-24,-100 -70,-116")
            .Taper(20, 12, "0,-66 ~30,-104 64,-110")
            .Oval(0, -68, 16);

    /// <summary>
    /// Widths go with h, but the trunk stays 12 to 16 wide and 20 high. The lowest bulge is at h *
    /// .22, so h must be well over 90 for the foliage to start above the trunk. At 500 the tip
    /// leans 20 to the right.
    /// </summary>
    public static Cut Cypress(float h) =>
        new Cut().Shape($"-6,0 -8,20 ~{-h * .11f},{h * .24f} ~{-h * .06f},{h * .66f} {h * .04f},{h} ~{h * .08f},{h * .6f} ~{h * .11f},{h * .22f} 8,20 6,0");

    /// <summary>A map-seller's, the only lit window in the street.</summary>
    public static Cut MapShop() =>
        new Cut()
            .Shape("-440,0 440,0 440,820 380,820 380,940 320,940 320,820 0,1010 -440,760")
            .Flame.Box(-370, 90, 740, 390, 8)
            .Tone(.5f)
            .Box(-330, 200, 400, 250)
            .Pale.Box(-320, 210, 380, 230)
            .Repeat(16, (cut, i) => cut.Tone(.55f).Oval(-296 + i * .618f % 1 * 330, 226 + i * 13, 8 + i % 4 * 4, 6))
            .Accent.Ring(-110, 330, 34, 5)
            .Body.Oval(220, 290, 84)
            .Ring(220, 290, 100, 6)
            .Shape("170,90 270,90 226,130 226,200 214,200 214,130")
            .Slit.Ring(220, 290, 40, 2, 82)
            .Line(2, "138,290 302,290")
            .Put(Books(7), -220, 90)
            .Put(Lettering("MAPS  &  ATLASES", 60), 0, 530)
            .Lift.Box(-460, 610, 920, 18)
            .Box(-400, 70, 800, 20);

    /// <summary>
    /// The board's upper edge is at about y 459 where the crow stands. Setting the bird at 456
    /// sinks its feet slightly, so that it does not float.
    /// </summary>
    public static Cut Signpost() =>
        new Cut().Box(-9, 0, 18, 480).Oval(0, 488, 16).Shape("-30,390 190,400 236,434 186,462 -30,452").Put(Animals.Crow(), 120, 456, 1.3f);

    /// <param name="pull">How far he leans into his oar, from -1 to 1.</param>
    public static Cut Ferry(Figure boatman, float pull) =>
        new Cut()
            .Put(People.Zizuvuraz.Draw(Pose.Seated), 90, 16)
            .Put(boatman.Draw(Pose.Idle with { Lean = 9 * pull, Nod = 5 * pull }), -220, 40)
            .Body.Shape("-380,110 ~-300,20 -240,0 260,0 ~350,40 430,150 ~330,96 ~0,70 ~-280,76");

    /// <summary>
    /// The deck's top is y 0, so whatever rides on it can be placed at height 0, as the lantern is.
    /// </summary>
    public static Cut Raft() =>
        new Cut()
            .Box(-190, -22, 380, 22, 8)
            .Line(6, "-165,0 -165,250")
            .Accent.Taper(16, 2, "-165,240 ~-210,228 ~-250,240 -300,220")
            .Put(Items.Lantern().Unlit(), 160, 0, .6f);

    /// <summary>The pageant's sun: a cartwheel, with sheaves for its rays.</summary>
    public static Cut StrawSun() =>
        Carvings
            .Wreath(28, ray =>
                new Cut().Repeat(5, (cut, i) => cut.Taper(7, 1, $"{i * 3 - 6},270 {i * 13 - 26},{(ray % 2 == 0 ? 410 : 360) - Math.Abs(i - 2) * 14}"))
            )
            .Ring(0, 0, 272, 14);
}
