/*
 * Draws the square's houses, church and pub sign, and the washing that blows between them, as new
 * Cuts with no state between calls. Gable computes its size and windows from its arguments, while
 * the others use mostly fixed measures. Shirts hangs copies of Shirt on a line and sways them by a
 * sine of the gust, so a caller animates them by passing a changing value.
 */
namespace Lantern.Art;

/// <summary>The houses round the square, and what the wind has of them.</summary>
public static class Ep6Square
{
    /// <summary>A fisherman's house with a stepped gable.</summary>
    public static Cut Gable(float w, float h, int lit = -1)
    {
        const int steps = 5;
        // The steps all start 1 below the wall's top, to leave no seam, and each is narrower and
        // taller than the last. For a width of 220 the first is 196 wide and 26 high, the fifth 36
        // wide and 132 high.
        var house = new Cut()
            .Box(-w / 2, 0, w, h)
            .Repeat(steps, (cut, i) => cut.Box(-w / 2 + (i + .6f) * w / 11, h - 1, w - (i + .6f) * w / 5.5f, (i + 1) * w * .12f))
            .Box(-w * .04f, h, w * .08f, w * .72f)
            .Fuse();
        // Two windows to each full 130 of height: 400 gives three rows, and below 130 there are
        // none.
        for (var i = 0; i < (int)(h / 130) * 2; i++)
        {
            // Even indexes fall left and odd ones right, counted from the top row down, and lit
            // uses the same count; -1 matches none. The lowest sill never drops under 60.
            var (x, y) = ((i % 2 - .5f) * w * .44f, h - 70 - i / 2 * 130);
            (i == lit ? house.Flame : house.Deep).Box(x - 19, y, 38, 58).Body.Box(x - 2, y, 4, 58).Box(x - 19, y + 28, 38, 4);
        }
        return house.Deep.Oval(0, h + w * .24f, 13);
    }

    /// <summary>A squat tower with a bell in it, and the nave to its left.</summary>
    public static Cut Church() =>
        new Cut()
            .Shape("-450,0 -450,250 -390,400 -150,400 -150,0")
            .Deep.Shape("-468,240 -394,410 -150,410 -150,240")
            .Body.Shape("-230,0 -176,210 -150,560 150,560 176,210 230,0")
            .Deep.Shape("-176,556 176,556 0,720")
            .Box(-168, 384, 336, 10)
            .Tone(.6f)
            .Shape("-48,410 48,410 48,490 ~32,526 0,538 ~-32,526 -48,490")
            .Deep.Shape("-36,436 36,436 ~22,460 ~16,494 0,504 ~-16,494 ~-22,460")
            .Box(-3, 500, 6, 38)
            .Oval(0, 432, 7)
            .Tone(.3f)
            .Box(-400, 100, 34, 100, 17)
            .Box(-310, 100, 34, 100, 17);

    /// <summary>
    /// The notice belongs to the closed door alone, as the whole chain after ArchDoor is part of
    /// the second branch.
    /// </summary>
    public static Cut ChurchDoor(bool open = false) =>
        open ? OpenArch(230, 470) : ArchDoor(230, 470).Pale.Box(-34, 352, 68, 48).Deep.Line(3, "-22,384 22,384").Line(3, "-22,368 12,368");

    /// <summary>Shirts that stand straight out from their line, to the right.</summary>
    public static Cut Shirts(float gust) =>
        new Cut()
            .Line(3, "-430,-30 ~-300,16 ~0,-8 ~280,26 480,20")
            .Repeat(5, (line, i) =>
                line.Put(Shirt(i == 3), i * 140 - 300, 4 * (i - 1.9f) * (i - 1.9f) * 2 - 8, .9f + i % 2 * .15f, 42 + 9 * MathF.Sin(gust + i * 1.7f))
            );

    public static Cut LilyWindow() =>
        new Cut()
            .Tone(.5f)
            .Box(-170, -10, 340, 340)
            .Tone(-.1f)
            .Box(-154, 0, 308, 314)
            .Repeat(6, (cut, i) => cut.Put(Ep6TownItems.Flowers(), i % 2 * 216 - 108, 190 - i / 2 * 92, 1.05f, i % 2 * 20 - 10));

    /// <summary>The sill, and the boards below it that hide his legs.</summary>
    public static Cut Sill() =>
        new Cut().Box(-170, 0, 340, 180).Shade.Repeat(4, (cut, i) => cut.Box(-170, 20 + i * 40, 340, 4)).Tone(.5f).Box(-190, 176, 380, 18);

    public static Cut Shutters() =>
        new Cut().Pair(
            new Cut().Tone(.3f).Box(2, 0, 154, 314).Shade.Repeat(11, (cut, i) => cut.Box(18, 24 + i * 25, 122, 9)).Deep.Box(120, 50, 44, 9).Box(120, 250, 44, 9)
        );

    /// <summary>
    /// The board is drawn about its hanging point, so the turn swings it from the bracket.
    /// </summary>
    public static Cut PubSign() =>
        new Cut()
            .Line(7, "0,0 -190,0")
            .Line(5, "0,-70 ~-20,-20 -70,0")
            .Put(
                new Cut().Line(3, "-40,0 -40,-26").Line(3, "40,0 40,-26").Accent.Box(-62, -126, 124, 102, 8).Put(Tankard(), -6, -112, 1.3f),
                -126,
                0,
                turn: 14
            );

    static Cut Shirt(bool red) =>
        (red ? new Cut().Accent : new Cut().Pale)
            .Shape("-34,0 -12,0 0,-10 12,0 34,0 ~60,-30 70,-84 54,-86 36,-36 ~36,-80 46,-124 ~10,-116 -26,-128 ~-32,-80 -32,-38 -44,-90 -60,-86 ~-54,-30")
            .Shade.Line(2, "0,-12 ~2,-60 8,-112");
}
