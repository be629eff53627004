/*
 * Builds pictures of a cliff-top coast as Cuts, from outlines in fixed coordinates with y growing
 * upwards. What is painted later covers what came before, so the order of a chain matters.
 * ThroughTheGlass joins the parts: cottage and crows share the size .48 and the x -70, and the
 * smoke starts at 50,196, about where the chimney's top lands at that size. Move or resize one of
 * them and the others must follow.
 */
namespace Lantern.Art;

/// <summary>The two cliffs, and the cottage on the farther one.</summary>
public static class Ep6Cliffs
{
    /// <summary>A rod in a forked stick. Its line goes straight down.</summary>
    public static Cut Rod(float drop) =>
        new Cut().Taper(12, 4, "-20,0 ~90,260 ~220,440 340,470").Line(8, "70,0 62,190").Oval(30, 100, 18).Pale.Line(4, $"340,470 340,{-drop}");

    /// <summary>With a glove, an opera glass and a programme in it.</summary>
    public static Cut Creel() =>
        new Cut()
            .Pale.Shape("10,80 60,80 84,160 34,172")
            .Taper(22, 16, "-44,80 -56,130")
            .Repeat(4, (cut, i) => cut.Line(7, $"{-64 + i * 6},130 {-86 + i * 15},162"))
            .Flame.Box(-26, 84, 18, 44, 5)
            .Box(-4, 84, 18, 44, 5)
            .Body.Shape("-60,0 60,0 ~78,50 72,96 -72,96 ~-78,50")
            .Slit.Repeat(3, (cut, i) => cut.Line(3, $"-62,{24 + i * 24} 62,{24 + i * 24}"));

    /// <summary>
    /// The first outline dips in from its foot between -30 and 50, which leaves an arch through the
    /// rock. The second is a stack standing clear of it, 26 units off at the foot. The third is the
    /// cottage with its chimney, small on top, and Fuse comes last so that it takes in all three.
    /// </summary>
    public static Cut Headland() =>
        new Cut()
            .Shape("-190,0 -170,60 -184,120 -160,190 -176,214 ~-90,226 ~20,204 90,170 84,120 120,70 116,30 150,0 50,0 44,60 ~14,96 -20,64 -30,0")
            .Shape("176,0 186,70 204,84 218,0")
            .Shape("-126,218 -126,236 -116,248 -96,248 -96,256 -88,256 -80,236 -80,218")
            .Fuse();

    /// <summary>Its walls bulge, and ropes with stones on them hold the roof down.</summary>
    public static Cut Cottage() =>
        new Cut()
            .Shape("170,400 290,360 310,590 206,596")
            .Box(192, 580, 134, 22)
            .Tone(.66f)
            .Shape("-320,0 320,0 ~366,150 340,310 -340,310 ~-366,150")
            .Shade.Line(3, "-350,200 -300,180 -284,140 -250,128")
            .Line(3, "60,300 76,250 58,220 80,180")
            .Shape("-354,230 354,230 340,310 -340,310")
            .Body.Shape("-410,250 ~-200,280 ~0,290 ~200,280 410,250 ~340,400 240,476 ~0,516 -240,476 ~-340,400")
            .Tone(.26f)
            .Repeat(6, (cut, i) => cut.Line(4, $"{i * 84 - 210},{504 - MathF.Abs(i - 2.5f) * 10} ~{i * 122 - 305},390 {i * 136 - 340},260"))
            .Body.Repeat(6, (cut, i) => cut.Line(3, $"{i * 136 - 340},270 {i * 136 - 340},240").Oval(i * 136 - 340, 232, 12, 16))
            .Line(5, "-370,340 ~-480,150 -590,0")
            .Line(12, "-580,-6 -604,40")
            .Line(5, "370,340 ~470,150 570,0")
            .Line(12, "560,-6 584,40")
            .Deep.Box(130, 90, 120, 104)
            .Tone(.26f)
            .Line(16, "116,100 264,180")
            .Line(16, "116,176 264,112");

    /// <summary>
    /// The crows follow a curve that is highest between the fourth and fifth bird: the first sits
    /// 31 lower, the last 14. ThroughTheGlass sets them 246 above the cottage's foot, which at size
    /// .48 is about 512 of its units, just at the ridge of the roof.
    /// </summary>
    public static Cut CrowsInLine() => new Cut().Repeat(7, (cut, i) => cut.Put(Crow().Silhouette(), i * 58 - 210, -(i - 3.6f) * (i - 3.6f) * 2.4f, .62f));

    /// <summary>Narrowest at its 0,0.</summary>
    public static Cut Smoke() => new Cut().Repeat(9, (cut, i) => cut.Oval(i * i * 5.5f, i * 26 - i * i * 1.1f, 20 + i * 6, 16 + i * 3.4f)).Fuse();

    /// <summary>
    /// Lays three courses, so the parameter counts the stones in one course. i / 3 is the column
    /// and i % 3 the course; the middle course is shifted by 22 to break the joints. For i = 4 that
    /// gives x 68, y 25 and height 30.
    /// </summary>
    public static Cut DryWall(int stones) =>
        new Cut().Repeat(stones * 3, (cut, i) => cut.Tone(i * 7 % 3 * .035f).Box(i / 3 * 46 + i % 3 % 2 * 22, i % 3 * 25, 44, 24 + i * 5 % 7, 9));

    /// <summary>
    /// Three outlines, each lying within the one before, so they must be painted from the widest to
    /// the narrowest.
    /// </summary>
    public static Cut Crack() =>
        new Cut()
            .Tone(-.3f)
            .Shape("-190,10 -110,34 -70,24 0,54 60,40 120,62 230,56 130,34 80,4 20,10 -50,-16 -110,6")
            .Accent.Shape("-140,14 -72,14 0,38 60,26 170,50 76,14 16,20 -52,-2")
            .Flame.Shape("-60,8 2,30 60,20 16,23");

    /// <summary>The cottage as the telescope shows it, about the middle of the view.</summary>
    public static Cut ThroughTheGlass() =>
        new Cut()
            .Repeat(60, (cut, i) => cut.Tone(.6f + i * .0056f).Box(-460, -400, 920, 930 - i * 10.4f))
            .Tone(1)
            .Oval(430, -20, 270)
            .Tone(.56f)
            .Box(-460, -400, 920, 230)
            .Put(Smoke().Darker(-.46f), 50, 196, .9f)
            .Put(Cottage().Deep.Box(-160, 0, 100, 230).Darker(.26f), -70, -84, .48f)
            .Put(CrowsInLine(), -70, 162, .48f)
            .Repeat(6, (cut, i) => cut.Put(FlyingCrow(i % 3 - .8f).Silhouette(), 20 - i * 52, 250 + i * 44 - i * i * 4, .3f))
            .Tone(.03f)
            .Shape("-470,-110 ~-200,-78 ~100,-80 260,-92 220,-160 236,-230 180,-400 -470,-400")
            .Tone(-1)
            .Ring(0, 90, 620, 420)
            .Tone(.3f)
            .Ring(0, 90, 424, 14)
            .Flame.Ring(0, 90, 412, 4)
            .Ring(0, 90, 436, 2);
}
