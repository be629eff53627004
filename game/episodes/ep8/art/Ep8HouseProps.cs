/*
 * Draws the props of the rooms, building a new Cut on each call and keeping no state. The cages
 * share Bars, and both keys come from HungKey, hung at the same point, so closed and opened cages
 * match when one replaces the other. The cat's tongue and the sewn lips are laid out in the
 * coordinates of their heads, not round their own middles. Within a chain, a tone such as Flame or
 * Slit holds for the shapes after it until another is named.
 */
namespace Lantern.Art;

/// <summary>What stands and lies in the rooms of the house.</summary>
public static class Ep8HouseProps
{
    /// <summary>An empty cage, with its swing so many degrees aside.</summary>
    public static Cut Birdcage(float swing = 0) =>
        Bars().Put(new Cut().Line(2, "-24,0 -24,-84").Line(2, "24,0 24,-84").Line(5, "-30,-84 30,-84"), 0, 140, turn: swing);

    /// <summary>
    /// Birdcage is called without an angle, so its swing hangs straight above the root.
    /// </summary>
    public static Cut CagedRoot() => Birdcage().Put(Ep8Finds.Root(), -4, 40, .85f).Flame.Oval(38, 16, 12, 5);

    /// <summary>
    /// The turn is about 0,170, just under the point at 0,178 where the bars meet. Ten degrees move
    /// the key's own 0,0 aside by 140 * sin 10°, about 24.
    /// </summary>
    public static Cut CagedKey(float swing = 0) => Bars().Put(HungKey(), 0, 170, turn: swing);

    /// <summary>
    /// Hangs from the same 0,170 as in CagedKey, so the key does not jump when the door opens; a
    /// fixed 5 degrees leaves it slightly aside.
    /// </summary>
    public static Cut KeyInOpenedCage() => OpenedCage().Put(HungKey(), 0, 170, turn: 5);

    /// <summary>
    /// The door hangs on the bar at x 66, which Bars keeps even with a gap. Its three bars stand at
    /// x 82, 98 and 114, and their feet at 9, 6 and 3 lie exactly on the slanting lower edge from
    /// 66,12 to 130,0. Moving a corner of the door means changing those steps as well.
    /// </summary>
    public static Cut OpenedCage() =>
        new Cut()
            .Put(Bars(gap: true))
            .Line(3.5f, "66,12 66,112 130,126 130,0 66,12")
            .Repeat(3, (cut, i) => cut.Line(2.2f, (82 + i * 16, 9 - i * 3), (82 + i * 16, 115 + i * 3)));

    /// <summary>Her muzzle ends at the upper teeth, and crumbs of wax lie on the board.</summary>
    public static Cut JawlessLynx() =>
        Lynx(open: true)
            .Tone(.7f)
            .Shape("86,164 98,168 110,164 122,168 136,164 130,146 120,150 112,134 102,146 90,140")
            .Deep.Shape("96,166 102,166 99,154")
            .Shape("120,166 126,166 123,154")
            .Pale.Repeat(4, (cut, i) => cut.Put(new Cut().Pale.Shape("-7,0 7,0 2,9"), 60 + i * 17, 16, 1 + i % 2 * .5f));

    /// <summary>On the gramophone, turned by so many degrees.</summary>
    public static Cut DiscFromAside(float turn)
    {
        // SinCos gives the sine first, so x is the sine and y the cosine: 0 degrees points to the
        // far side of the disc, and 90 to the right.
        var (x, y) = MathF.SinCos(float.DegreesToRadians(turn));
        // The mark's y is scaled by 6 and 10 where its x has 34 and 62, which flattens its path
        // about as much as the 76 by 13 disc. At 0 degrees it runs from 0,6 to 0,10, at 90 from
        // 34,0 to 62,0.
        return new Cut().Oval(0, 0, 76, 13).Slit.Ring(0, 0, 56, 1.5f, 9).Accent.Oval(0, 1, 24, 5).Slit.Line(3, (x * 34, y * 6), (x * 62, y * 10));
    }

    /// <summary>An oval of silver paper on a stand.</summary>
    public static Cut ChevalGlass() =>
        new Cut()
            .Line(12, "-168,0 -168,420")
            .Line(12, "168,0 168,420")
            .Line(10, "-210,4 210,4")
            .Line(8, "-168,90 168,90")
            .Oval(-168, 430, 14)
            .Oval(168, 430, 14)
            .Put(Palmette(36, 7), 0, 628)
            .Body.Oval(0, 390, 160, 244)
            .Sky.Oval(0, 390, 144, 228)
            .Slit.Line(2, "-120,300 -40,350 10,470 110,520")
            .Line(2, "10,470 -30,600")
            .Line(2, "-40,350 60,200");

    /// <summary>The stuffed cat on its side, stiff in the legs.</summary>
    public static Cut DeadCat() =>
        new Cut()
            .Shape("-70,0 ~-82,26 ~-50,52 ~10,54 ~56,38 64,0")
            .Taper(15, 9, "-52,36 -66,96")
            .Taper(15, 9, "-30,40 -34,104")
            .Taper(14, 9, "20,40 30,102")
            .Taper(14, 9, "40,32 58,90")
            .Taper(12, 4, "-74,12 ~-116,6 ~-146,14 -160,4")
            .Oval(82, 24, 28, 24)
            .Shape("92,40 126,48 108,22")
            .Shape("104,20 130,2 92,2")
            .Slit.Line(2.4f, "84,34 94,24")
            .Line(2.4f, "84,24 94,34")
            .Flame.Line(4, "72,40 66,58");

    /// <summary>Its head from close by, with a seam, a button for an eye, and the mouth open to the left.</summary>
    public static Cut CatsHead() =>
        new Cut()
            .Shape("180,0 220,400 ~520,470 ~860,440 1100,380 1100,0")
            .Tone(.2f)
            .Shape("-300,250 -20,230 20,130 -270,70 ~-250,160")
            .Body.Shape(
                "-390,290 ~-370,350 ~-280,400 ~-210,490 -130,530 -110,720 30,560 110,556 270,700 280,470 ~340,300 ~300,60 200,0 "
                    + "-250,0 ~-330,30 -340,84 ~-180,86 -30,170 ~-170,226 ~-340,226"
            )
            .Tone(.3f)
            .Shape("-92,650 -100,540 0,556")
            .Shape("246,640 140,552 248,490")
            .Accent.Shape("-398,296 -366,350 -336,310")
            .Pale.Shape("-336,230 -304,226 -324,160")
            .Shape("-322,82 -296,84 -314,136")
            .Repeat(4, (cut, i) => cut.Shape($"{-270 + i * 44},{226 - i * 4} {-246 + i * 44},{224 - i * 4} {-260 + i * 44},{200 - i * 4}"))
            .Repeat(4, (cut, i) => cut.Taper(4, 1, $"-290,{290 - i * 10} ~{-450},{350 - i * 36} {-620 + i * 14},{370 - i * 66}"))
            .Oval(-130, 380, 46)
            .Shade.Ring(-130, 380, 36, 4)
            .Deep.Line(6, "-144,366 -116,394")
            .Line(6, "-144,394 -116,366")
            .Slit.Line(3, "70,552 ~150,400 ~170,220 130,10")
            .Repeat(9, (cut, i) => cut.Put(new Cut().Slit.Line(3, "-18,-5 18,5"), 168 - (i - 5) * (i - 5) * 3.2f, 500 - i * 54))
            .Body.Taper(130, 84, "420,70 ~300,-10 90,-40")
            .Oval(70, -42, 66, 46)
            .Slit.Line(3, "10,-30 50,-26")
            .Line(3, "12,-58 52,-54")
            .Line(3, "470,110 ~400,80 ~300,40 140,4")
            .Repeat(5, (cut, i) => cut.Line(3, (560 + i * 4, 200 + i * 50), (600 + i * 4, 206 + i * 50)))
            .Tone(.7f)
            .Repeat(70, (cut, i) => cut.Oval(590 + MathF.Sin(i * 7) * (4 + i * i / 44f), 170 - MathF.Min(i * 3.6f, 180 + i % 5 * 5), 4, 3));

    /// <summary>
    /// Fits CatsHead when both are put at the same 0,0: its root at -40,170 lies beside the corner
    /// of the mouth at -30,170.
    /// </summary>
    public static Cut CatsTongue() => new Cut().Accent.Shape("-40,170 ~-150,186 ~-250,180 ~-280,146 ~-190,130 -80,130").Shade.Line(3, "-90,158 -230,160");

    /// <summary>Over her open mouth: shut, and sewn up. The stitches give way from the nose.</summary>
    public static Cut SewnLips(float open = 0) =>
        new Cut()
            .Body.Shape($"-366,250 ~-374,{160 + open * 60} -345,{78 + open * 120} -230,{20 + open * 180} -20,{40 + open * 160} 10,190 -30,250 -180,262")
            .Slit.Line(4, "-352,196 ~-220,150 ~-90,150 -10,196")
            .Repeat(6, (cut, i) => cut.Put(new Cut().Slit.Line(4, "-4,-14 4,14"), -300 + i * 52, 166 - i % 5 * 3 + (i == 5 ? 14 : 0)))
            .Pale.Shape("-322,180 -292,172 -316,126");

    /// <summary>
    /// Everything lies below 0,0, the top of the cord, so that turning the result swings it from
    /// there. The cord ends at -70, and the key's scale of .7 decides how far up the key reaches
    /// towards it.
    /// </summary>
    static Cut HungKey() => new Cut().Put(Ep8Finds.BedroomKey(), 0, -140, .7f).Body.Line(2, "0,0 0,-70");

    /// <summary>
    /// With a gap, the bars at 22 and 44 are left out, and the outer one at 66 remains for the
    /// door.
    /// </summary>
    static Cut Bars(bool gap = false)
    {
        var cut = new Cut().Shape("-72,0 72,0 66,12 -66,12").Ring(0, 186, 9, 4).Line(3, "-66,112 66,112");
        // The second branch needs `new[]`, since it gives the bracketed list its type. Outer bars
        // are drawn 4 thick and inner ones 2, and each bends in to 0,178 under the ring. Line's
        // result is dropped: the loop relies on it adding to cut itself.
        foreach (var x in gap ? [-66, -44, -22, 66] : new[] { -66, -44, -22, 22, 44, 66 })
            cut.Line(Math.Abs(x) == 66 ? 4 : 2, $"{x},10 {x},112 ~{x * .7f},158 0,178");
        return cut;
    }
}
