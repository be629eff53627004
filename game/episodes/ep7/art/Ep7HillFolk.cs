/*
 * Defines the figures of two children and the wardrobe mistress, with the staff and the pose that
 * go with them. Wren and Tam are copies of stock figures with some traits replaced, while
 * Decorator is put together from nothing. Hats and other extras are given as functions that build
 * a Cut.
 */
namespace Lantern.Art;

/// <summary>The two children who play at stagehands, and the old wardrobe mistress.</summary>
public static class Ep7HillFolk
{
    /// <summary>
    /// Must stay above HoldingStick: static fields are set in the order they are written, and the
    /// pose would otherwise take a null staff.
    /// </summary>
    static readonly Held Staff = new(() => new Cut().Taper(11, 7, "0,-250 ~4,0 0,230").Taper(7, 4, "1,180 30,236"));

    public static readonly Pose HoldingStick = Pose.Reach with { NearHand = new(90, -40), Holds = Staff };

    public static readonly Figure Wren = People.Girl with
    {
        Hair = Hair.Wild,
        Marks = Marks.Apron,
        Brow = .5f,
        Features = new(Noses.Snub, Jaw.Fine, Eyes.Wide, Lips.Level),
        Hat = new(() => new Cut().Accent.Shape("-38,20 ~-34,48 ~4,58 ~40,40 26,24 ~0,28").Line(4, "0,56 4,68")),
        Behind = () => new Cut().Pale.Line(24, "-56,30 -26,150").Accent.Line(6, "-54,92 -30,86"),
    };

    /// <summary>Dressed as Second Tree.</summary>
    public static readonly Figure Tam = People.Boy with
    {
        Height = 230,
        Girth = 1.25f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Grim),
        Hat = new(() => new Cut().Shape("-30,18 -26,52 24,52 28,20").Repeat(3, (cut, i) => cut.Put(Twig(), i * 18 - 18, 46, turn: 30 - i * 30))),
    };

    /// <summary>
    /// What is not set here has the default of Figure, not a trait of another person. In the hat,
    /// the cushion comes after the pins and covers their lower ends.
    /// </summary>
    public static readonly Figure Decorator = new()
    {
        Height = 350,
        Girth = 1.25f,
        Skirt = 176,
        Flare = 48,
        Stoop = 16,
        Hair = Hair.Bun,
        Marks = Marks.Glasses,
        Features = new(Noses.Needle, Jaw.Jutting, Eyes.Narrow, Lips.Smirk, Wrinkled: true),
        Hat = new(() =>
            new Cut()
                .Repeat(5, (cut, i) => cut.Put(new Cut().Line(2.5f, "0,0 0,46").Flame.Oval(0, 48, 4), -8, 44, turn: 56 - i * 24))
                .Accent.Oval(-8, 46, 26, 18)
        ),
        Held = new(() => new Cut().Put(Items.Scissors(), 18, 10, .7f)) { Carriage = new(84, -30) },
        Before = () => new Cut().Flame.Line(5, "-2,126 ~6,80 4,10").Line(5, "22,124 ~40,80 44,40"),
    };

    /// <summary>
    /// The leaves lean by -50 and 50 degrees in turn, from 28 up to 67 on a stem of 70.
    /// </summary>
    static Cut Twig() =>
        new Cut().Taper(8, 3, "0,0 0,70").Repeat(4, (cut, i) => cut.Put(new Cut().Shape("0,0 ~9,14 0,32 ~-9,14"), 0, 28 + i * 13, turn: i % 2 * 100 - 50));
}
