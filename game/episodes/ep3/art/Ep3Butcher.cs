/*
 * Draws the butcher's street, shop and back room, and holds the mood WhiteTile for their colours.
 * Most methods return a Cut at an origin of their own, and larger pictures are put together from
 * smaller ones: PigSign from Pig, Hams from Ham, Block from Cleaver, Vintages from ChalkedCask.
 * Some pieces are made to fit each other: IronPlate covers Hatch until it is raised by Hauled, and
 * Worm takes the foot of Still as its 0,0. What can change in a picture, such as the Brew or the
 * lever's position, comes in as an argument, and nothing is kept between calls.
 */
namespace Lantern.Art;

/// <summary>The butcher's: his street, his shop and his back room.</summary>
public static class Ep3Butcher
{
    /// <summary>
    /// The seventh colour is the sky, which a mood may leave out; HatchFromBehind paints its
    /// opening with it.
    /// </summary>
    public static readonly Mood WhiteTile = new(0x0C070C, 0x40202E, 0x93A8A4, 0xF2F4E2, 0xB02A28, 0xFFC872, 0x7B71A6);

    /// <summary>
    /// Still tests for Murky, Oil and Drained and treats anything else as Empty, so a new member
    /// looks empty until it has a branch there.
    /// </summary>
    public enum Brew
    {
        Empty,
        Murky,
        Oil,
        Drained,
    }

    /// <summary>A smiling pig on an arm that reaches to the left.</summary>
    public static Cut PigSign() => new Cut().Put(Pig(), flip: true).Put(Lettering("FAMILY", 33), -272, -100).Put(Lettering("BUTCHER", 33), -272, -140);

    /// <summary>
    /// It is drawn pointing right, and PigSign flips it. The lettering is put on after that, at a
    /// negative x, so that it is not mirrored.
    /// </summary>
    static Cut Pig() =>
        new Cut()
            .Line(9, "0,0 440,0")
            .Put(Volute(44, 7), 150, -4, turn: 90, flip: true)
            .Put(Palmette(26, 5), 436, 0, turn: -90)
            .Line(4, "210,0 210,-50")
            .Line(4, "340,0 340,-50")
            .Shape(
                "~150,-100 ~190,-50 ~290,-40 370,-56 398,-30 402,-72 ~424,-92 452,-98 452,-128 ~410,-144 366,-160 362,-204 342,-204 328,-168 "
                    + "~270,-174 218,-168 204,-204 184,-204 ~172,-156"
            )
            .Line(5, "152,-92 ~126,-92 ~122,-70 ~138,-72 ~128,-98 108,-100")
            .Flame.Oval(402, -94, 4)
            .Line(3, "398,-118 ~412,-128 434,-126");

    /// <summary>
    /// The seed sets the handle's height by its rest from 3 and the filling's colour by its rest
    /// from 2, so seeds 0 to 5 give six different baskets and 6 looks like 0 again. Seed 4 has the
    /// middle handle and a pale filling.
    /// </summary>
    public static Cut ShoppingBasket(int seed = 0) =>
        new Cut()
            .Line(7, $"-44,60 ~-34,{118 + seed % 3 * 12} ~0,{138 + seed % 3 * 14} ~34,{118 + seed % 3 * 12} 44,60")
            .Put((seed % 2 == 0 ? new Cut().Pale : new Cut().Accent).Shape("-46,64 ~-20,86 ~20,82 48,64"))
            .Body.Shape("-56,68 56,68 42,0 -42,0")
            .Slit.Repeat(3, (weave, i) => weave.Line(2, (-42 - i * 4, 16 + i * 18), (42 + i * 4, 16 + i * 18)));

    /// <summary>Where the gutter gathers before its drain, with eyes of grease on it.</summary>
    public static Cut Puddle() =>
        new Cut()
            .Shape("~-190,0 ~-130,26 ~0,30 ~120,40 ~190,12 ~130,-22 ~-60,-28")
            .Flame.Shape("~-170,0 ~-120,18 ~0,22 ~120,32 ~172,10 ~120,-14 ~-60,-20")
            .Shade.Oval(0, 2, 160, 18)
            .Pale.Oval(-60, 2, 46, 6)
            .Oval(70, 12, 30, 4)
            .Ring(40, -6, 22, 2, 4)
            .Oval(124, 4, 12, 2.5f);

    public static Cut Awning(float w = 600) => new Cut().Repeat(12, (awning, i) =>
        {
            // Twelve stripes run from -w / 2 to w / 2 along the front, while the back edge, at 70,
            // is drawn in to .9 of that. At 600 the first stripe goes from -300 to -250 in front
            // and from -270 to -225 behind.
            var (x, part) = ((i - 6) * w / 12, w / 12);
            (i % 2 == 0 ? awning.Accent : awning.Pale).Shape($"{x * .9f},70 {(x + part) * .9f},70 {x + part},10 ~{x + part / 2},-8 {x},10");
        });

    /// <summary>A ham in its net; it hangs from its 0,0.</summary>
    public static Cut Ham(float drop = 100) =>
        new Cut()
            .Line(4, $"0,0 0,{-drop}")
            .Put(
                new Cut()
                    .Pale.Line(13, "0,-6 0,-50")
                    .Oval(-7, -4, 9)
                    .Oval(7, -4, 9)
                    .Accent.Shape("-11,-40 11,-40 ~30,-100 ~62,-170 ~44,-230 ~-10,-240 ~-56,-196 ~-36,-110")
                    .Shade.Repeat(4, (net, i) => net.Line(3, $"{-30 - i * 8},{-100 - i * 30} ~0,{-112 - i * 32} {30 + i * 9},{-100 - i * 30}"))
                    .Line(3, "0,-44 ~10,-150 0,-238"),
                0,
                -drop
            );

    /// <summary>Kept free for somebody, with a card on it.</summary>
    public static Cut Hook() =>
        new Cut()
            .Line(5, "0,0 0,-250")
            .Line(9, "0,-246 ~24,-268 ~14,-306 ~-20,-302 -22,-276")
            .Pale.Box(-44, -372, 88, 46)
            .Deep.Line(3, "-30,-342 30,-342")
            .Line(3, "-18,-356 18,-356");

    /// <summary>
    /// Counting from the middle link, i - 4, gives a curve that hangs at -90 in the middle and -10
    /// at the ends, whatever w is. Links are w / 9 apart but 2 * w / 15 long, so they overlap.
    /// </summary>
    public static Cut Sausages(float w = 300) =>
        new Cut().Repeat(9, (links, i) => links.Put(new Cut().Oval(0, 0, w / 15, 9), (i - 4) * w / 9, (i - 4) * (i - 4) * 5 - 90, turn: (i - 4) * 13));

    /// <summary>
    /// The scale shortens or lengthens the cord as well: 130 at 1.15 hangs at 149.5, and 200 at .85
    /// at 170. All three start at height 0, so one rail can carry them.
    /// </summary>
    public static Cut Hams() => Ham(240).Put(Ham(130), -120, 0, 1.15f, flip: true).Put(Ham(200), 110, 0, .85f);

    /// <summary>
    /// Block draws the hole at -54,54 again on the silhouette, so move it in both places.
    /// </summary>
    public static Cut Cleaver() => new Cut().Box(60, 44, 84, 17, 7).Pale.Shape("-70,4 ~0,0 64,6 64,64 -70,70").Body.Oval(-54, 54, 6);

    /// <summary>The cleaver does not quite touch it.</summary>
    public static Cut Block() =>
        new Cut()
            .Shape("-104,0 -84,0 -60,110 -92,110")
            .Shape("104,0 84,0 60,110 92,110")
            .Shape("-116,100 116,100 116,178 ~0,170 -116,178")
            .Slit.Line(3, "-112,122 112,122")
            .Put(Cleaver().Silhouette().Slit.Line(4, "-64,12 ~0,8 60,13").Oval(-54, 54, 6), -10, 196, turn: 10);

    /// <summary>A printed bill on a board.</summary>
    public static Cut Bill() =>
        new Cut()
            .Box(-70, 0, 140, 180, 4)
            .Pale.Shape("-58,12 44,10 58,26 58,168 -58,166")
            .Put(Lettering("LAMP", 32, dark: true), 0, 130)
            .Put(Lettering("OIL", 38, dark: true), 0, 92)
            .Body.Repeat(4, (bill, i) => bill.Box(-44, 72 - i * 15, 88 - i % 2 * 16, 4));

    /// <summary>
    /// The knob is a cut of its own, put on last, so it covers the arm's end and takes its colour
    /// from the position.
    /// </summary>
    public static Cut Lever(bool up) =>
        new Cut()
            .Box(-20, -56, 40, 112, 18)
            .Slit.Line(4, "0,-40 0,40")
            .Body.Line(11, (0, 0), (38, up ? 84 : -84))
            .Oval(0, 0, 15)
            .Put((up ? new Cut().Accent : new Cut().Flame).Oval(40, up ? 88 : -88, 18));

    /// <summary>From one place to another.</summary>
    public static Cut Links(float x, float y, float toX, float toY)
    {
        // From 0,0 to 60,80 this gives a length of 100 and a turn of about 53 degrees. Atan2 copes
        // with a vertical chain, where a plain division would fail.
        var (length, turn) = (float.Hypot(toX - x, toY - y), float.RadiansToDegrees(MathF.Atan2(toY - y, toX - x)));
        // The chain is laid out flat along x first, with a ring every 22. A length of 100 gives 5
        // rings, the last at 88, and its bar ends at 104, so a chain can run a little past its
        // goal. A length of 0 still gives one ring.
        var chain = new Cut().Repeat((int)(length / 22) + 1, (links, i) => links.Ring(i * 22, 0, 8, 2.6f, 5).Line(3.4f, (i * 22 + 6, 0), (i * 22 + 16, 0)));
        return new Cut().Put(chain, x, y, turn: turn);
    }

    /// <summary>
    /// At 270 by 280 it is slightly larger than the frame of Hatch, 256 by 270, and so hides it
    /// when down. The four eyes come first so that the plate covers their lower rims.
    /// </summary>
    public static Cut IronPlate() =>
        new Cut()
            .Repeat(4, (plate, i) => plate.Ring(-96 + i * 64, 286, 11, 6))
            .Box(-135, 0, 270, 280, 8)
            .Lift.Line(16, "-112,24 112,256")
            .Line(16, "112,24 -112,256")
            .Slit.Repeat(7, (plate, i) => plate.Oval(-117 + i * 39, 16, 5).Oval(-117 + i * 39, 264, 5));

    /// <summary>How high the plate hangs when it has been hauled up from the hole.</summary>
    public const int Hauled = 266;

    /// <summary>The low hole behind the plate.</summary>
    public static Cut Hatch() =>
        new Cut()
            .Box(-128, 0, 256, 270)
            .Flame.Shape("-104,0 -104,170 ~-70,226 ~0,246 ~70,226 104,170 104,0")
            .Shade.Shape("-104,0 -104,170 ~-70,226 -20,244 ~-52,200 -64,150 -64,24");

    /// <summary>The shop's tiles are seen through it.</summary>
    public static Cut HatchFromBehind() =>
        new Cut()
            .Put(Voussoirs(104, 40, 9), 0, 150)
            .Body.Box(-144, 0, 288, 150)
            .Sky.Box(-104, 0, 208, 152)
            .Oval(0, 150, 104)
            .Shade.Repeat(5, (tiles, i) => tiles.Box(-104, 40 + i * 36, 208, 2).Box(i * 40 - 72, 40, 2, 180))
            .Shape("-104,0 -104,170 ~-70,226 -20,250 ~-56,200 -70,150 -70,40 104,40 104,0");

    /// <summary>A glass belly over a shut burner, with a funnel and a tap on the left.</summary>
    public static Cut Still(Brew brew)
    {
        var still = new Cut().Tone(.5f).Oval(0, 320, 170).Shape("-50,470 50,470 28,580 -28,580");
        // The contents go in before the parts that all brews share, so that the glass rim, drawn
        // later, covers their ends. Murky stands highest, at about 330, Oil at 272, and Drained
        // leaves only a small pool at 192.
        if (brew == Brew.Murky)
            still
                .Tone(.24f)
                .Shape("-164,330 164,330 ~128,214 ~0,154 ~-128,214")
                .Flame.Box(-164, 318, 328, 14)
                .Slit.Repeat(7, (glass, i) => glass.Ring(i * 36 - 108, 350 + i * 37 % 70, 9, 3));
        else if (brew == Brew.Oil)
            still.Flame.Shape("-158,272 158,272 ~112,196 ~0,154 ~-112,196");
        else if (brew == Brew.Drained)
            still.Flame.Oval(0, 192, 60, 6);
        else
            still.Shade.Line(9, "-158,286 ~-80,272 ~0,280 ~80,270 158,286").Line(5, "-140,240 ~0,228 140,240");
        // The five burner bars are highest in the middle: 46, 58, 70, 58 and 46.
        return still
            .Pale.Taper(12, 3, "-128,370 ~-104,424 -56,456")
            .Body.Ring(0, 320, 170, 11)
            .Shape("-62,476 62,476 ~40,520 34,570 ~60,610 ~0,664 ~-60,610 -34,570 ~-40,520")
            .Shape("-150,0 150,0 130,30 124,160 146,186 -146,186 -124,160 -130,30")
            .Line(13, "-130,200 -190,200 -190,172")
            .Line(7, "-176,200 -176,226 -190,226 -162,226")
            .Line(11, "-164,270 -200,282 -200,300")
            .Shape("-206,296 -194,296 -172,328 -228,328")
            .Flame.Repeat(5, (burner, i) => burner.Box(i * 28 - 62, 52, 12, 70 - Math.Abs(i - 2) * 12, 6));
    }

    /// <summary>The pipe from the still's head, which winds down into a tub. 0,0 is the foot of the still.</summary>
    public static Cut Worm() =>
        new Cut()
            .Taper(40, 20, "0,630 ~70,760 ~260,790 ~400,700 420,620")
            .Repeat(7, (worm, i) => worm.Put(new Cut().Ring(0, 0, 70 + i * 7, 15, 26), 400, 590 - i * 62, turn: -9))
            .Shape("270,200 530,200 510,0 290,0")
            .Slit.Line(4, "276,160 524,160")
            .Line(4, "288,40 512,40");

    /// <summary>Casks in a heap of four rows, each with its chalk.</summary>
    public static Cut Vintages()
    {
        var heap = new Cut();
        // Each row is 130 above the last, close to 150 * .866, the height at which round casks 150
        // wide rest in the hollows of the row below.
        for (var row = 0; row < 4; row++)
        {
            // The rows hold 4, 3, 2 and 1 casks, each centred on 0: row 0 runs from -225 to 225,
            // row 1 from -150 to 150. The years do not repeat: 1861 to 1867 in row 0, 1888 on top.
            for (var i = 0; i < 4 - row; i++)
                heap.Put(ChalkedCask(1861 + row * 9 + i * 2), (i - (3 - row) / 2f) * 150, 75 + row * 130);
        }
        return heap;
    }

    /// <summary>
    /// Its radius of 75 matches the spacing of 150 in Vintages, so casks in a row just touch.
    /// </summary>
    static Cut ChalkedCask(int year) =>
        new Cut().Oval(0, 0, 75).Lift.Oval(0, 0, 62).Put(Lettering($"{year}", 32), 0, 2).Slit.Line(3, "-34,-20 ~-22,-12 ~-12,-24 ~2,-14 ~14,-24 34,-17");

    /// <summary>The apron on its nail, the boots under it and the ring before them.</summary>
    public static Cut Leavings() =>
        new Cut()
            .Line(4, "-26,380 0,440 26,380")
            .Oval(0, 440, 7)
            .Pale.Shape("-32,386 32,386 ~40,320 66,290 74,130 ~0,120 -74,130 -66,290 ~-40,320")
            .Line(4, "66,290 ~90,250 84,180")
            .Shade.Box(-34, 200, 68, 50, 6)
            .Accent.Oval(30, 166, 14, 9)
            .Body.Shape("-56,92 -16,92 -18,30 -14,0 -86,0 ~-80,20 -54,32")
            .Shape("56,92 16,92 18,30 14,0 86,0 ~80,20 54,32")
            .Flame.Ring(112, 10, 9, 4);
}
