/*
 * Draws the ward's statue, its lamp, two versions of one painting, and the bedding. Cheek links
 * the statue to its tear: OurLady darkens that very point, and a Tear put there hangs from it.
 * Miracle has the tear at 0,0, so the mirror and lamp points must be given relative to the tear,
 * not to the statue or the room. GoodShepherd and LostSheep each begin with a fresh Canvas, so
 * frame, landscape and shepherd match when one picture takes the place of the other, and only the
 * animals differ.
 */
using SkiaSharp;

namespace Lantern.Art;

/// <summary>The ward: its statue, its picture and its bedding.</summary>
public static class Ep2Infirmary
{
    /// <summary>Where the statue's tear belongs.</summary>
    public static readonly SKPoint Cheek = new(22, 513);

    /// <summary>
    /// Returns the points of a pointed arch standing on y 0 and centred on x, from the lower left
    /// corner round to where the left side meets the curve. For w 100 and h 200 the sides rise at
    /// -50 and 50 to 130, the curve is guided by -36 and 36 at 172, and the tip is at 200. Keep h
    /// above .7 of w, or the sides would have no height. The start is not repeated at the end, so a
    /// caller that draws it as a line must add that point itself.
    /// </summary>
    public static string Pointed(float w, float h, float x = 0) =>
        $"{x - w / 2},0 {x + w / 2},0 {x + w / 2},{h - w * .7f} ~{x + w * .36f},{h - w * .28f} {x},{h} ~{x - w * .36f},{h - w * .28f} {x - w / 2},{h - w * .7f}";

    /// <summary>Our Lady of the One Tear, without it.</summary>
    public static Cut OurLady() =>
        new Cut()
            .Tone(.34f)
            .Ring(2, 540, 88, 5)
            .Repeat(9, (halo, i) => halo.Put(new Cut().Tone(.4f).Shape("-5,92 5,92 0,126"), 2, 540, turn: i * 26 - 104))
            .Tone(.1f)
            .Shape("-112,0 112,0 112,22 92,34 92,84 108,100 -108,100 -92,84 -92,34 -112,22")
            .Tone(.3f)
            .Shape("-98,100 ~-88,220 ~-98,360 ~-78,456 ~-56,520 ~-42,578 ~0,600 ~44,580 ~58,520 ~80,456 ~98,360 ~86,220 100,100")
            .Tone(.5f)
            .Shape("-56,100 ~-40,260 ~-50,400 -28,480 32,480 ~52,400 ~42,260 60,100")
            .Shade.Repeat(4, (robe, i) => robe.Taper(2, 7, $"{-18 + i * 13},330 ~{-24 + i * 17},220 {-38 + i * 26},104"))
            .Tone(.38f)
            .Shape("-88,430 ~-50,404 -6,408 -10,372 ~-50,330 -70,220 ~-94,330")
            .Shape("90,430 ~52,404 10,408 14,372 ~52,330 70,220 ~94,330")
            .Tone(.08f)
            .Oval(3, 528, 42, 56)
            .Tone(.66f)
            .Shape("-14,384 ~-14,424 2,462 ~18,424 18,384")
            .Shape("~-29,548 ~3,572 ~36,548 ~32,506 ~4,478 ~-24,506")
            .Tone(.06f)
            .Line(2, "2,388 2,452")
            .Line(2.6f, "-20,534 ~-12,528 -4,533")
            .Line(2.6f, "12,533 ~20,528 28,534")
            .Line(2, "-22,543 -6,549")
            .Line(2, "14,549 30,543")
            .Line(1.8f, "4,532 1,511 7,510")
            .Line(2.4f, "-3,497 ~4,499 11,497")
            .Deep.Oval(Cheek.X, Cheek.Y, 4);

    /// <summary>It hangs from 0,0.</summary>
    public static Cut Tear() => new Cut().Shape("0,9 ~11,-14 ~0,-27 ~-11,-14").Pale.Shape("0,6 ~8,-14 ~0,-24 ~-8,-14");

    /// <summary>The tear at 0,0 blazes in the light that the mirror brings from the lamp.</summary>
    public static Cut Miracle(SKPoint mirror, SKPoint lamp) =>
        new Cut()
            .Flame.Taper(2, 9, $"{mirror.X},{mirror.Y} 0,0")
            .Taper(5, 2, $"{lamp.X},{lamp.Y} {mirror.X},{mirror.Y}")
            .Repeat(16, (star, i) => star.Put(new Cut().Flame.Shape($"-3,8 3,8 0,{(i % 4 == 0 ? 170 : 60 + i % 2 * 36)}"), turn: i * 22.5f))
            .Pale.Oval(0, 0, 11)
            .Lamp(0, 0, 420);

    /// <summary>A lamp with a tin shade on its left side. It hangs by a long chain; 0,0 is the flame.</summary>
    public static Cut NightLight() =>
        new Cut()
            .Line(4, "0,60 0,290")
            .Flame.Shape("-22,-30 22,-30 32,30 -32,30")
            .Body.Shape("-52,26 44,26 8,66 -8,66")
            .Shape("-52,28 -26,28 -18,-34 -50,-52")
            .Box(-26, -40, 52, 11)
            .Line(3, "6,-30 9,28")
            .Lamp(14, 0, 200, .8f);

    /// <summary>Thirty-nine sheep, and a hole in the shape of the fortieth.</summary>
    public static Cut GoodShepherd() =>
        Canvas()
            .Repeat(39, (picture, i) => picture.Put(Sheep(), -160 + i % 8 * 55 + i / 8 % 2 * 18, 196 - i / 8 * 39 + i * 7 % 9, .72f + i / 8 * .07f))
            .Put(Sheep().Silhouette(-1), 232, 38, 1.1f);

    /// <summary>The flock has left; only the one that was cut out is there.</summary>
    public static Cut LostSheep() =>
        Canvas()
            .Deep.Repeat(12, (wool, i) => wool.Oval(110 + 104 * MathF.Cos(i * .524f), 190 + 52 * MathF.Sin(i * .524f), 30))
            .Oval(110, 190, 104, 56)
            .Repeat(4, (legs, i) => legs.Taper(16, 9, $"{40 + i * 30 + i / 2 * 50},150 {36 + i * 32 + i / 2 * 50},44"))
            .Shape("~-50,270 ~-14,296 ~22,270 ~10,210 ~-14,184 ~-38,210")
            .Oval(-72, 262, 30, 11)
            .Oval(44, 262, 30, 11)
            .Sky.Oval(-30, 252, 8, 5)
            .Oval(2, 252, 8, 5);

    /// <summary>Over the knees of somebody whose hip is at 0.</summary>
    public static Cut Coverlet() =>
        new Cut()
            .Accent.Shape("-34,60 ~-38,150 ~-20,192 ~50,196 ~120,186 ~176,216 ~206,170 210,60")
            .Pale.Shape("-40,70 ~-44,150 -24,196 8,200 ~-8,150 -4,70")
            .Shade.Line(3, "60,180 ~70,130 60,70")
            .Line(3, "150,180 ~140,130 152,70");

    /// <summary>
    /// The middle of the frame's lower edge is 0,0, and the painted surface runs from -286 to 286
    /// and from 24 to 376; what callers add should stay inside that. The shepherd fills the left,
    /// which is why the flock in GoodShepherd starts no further left than -160.
    /// </summary>
    static Cut Canvas() =>
        new Cut()
            .Box(-310, 0, 620, 400, 6)
            .Flame.Line(3, "-298,12 298,12 298,388 -298,388 -298,12")
            .Tone(.66f)
            .Box(-286, 24, 572, 352)
            .Flame.Oval(-206, 304, 40)
            .Tone(.44f)
            .Shape("-286,24 286,24 286,300 ~160,310 ~0,256 -286,230")
            .Tone(.3f)
            .Shape("-286,24 286,24 286,236 ~80,244 ~-120,220 -286,190")
            .Accent.Shape("-262,40 ~-246,170 ~-236,262 ~-208,284 ~-182,256 ~-184,170 -180,40")
            .Body.Oval(-207, 300, 17, 21)
            .Shape("-200,294 -186,266 -208,280")
            .Line(9, "-196,250 ~-178,222 -158,238")
            .Line(5, "-168,150 -154,320 ~-140,346 ~-122,334 -130,312");

    /// <summary>
    /// The feet are at y 0, so a sheep is placed by the ground it stands on. GoodShepherd sets rows
    /// of eight, lower and larger as they come nearer, from scale .72 to 1. Its 39 sheep fill four
    /// rows and seven places of the fifth; the eighth would fall at 225,43, and the hole is put
    /// close by at 232,38. The legs come first, and the fleece covers their tops.
    /// </summary>
    static Cut Sheep() =>
        new Cut().Line(3, "-10,0 -10,12").Line(3, "9,0 9,12").Pale.Oval(0, 19, 19, 11).Oval(-8, 24, 9).Oval(6, 25, 9).Body.Oval(21, 23, 8, 5.5f);
}
