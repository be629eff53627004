/*
 * Builds the maze's scenery and figures as vector drawings, one public method to a picture, each
 * of which chains shapes onto a fresh Cut and returns it. The methods share no state, so a picture
 * can be asked for at any time and in any order. Height grows upward, and what hangs from the roof
 * has its wires run up to 700. Later shapes lie over earlier ones, so the order of a chain decides
 * what hides what. Scattered positions come from remainders of the index, not from a random
 * source, so a picture is the same on each call.
 */
namespace Lantern.Art;

/// <summary>What one steers by in the maze: wreckage in the rock and the water, stage machinery in the brick. Measures are pixels.</summary>
public static class Ep6MazeMarks
{
    /// <summary>
    /// The two bulbs stop short of each other, the lower at 290 and the upper at 322. The last
    /// oval, centred on 306 and 7 high either way, sits in that gap as the falling grain, so moving
    /// either tip means moving it too.
    /// </summary>
    public static Cut Hourglass() =>
        new Cut()
            .Shape("-190,0 ~-110,50 ~-56,150 ~-20,240 0,290 ~22,236 ~50,160 ~120,44 200,0")
            .Shape("-240,680 ~-130,570 ~-60,460 ~-18,370 0,322 ~20,380 ~70,480 ~120,560 250,680")
            .Lift.Taper(14, 2, "-80,20 ~-36,120 -6,250")
            .Taper(16, 2, "-110,640 ~-40,480 -6,360")
            .Oval(0, 306, 4, 7);

    /// <summary>
    /// The inner Cut is drawn upright and the outer Put tilts it by -9, chain and all. The chain's
    /// seven links climb from 474 to 738 in steps of 44, with widths that alternate between 6 and
    /// 17 so that they look edge-on and face-on by turns.
    /// </summary>
    public static Cut Anchor() =>
        new Cut().Put(
            new Cut()
                .Taper(40, 26, "0,20 0,400")
                .Box(-120, 340, 240, 26, 10)
                .Ring(0, 426, 30, 12)
                .Pair(new Cut().Taper(44, 20, "0,24 ~100,52 160,150").Shape("116,128 184,206 186,100"))
                .Shape("-30,14 0,-20 30,14")
                .Repeat(7, (cut, i) => cut.Ring(0, 474 + i * 44, i % 2 == 0 ? 6 : 17, 9, 28)),
            y: 14,
            turn: -9
        );

    /// <summary>
    /// Ribs stand 82 apart, from -270 to 304. Their size peaks at 1.06 for index 2 and falls by .1
    /// for each step away, to .86 at the near end and .56 at the far one. The spine goes on last,
    /// over the ribs' feet.
    /// </summary>
    public static Cut Ribs() =>
        new Cut()
            .Repeat(8, (cut, i) => cut.Put(new Cut().Taper(30, 5, "0,0 ~-84,150 ~-70,340 50,470"), -270 + i * 82, 0, 1.06f - MathF.Abs(i - 2) * .1f))
            .Taper(40, 16, "-340,10 ~0,18 380,8");

    /// <summary>
    /// The clapper's stem is added before the bell, so the bell covers its upper part. The Accent
    /// wrapping must come after both to lie over the clapper's end.
    /// </summary>
    public static Cut Bell() =>
        new Cut()
            .Line(12, "0,420 0,700")
            .Ring(0, 420, 22, 10)
            .Line(9, "0,200 4,136")
            .Oval(4, 140, 22)
            .Shape("-150,160 ~-108,214 ~-88,330 ~-50,392 ~0,402 ~50,392 ~88,330 ~108,214 150,160")
            .Flame.Line(5, "-124,190 124,190")
            .Line(3, "-90,318 90,318")
            .Accent.Oval(4, 132, 28, 22)
            .Taper(12, 4, "10,124 ~30,70 16,0");

    /// <summary>A woman from a ship's bow, who leans out to the right with a hand over her eyes.</summary>
    public static Cut Figurehead() =>
        new Cut()
            .Shape("-150,0 ~-130,110 ~-50,230 ~-10,330 ~20,384 50,400 ~96,380 ~116,330 ~76,270 ~50,170 ~-10,70 0,0")
            .Shape("60,476 ~10,470 ~-50,420 -130,400 -70,384 -110,340 ~-20,370 50,410")
            .Pale.Line(20, "56,392 66,420")
            .Shape("50,420 ~46,454 ~74,474 98,456 100,444 112,430 100,426 ~94,408 ~70,406")
            .Taper(20, 11, "70,366 ~140,392 150,420 120,466")
            .Line(9, "96,466 138,470")
            .Deep.Oval(88, 444, 4, 3)
            .Body.Shape("40,420 ~34,462 ~70,484 96,468 ~66,456")
            .Slit.Line(2, "-100,30 ~-60,150 20,270")
            .Line(2, "-50,20 ~-20,130 44,250")
            .Accent.Line(14, "-14,290 70,256");

    public static Cut ThunderSheet() =>
        new Cut()
            .Pair(new Cut().Line(5, "110,480 150,700"))
            .Box(-150, 470, 300, 18, 4)
            .Shape("-130,470 ~-144,350 ~-120,220 -140,90 140,70 ~122,210 ~146,340 130,470")
            .Ring(0, 64, 22, 7)
            .Flame.Shape("30,440 -56,290 -6,296 -40,130 66,330 12,322 70,440");

    /// <summary>
    /// All coordinates are those of an upright ship; the outer Put then heels hull, mast, rigging
    /// and sail over together by 12. Turning one part alone would tear the sail from its yard.
    /// </summary>
    public static Cut Wreck() =>
        new Cut().Put(
            new Cut()
                .Shape("-260,110 ~-200,10 ~0,-20 ~190,10 280,140 ~160,96 ~0,80 ~-150,88")
                .Taper(16, 8, "0,60 0,540")
                .Line(9, "-170,470 170,450")
                .Line(2, "-250,110 0,530 270,136")
                .Tone(.24f)
                .Shape("-160,464 160,446 ~176,330 140,200 110,290 70,230 30,340 -20,250 -70,360 -120,290 ~-140,380")
                .Slit.Line(2, "-210,62 ~0,40 220,74"),
            y: 10,
            turn: 12
        );

    public static Cut Buoy() =>
        new Cut().Put(
            new Cut()
                .Pair(new Cut().Line(10, "90,70 26,360"))
                .Line(6, "-74,150 56,230 -42,290 42,290")
                .Ring(0, 396, 40, 8)
                .Line(5, "0,356 0,436")
                .Accent.Shape("-120,0 -110,84 110,84 120,0")
                .Pale.Box(-114, 34, 228, 18),
            turn: -11
        );

    /// <summary>
    /// Each height is 340 plus a remainder below 170, which gives 340, 423, 506, 419 and 502. The
    /// expression is written once for the wire's lower end and once for the fork, and the two must
    /// stay equal or the fork floats free. Size drops from 1.4 to .92 along the row.
    /// </summary>
    public static Cut Tuning() =>
        new Cut().Repeat(5, (cut, i) =>
            cut.Line(2.5f, $"{i * 130 - 260},700 {i * 130 - 260},{340 + i * 83 % 170}")
                .Put(new Cut().Line(9, "0,0 0,-60").Line(10, "-20,-200 -20,-90 ~0,-62 20,-90 20,-200"), i * 130 - 260, 340 + i * 83 % 170, 1.4f - i * .12f)
        );

    /// <summary>
    /// Each of the six bars crosses the whole drum, so together they give twelve ends, 30 degrees
    /// apart. They reach 206 from the hub and so stand out past the rim at 184. The extra 8 degrees
    /// keeps them all off the upright and the level.
    /// </summary>
    public static Cut Drum() =>
        new Cut()
            .Line(14, "-130,0 0,240 130,0")
            .Line(4, "-186,260 -186,700")
            .Line(4, "186,260 186,700")
            .Put(
                new Cut()
                    .Ring(0, 0, 184, 22)
                    .Ring(0, 0, 120, 8)
                    .Oval(0, 0, 28)
                    .Repeat(6, (cut, i) => cut.Put(new Cut().Line(10, "-206,0 206,0"), turn: i * 30 + 8)),
                0,
                250
            );

    public static Cut PaperMoon()
    {
        // The outline is used twice, first in the plain tone and then in Flame on top. One
        // constant keeps the two in register.
        const string moon = "60,500 ~-90,470 ~-190,320 ~-130,140 ~20,90 160,150 ~40,160 -30,216 -62,236 -34,250 -44,276 10,290 -50,346 ~-30,430";
        return new Cut().Line(3, "10,480 10,700").Shape(moon).Flame.Shape(moon).Deep.Line(5, "-110,350 ~-90,336 -68,346").Lamp(-60, 300, 420, .5f);
    }

    /// <summary>
    /// Bags hang 90 apart, at 150 plus a remainder below 290: 150, 281, 412, 253, 384, 225 and 356.
    /// A bag reaches 116 below its knot, so the lowest still clears the floor by 34. The wire and
    /// the bag repeat the same sum and must change together.
    /// </summary>
    public static Cut Sandbags() =>
        new Cut().Repeat(7, (cut, i) =>
            cut.Line(4, $"{i * 90 - 270},700 {i * 90 - 270},{150 + i * 131 % 290}")
                .Put(
                    new Cut().Shape("-16,14 -8,0 ~-38,-40 ~-42,-100 ~0,-116 ~42,-100 ~38,-40 8,0 16,14").Accent.Box(-11, -6, 22, 7),
                    i * 90 - 270,
                    150 + i * 131 % 290
                )
        );

    /// <summary>
    /// The wires for the rain end between 40 and 205, and each drop is centred 6 below its wire's
    /// end so that the two overlap. The cloud comes last, to cover the place where the wires start.
    /// </summary>
    public static Cut Cloud() =>
        new Cut()
            .Pair(new Cut().Line(3, "130,330 130,700"))
            .Repeat(9, (cut, i) => cut.Line(2, $"{i * 40 - 160},300 {i * 40 - 160},{40 + i * 67 % 170}").Oval(i * 40 - 160, 34 + i * 67 % 170, 7, 13))
            .Shape("-130,280 ~-190,300 ~-186,356 -128,380 ~-116,430 ~-50,456 ~0,436 22,400 ~70,436 ~122,410 130,372 ~186,360 ~194,304 136,280");

    public static Cut FlownHorse() => new Cut().Line(3, "-130,300 -130,700").Line(3, "-20,320 -20,700").Put(RockingHorse().Muted(), 0, 90, 1.7f, 10);

    public static Cut Mask() =>
        new Cut()
            .Pair(new Cut().Line(3, "110,470 150,700").Accent.Taper(14, 4, "130,400 ~180,300 ~156,200 186,110"))
            .Body.Shape("-136,480 ~0,510 136,480 ~144,320 ~90,170 ~0,116 ~-90,170 ~-144,320")
            .Pair(new Cut().Pale.Shape("24,390 ~66,386 104,344 ~56,350").Line(6, "22,436 ~60,416 110,396"))
            .Pale.Line(4, "0,370 -14,290 12,286")
            .Shape("-56,196 ~0,246 56,196 ~0,212");

    /// <summary>A young woman who sat down against a stone. A silver hand is pinned to her collar.</summary>
    public static Cut Edda() =>
        new Cut()
            .Put(Rock(150, 170, 4), -70)
            .Tone(.16f)
            .Shape("-40,0 ~-44,80 -26,136 12,134 ~26,90 30,62 ~76,96 ~120,50 168,0")
            .Deep.Shape("-14,196 ~-42,170 -50,96 -24,130")
            .Pale.Shape("-20,160 ~-18,188 ~8,194 ~24,174 20,146 4,142")
            .Line(5, "-6,122 16,78 62,92")
            .Line(5, "150,8 186,6 192,24")
            .Deep.Oval(12, 168, 6, 7)
            .Shape("-24,160 ~-20,194 ~10,200 24,184 ~-4,182")
            .Accent.Line(8, "-26,136 14,134")
            .Pale.Oval(10, 122, 6)
            .Repeat(4, (cut, i) => cut.Line(2, $"{6 + i * 3},124 {4 + i * 4},137"));

    /// <summary>A chink with lamplight behind it.</summary>
    public static Cut Peephole() =>
        new Cut().Shape("-60,20 -40,-16 20,-22 62,14 44,70 -24,76").Flame.Shape("-32,24 -16,2 18,4 34,28 16,52 -14,48").Lamp(0, 28, 200, .8f);

    /// <summary>Seen through the chink: row upon row of heads, and one face.</summary>
    public static Cut Audience() =>
        new Cut()
            .Tone(.8f)
            .Oval(0, 60, 560, 380)
            .Repeat(4, (cut, row) => cut.Put(Row(.5f - row * .16f), row % 2 * 50 - 20, 170 - row * row * 20 - row * 80, .6f + row * .32f))
            .Pale.Oval(129, 7, 32, 40)
            .Tone(-1)
            .Oval(115, 11, 6, 9)
            .Oval(139, 11, 6, 9)
            .Flame.Shape("121,1 133,1 121,-45")
            .Tone(-1)
            .Shape(
                "-1400,-700 -1400,700 1400,700 1400,-700 0,-700 0,-290 260,-270 430,-150 520,30 470,210 300,360 60,420 -190,390 -400,290 -530,90 -460,-120 -270,-260 0,-290 0,-700"
            );

    /// <summary>
    /// Audience lays down four of these, with sizes from .6 to 1.56 and tones from .5 to .02, each
    /// lower and in front of the one before. At .6 the box spans only 1080, barely more than the
    /// hole it is seen through, so there is little room to narrow it.
    /// </summary>
    static Cut Row(float tone) =>
        new Cut()
            .Tone(tone)
            .Box(-900, -260, 1800, 260)
            .Repeat(15, (cut, i) =>
            {
                var x = (i - 7) * 120;
                cut.Oval(x, 0, 52, 40).Oval(x, 62, 26, 32);
                // Order matters here: index 9 passes both tests and gets the hat. Hats go to 0, 3,
                // 6, 9 and 12, the knot of hair to 1, 5 and 13, and the other seven heads stay
                // bare.
                if (i % 3 == 0)
                    cut.Box(x - 22, 80, 44, 50).Box(x - 38, 78, 76, 7);
                else if (i % 4 == 1)
                    cut.Oval(x, 100, 15);
            });
}
