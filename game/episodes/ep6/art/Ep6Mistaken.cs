/*
 * Poses skeletons as toys and guests, and draws the furnishings that go with some of them, each as
 * a new Cut that is built in one chain and returned. The figures share parts: TuckedIn and AtTea
 * take their heads from Head, Flown puts the skull on its own larger oval, and InShell lays out
 * the whole body from Bones. Nothing is kept between calls. Since later shapes cover earlier ones,
 * bones go in before the quilt or shell that hides them, and hands that should rest on top come
 * after it. Fingers, feathers and rays are spaced by their index.
 */
namespace Lantern.Art;

/// <summary>Those who took a wrong turning in the maze, and what a child with a store of scenery has done for them.</summary>
public static class Ep6Mistaken
{
    /// <summary>The upper half of a scallop, standing open on its hinge.</summary>
    public static Cut ShellLid() =>
        new Cut().Repeat(11, (cut, i) => cut.Put(new Cut().Tone(i % 2 * -.13f).Shape("0,0 -66,440 ~-44,500 ~0,516 ~44,500 66,440"), turn: 75 - i * 15));

    /// <summary>
    /// The body goes in first, so that the lower shell, added next, hides what lies beneath its
    /// wavy lip. Bones already shifts itself down by 64, so a point at height y there lands at 96 +
    /// 1.3 * (y - 64) here: the spine at about 70 comes out near 104, just at the lip. The six
    /// grooves fan out evenly about the middle, 26 apart at the hinge (-65 to 65) and 82 apart at
    /// the rim (-205 to 205).
    /// </summary>
    public static Cut InShell() =>
        new Cut()
            .Put(Bones(), 0, 96, 1.3f)
            .Body.Shape("-90,0 ~-230,36 -320,116 ~-260,92 -200,106 ~-140,86 -70,100 ~0,84 70,100 ~140,86 200,106 ~260,92 320,116 ~230,36 90,0")
            .Slit.Repeat(6, (cut, i) => cut.Line(2, (i * 26 - 65, 8), (i * 82 - 205, 86)));

    /// <summary>Curtains that fall from a crown under the roof.</summary>
    public static Cut Canopy() =>
        new Cut()
            .Pair(
                new Cut()
                    .Accent.Shape("0,580 70,580 ~210,420 ~400,290 470,250 ~490,120 540,0 370,0 ~410,130 420,230 ~230,280 ~70,430")
                    .Shade.Taper(4, 20, "30,570 ~180,370 436,244")
                    .Taper(3, 12, "54,570 ~220,380 456,252")
                    .Taper(5, 26, "440,230 420,0")
                    .Taper(4, 18, "460,230 490,0")
                    .Flame.Line(12, "416,230 474,248")
            )
            .Flame.Shape("-74,550 74,550 92,616 52,586 34,622 0,588 -34,622 -52,586 -92,616");

    /// <summary>
    /// The bedposts come from one loop: index 0 gives the head post at -220, 250 high, and index 1
    /// the foot post at 220, 180 high, each with its knob 12 above the top. The nightcap is added
    /// to the head before Put, so it turns and grows with the skull. After that the order is feet,
    /// quilt, arm: the quilt cuts off the shins, while the arm and its four fingers lie over it and
    /// hook across its upper edge.
    /// </summary>
    public static Cut TuckedIn() =>
        new Cut()
            .Repeat(2, (cut, i) => cut.Box(i * 440 - 228, 0, 16, 250 - i * 70).Oval(i * 440 - 220, 262 - i * 70, 15))
            .Tone(.14f)
            .Oval(-164, 134, 50, 36)
            .Put(Head().Accent.Shape("28,46 ~14,76 ~-26,82 ~-60,56 -74,6 ~-50,40 -28,42"), -140, 140, 1.15f, turn: 24)
            .Pale.Line(7, "170,116 214,116 232,160")
            .Line(7, "170,104 236,102 262,142")
            .Body.Shape("-214,44 -214,106 -140,116 ~-70,156 ~30,132 ~100,160 186,128 190,36")
            .Pale.Line(14, "-104,140 ~-116,96 -108,48")
            .Repeat(4, (cut, i) => cut.Line(3.5f, $"{i * 8 - 92},156 {i * 9 - 84},124"));

    /// <summary>In chalk, by a child: a very tall one and a small one hand in hand, and the sun.</summary>
    public static Cut ChalkFriends() =>
        new Cut()
            .Pale.Ring(-60, 470, 52, 7, 46)
            .Line(7, "-116,474 ~-96,524 ~-30,526 -4,478 -112,486")
            .Oval(-74, 464, 6)
            .Oval(-40, 462, 6)
            .Line(7, "-108,450 ~-220,440 ~-280,330 -290,200 -350,20")
            .Line(7, "-290,200 -236,110 -250,20")
            .Line(7, "-200,440 -150,310 10,350 130,300")
            .Line(7, "-230,420 -380,330 -400,190")
            .Repeat(4, (cut, i) => cut.Line(4, $"-400,190 {i * 18 - 434},130"))
            .Ring(230, 390, 36, 6)
            .Line(5, "212,378 ~230,366 248,380")
            .Line(4, "212,406 224,394 218,400 212,394 224,406")
            .Line(4, "236,406 248,394 242,400 236,394 248,406")
            .Line(6, "230,354 234,250 196,170")
            .Line(6, "234,250 280,174")
            .Line(6, "130,300 232,324 310,280")
            .Flame.Ring(400, 456, 40, 7)
            .Repeat(9, (cut, i) => cut.Put(new Cut().Flame.Line(6, "0,56 4,88"), 400, 456, turn: i * 40));

    /// <summary>On a nursery chair, his knees up, with a paper crown and a cup.</summary>
    public static Cut AtTea() =>
        new Cut()
            .Put(Chair(), -140, 0, .55f)
            .Put(Table(190, 96), 90)
            .Put(Kettle(), 110, 96, .8f)
            .Pale.Line(7, "-146,70 ~-156,130 -140,196")
            .Repeat(5, (cut, i) => cut.Taper(7, 3, $"-152,{180 - i * 15} ~-124,{182 - i * 15} {-104 - i * 3},{168 - i * 15}"))
            .Oval(-140, 72, 22, 14)
            .Line(9, "-130,72 -56,122 -44,8 -10,4")
            .Line(6, "-140,184 -92,140 -50,186")
            .Put(Head(), -132, 196, turn: -10)
            .Accent.Shape("-150,250 -102,242 -90,286 -108,268 -120,294 -132,272 -150,294")
            .Shape("-60,212 -24,212 -32,186 -52,186");

    /// <summary>On two wires, with paper wings and a red halo.</summary>
    public static Cut Flown() =>
        new Cut()
            .Line(3, "-110,440 -110,680")
            .Line(3, "110,440 110,680")
            .Pair(
                new Cut()
                    .Taper(40, 16, "10,370 ~110,440 270,490")
                    .Repeat(7, (cut, i) => cut.Taper(40, 8, $"{30 + i * 36},{376 + i * 17} ~{50 + i * 43},{310 + i * 26} {56 + i * 52},{250 + i * 36}"))
            )
            .Body.Shape("-40,390 40,390 ~50,290 84,180 40,196 0,172 -40,196 -84,180 ~-50,290")
            .Oval(0, 424, 35, 38)
            .Pair(
                new Cut()
                    .Pale.Line(7, "14,180 18,120 30,92")
                    .Line(6, "34,376 86,340 140,364")
                    .Repeat(5, (cut, i) => cut.Taper(6, 3, $"0,{372 - i * 14} ~20,{374 - i * 14} {32 - i * 2},{362 - i * 14}"))
            )
            .Put(Skull(), 0, 390)
            .Accent.Ring(0, 490, 40, 7, 10);

    /// <summary>
    /// The oval goes in behind the skull, so it shows only where the skull leaves it uncovered. The
    /// origin is at the base, with the oval's centre 32 above it, and callers place and tilt the
    /// head about that point. A change here reaches TuckedIn and AtTea but not Flown, which builds
    /// its own.
    /// </summary>
    static Cut Head() => new Cut().Oval(0, 32, 22).Put(Skull());

    /// <summary>Laid out straight, the hair combed and parted.</summary>
    static Cut Bones() =>
        new Cut().Put(
            new Cut()
                .Pale.Shape("-172,64 ~-180,90 ~-160,110 -140,106 -134,96 -120,100 -116,84 -136,66")
                .Line(6, "-124,70 10,68")
                .Repeat(6, (cut, i) => cut.Taper(6, 3, $"{-104 + i * 14},68 ~{-108 + i * 14},92 {-96 + i * 14},{106 - i * 3}"))
                .Oval(14, 76, 20, 13)
                .Line(8, "30,72 96,72")
                .Line(6, "104,70 168,68 178,102")
                .Oval(100, 72, 7)
                .Deep.Oval(-152, 98, 7, 6)
                .Shape("-156,64 ~-186,68 ~-190,98 -164,114 ~-172,92")
                .Accent.Oval(-186, 92, 7),
            0,
            -64
        );
}
