/*
 * Draws the two halves of a torn paper, alone, joined or burnt. Left always shows its two numbers,
 * while Right shows its own only when warmed. Whole simply lays the right half over the left at
 * the same origin, so both share one coordinate system. Burnt starts from the unwarmed sheet and
 * covers it with ever smaller and darker patches.
 */
using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>The papers with the numbers of the safe, as they fill the screen. The last two numbers are written in lemon juice.</summary>
public static class Ep5Cyphers
{
    public static Cut Left() =>
        new Cut()
            .Pale.Shape("-400,8 -200,0 10,4 -14,70 4,130 -10,190 16,260 -12,330 -8,400 -210,394 -394,402")
            .Shade.Line(2, "-200,4 -208,392")
            .Accent.Line(3, "-360,300 -30,300")
            .Line(1.5f, "-360,100 -30,100")
            .Put(Lettering("Properties, No. 40", 32, dark: true), -200, 322)
            .Put(Number("V", clockwise: false), -296)
            .Put(Number("II", clockwise: true), -106);

    public static Cut Right(bool warmed)
    {
        // The torn edge runs through the same points as in Left, from 10,4 to -8,400, in the
        // opposite order. Both lists must change together, or Whole will show a gap.
        var half = new Cut()
            .Pale.Shape("10,4 210,0 400,10 396,360 360,398 -8,400 -12,330 16,260 -10,190 4,130 -14,70")
            .Shade.Shape("396,360 360,398 356,356")
            .Ring(300, 50, 34, 2, 22)
            .Accent.Line(3, "36,300 366,300")
            .Line(1.5f, "36,100 366,100");
        // The scorch goes on first so that the numbers stay readable on top of it.
        return warmed ? half.Put(Scorch(), 206, 196).Put(Number("VII", clockwise: false), 116).Put(Number("III", clockwise: true), 300) : half;
    }

    public static Cut Whole(bool warmed) => Left().Put(Right(warmed), 0, 0);

    public static Cut Burnt() =>
        Whole(warmed: false)
            .Tone(.8f)
            .Shape(Ragged(366, 178, 3))
            .Tone(.58f)
            .Shape(Ragged(346, 162, 5))
            .Tone(.3f)
            .Shape(Ragged(332, 150, 7))
            .Deep.Shape(Ragged(318, 138, 7));

    static Cut Scorch() => new Cut().Tone(.86f).Shape(Ragged(180, 96, 2, y: 0)).Tone(.78f).Shape(Ragged(140, 68, 6, y: 0));

    /// <summary>The uneven edge that heat leaves on paper.</summary>
    static string Ragged(float wide, float high, int seed, float y = 200) =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, 72)
                .Select(i =>
                {
                    var angle = i * MathF.Tau / 72;
                    // Two waves and a fine jitter move the edge by 9 hundredths at most. The waves
                    // make 5 and 13 whole turns, so they join up where the outline closes; the
                    // seed shifts them to give another shape.
                    var reach = 1 + .045f * MathF.Sin(5 * angle + seed) + .03f * MathF.Sin(13 * angle + 2 * seed) + .015f * MathF.Sin(i * i + seed);
                    return $"{(int)(wide * reach * MathF.Cos(angle))},{(int)(y + high * reach * MathF.Sin(angle))}";
                })
        );

    /// <summary>
    /// The arrow is mirrored for a number that is dialled anticlockwise.
    /// </summary>
    static Cut Number(string numeral, bool clockwise) =>
        Lettering(numeral, 96, dark: true).Raised(132).Accent.Inlay(new Cut().Put(Carvings.BentArrow(), 0, 244, .55f, flip: !clockwise));
}
