/*
 * Describes the three guests as static Figure values: numbers for the build, flags for the dress,
 * and delegates that draw what lies before and behind the body. The heads come from private
 * methods that WholeHead wraps in a Hat. In the drawing chains a colour such as Pale or Deep holds
 * for the cuts after it until another is named, and later cuts lie over earlier ones, so moving a
 * call can recolour or hide part of a face.
 */
namespace Lantern.Art;

/// <summary>The company of the dream: three beasts in evening dress.</summary>
public static class Ep5Beasts
{
    /// <summary>The lady of the house.</summary>
    public static readonly Figure Vulture = new()
    {
        Height = 410,
        Girth = .85f,
        Skirt = 178,
        Flare = 62,
        Stoop = 9,
        Marks = Marks.Sash,
        Hat = WholeHead(VultureHead),
        Behind = () => new Cut().Repeat(6, (wing, i) => wing.Taper(30, 3, $"-10,104 ~{-46 - i * 7},{110 - i * 6} {-52 - i * 13},{-50 + i * 20}")),
    };

    /// <summary>Her husband.</summary>
    public static readonly Figure Snake = new()
    {
        Height = 385,
        Girth = .62f,
        Skirt = 40,
        Flare = 4,
        Stoop = -5,
        Marks = Marks.Collar | Marks.Buttons,
        Hat = WholeHead(SnakeHead),
        Before = ShirtFront,
        Behind = () => new Cut().Taper(26, 3, "-6,10 ~-44,-40 ~-60,-100 ~-104,-108 ~-126,-66 ~-102,-44 -92,-66"),
    };

    /// <summary>The doctor. He has borrowed a bowler, a scarf and a pair of spectacles.</summary>
    public static readonly Figure Wolf = new()
    {
        Height = 430,
        Girth = 1.4f,
        Skirt = 100,
        Stoop = 7,
        Marks = Marks.Scarf | Marks.Buttons,
        Hat = WholeHead(WolfHead),
        Behind = () => new Cut().Shape("-20,6 ~-70,-4 ~-112,-46 -128,-118 -108,-100 -104,-116 -86,-88 -78,-98 ~-56,-52 -20,-26"),
    };

    /// <summary>
    /// Hands the drawing method itself to Hat, without calling it here, and sets the IsWholeHead
    /// flag that the three figures share.
    /// </summary>
    static Hat WholeHead(Func<Cut> head) => new(head) { IsWholeHead = true };

    /// <summary>
    /// The last four corners are given crosswise on purpose: the edges from 2,112 to 26,96 and from
    /// 26,112 to 2,96 cross at 14,104, which pinches the box into a bow tie.
    /// </summary>
    static Cut ShirtFront() => new Cut().Pale.Shape("2,110 20,106 ~22,70 14,36").Accent.Shape("2,112 26,96 26,112 2,96");

    /// <summary>
    /// The pupil of radius 3.4 comes last because the pale eye of radius 7 would cover it. The ruff
    /// sinks with the square of i, from y -36 at the first oval to -48.6 at the seventh.
    /// </summary>
    static Cut VultureHead() =>
        new Cut()
            .Accent.Taper(4, 16, "24,44 ~10,84 ~-20,100 -44,82")
            .Taper(3, 12, "24,44 ~24,90 0,118")
            .Body.Taper(26, 18, "0,-46 ~-16,-8 ~-4,24 22,30")
            .Oval(32, 28, 29, 21)
            .Flame.Shape("50,42 ~78,38 ~94,16 84,-12 ~78,10 50,12")
            .Body.Line(2.4f, "46,18 80,17")
            .Pale.Oval(38, 33, 7)
            .Repeat(7, (ruff, i) => ruff.Oval(i * 11 - 36, -36 - i * i * .35f, 13))
            .Deep.Oval(40, 33, 3.4f);

    static Cut SnakeHead() =>
        new Cut()
            .Shape("-8,-40 ~-38,0 ~-36,52 ~-4,76 ~18,40 ~14,0 10,-40")
            .Shape("-8,72 ~28,78 ~66,62 72,50 ~40,40 4,40")
            .Accent.Line(3, "70,50 ~84,44 98,48 108,56")
            .Line(3, "98,48 108,40")
            .Pale.Repeat(5, (scales, i) => scales.Line(5, $"2,{i * 12 - 26} 12,{i * 12 - 27}"))
            .Shape("50,46 57,47 52,30")
            .Flame.Oval(34, 63, 8, 7)
            .Line(1.6f, "30,56 ~28,10 14,-40")
            .Deep.Oval(35, 63, 2, 6)
            .Put(Hat.Top.Front(), 4, 58, .7f, 10);

    /// <summary>
    /// A tooth is 9 wide in a step of 10, so the five run from x 44 to 93 with a gap of 1 between
    /// them, in the notch that the outline leaves for the open mouth.
    /// </summary>
    static Cut WolfHead() =>
        new Cut()
            .Shape("-30,-42 -52,-30 -42,-18 -56,-4 -42,6 -44,30 -50,84 -16,44 14,44 34,90 38,32 ~60,18 104,12 108,-2 96,-12 34,-16 88,-30 80,-40 ~30,-44")
            .Pale.Repeat(5, (teeth, i) => teeth.Shape($"{44 + i * 10},-12 {53 + i * 10},-11 {49 + i * 10},-25"))
            .Ring(30, 16, 12, 3)
            .Line(2.4f, "18,18 -14,22")
            .Flame.Oval(31, 16, 6, 4)
            .Put(Hat.Bowler.Front(), -4, 28, .8f, 4);
}
