/*
 * Defines the people of the city as static data: measures, dress and features for a Figure, with
 * delegates for hats, masks and things held. Nothing is drawn here directly. One figure is derived
 * from another by a with expression, which makes the order of those two fields matter.
 */
namespace Lantern.Art;

/// <summary>Whom the doctor meets in the city, and in its smoke.</summary>
public static class Ep5CityPeople
{
    public static readonly Figure PrayingWoman = new()
    {
        Height = 370,
        Girth = .8f,
        Skirt = 180,
        Flare = 34,
        Hat = new(() =>
            new Cut()
                .Lift.Shape("32,14 ~16,46 ~-20,48 ~-40,10 ~-46,-50 -66,-128 ~-20,-104 30,-70 ~8,-42 ~-4,-4 ~8,18")
                .Accent.Line(7, "-64,-124 ~-20,-100 28,-68")
                .Pale.Line(2, "30,14 ~8,18 ~-4,-4 8,-42")
        ),
        Features = new(Noses.Needle, Jaw.Gaunt, Eyes.Shut, Lips.Level),
        Stoop = 14,
    };
    public static readonly Figure Wife = new()
    {
        Height = 365,
        Girth = 1.2f,
        Skirt = 170,
        Flare = 44,
        Hat = new(() => new Cut().Oval(0, 32, 52, 8).Box(-24, 32, 46, 22, 8).Taper(4, 14, "-10,48 ~-36,84 -66,64").Pale.Oval(12, 50, 9).Oval(-2, 54, 7)),
        Hair = Hair.Bun,
        Marks = Marks.Collar | Marks.Buttons,
        Features = new(Noses.Snub, Jaw.Round, Eyes.Wide, Lips.Red),
        Brow = -1,
    };
    /// <summary>
    /// The pipe is the drawing method from the den, so a change to Ep5Den.Pipe also changes what
    /// this man holds.
    /// </summary>
    public static readonly Figure DeadMan = new()
    {
        Height = 420,
        Girth = .8f,
        Hair = Hair.Bald,
        Marks = Marks.Collar | Marks.Moustache,
        Features = new(Noses.Hooked, Jaw.Gaunt, Eyes.Shut, Lips.Level),
        Held = new(Ep5Den.Pipe),
    };

    public static readonly Figure SinisterMan = new()
    {
        Height = 460,
        Girth = .8f,
        Skirt = 150,
        Hat = Hat.Top,
        Stoop = 18,
        Mask = new(() => new Cut().Deep.Oval(18, 6, 12)),
    };
    /// <summary>
    /// Must stay below SinisterMan: static fields are set in the order they are written, and the
    /// with expression would otherwise copy a value that isn't there yet. Only the mask differs,
    /// and it puts an eye at 18,6, the same place as the dark hollow it replaces.
    /// </summary>
    public static readonly Figure SinisterManWithBothEyes = SinisterMan with
    {
        Mask = new(() => new Cut().Pale.Oval(18, 6, 15).Flame.Oval(21, 6, 9).Deep.Oval(22, 6, 4)),
    };
    public static readonly Figure DeafMute = new()
    {
        Height = 430,
        Girth = 1.45f,
        Head = .9f,
        Skirt = 36,
        Hat = Hat.Cap,
        Marks = Marks.Buttons,
        Features = new(Noses.Snub, Jaw.Square, Eyes.Beady, Lips.Level),
        Stoop = 8,
    };
    /// <summary>
    /// The dark surface lies 5 inside the frame on each side. The two pale lines stand for writing.
    /// </summary>
    public static readonly Held Slate = new(() =>
        new Cut().Flame.Box(-10, -10, 90, 66).Deep.Box(-5, -5, 80, 56).Pale.Line(2, "6,36 ~18,40 ~30,33 62,37").Line(2, "6,18 ~20,14 46,19")
    );
}
