/*
 * Describes the people of the port and what they carry as shared static values. A Figure sets only
 * what departs from its defaults, and Marks are flags joined with a bar. Hats, jerseys and held
 * things are passed as lambdas, so the drawing is made when the lambda is called and not when the
 * field is set.
 */
namespace Lantern.Art;

/// <summary>The people of the port.</summary>
public static class Ep6Townsfolk
{
    /// <summary>
    /// The cap is pale and falls to y -62 at the back, well below the head's 0,0, so it does the
    /// work of hair on a bald figure.
    /// </summary>
    public static readonly Figure Albino = new()
    {
        Height = 410,
        Girth = .72f,
        Neck = 14,
        Stoop = 8,
        Hair = Hair.Bald,
        Hat = new(() => new Cut().Pale.Shape("24,24 ~12,42 ~-18,42 ~-35,14 ~-34,-30 -42,-62 -16,-52 ~-14,-10 ~-6,18").Shade.Line(1.4f, "2,34 ~-22,14 -27,-50")),
        Nose = .7f,
        Features = new(Noses.Straight, Jaw.Fine, Eyes.Wide, Lips.Level),
        Marks = Marks.White | Marks.Tie,
    };
    /// <summary>
    /// The jersey's five stripes lie 16 apart, from y 30 to y 94, and shorten from 40 to 32 on the
    /// way up.
    /// </summary>
    public static readonly Figure Bosun = new()
    {
        Height = 380,
        Girth = 1.4f,
        Belly = 14,
        Skirt = 40,
        Hat = new(() => new Cut().Shape("-28,22 ~-26,46 ~0,54 ~24,44 27,22").Taper(11, 5, "-26,10 ~-42,-10 -46,-46").Accent.Oval(-2, 59, 9)),
        Before = () => new Cut().Pale.Repeat(5, (jersey, i) => jersey.Line(5, $"0,{30 + i * 16} {40 - i * 2},{28 + i * 16}")),
        Nose = 1.5f,
        Features = new(Noses.Snub, Jaw.Jowls, Eyes.Hollow, Lips.Grim),
    };
    public static readonly Figure Waitress = new()
    {
        Height = 370,
        Girth = 1.1f,
        Skirt = 176,
        Flare = 44,
        Hair = Hair.Plaits,
        Features = new(Noses.Snub, Jaw.Round, Eyes.Lashes, Lips.Red, Wrinkled: true),
        Marks = Marks.Apron,
    };
    public static readonly Figure Pastor = new()
    {
        Height = 440,
        Girth = .85f,
        Skirt = 184,
        Stoop = 18,
        Hair = Hair.Wild,
        Nose = 1.7f,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Beady, Lips.Smirk),
        Held = Held.Book,
        Marks = Marks.Collar | Marks.Cross,
    };
    /// <summary>
    /// The tallest of the five, with the head reduced to .85 so that the body looks heavier still.
    /// </summary>
    public static readonly Figure Landlord = new()
    {
        Height = 450,
        Girth = 1.3f,
        Head = .85f,
        Belly = 20,
        Features = new(Noses.Hooked, Jaw.Square, Eyes.Narrow, Lips.Level),
        Skirt = 60,
        Hair = Hair.Bald,
        Marks = Marks.Apron | Marks.Moustache,
    };

    public static readonly Held Spyglass = new(() => new Cut().Put(Ep6TownItems.Telescope(), 10, -40, .8f));
    /// <summary>
    /// Telescope already turns its tube by 35, so -20 here leaves it at 15.
    /// </summary>
    public static readonly Held GlassAtEye = new(() => new Cut().Put(Ep6TownItems.Telescope(), 0, 0, .8f, turn: -20));
    public static readonly Held Bell = new(() => new Cut().Put(Ep6Quay.BareBell(), 0, -70, .72f)) { Carriage = new(84, -70) };
    /// <summary>
    /// The flame reaches down to 30 - 10 = 20 and so covers the tip of the stick at 22. The lamp
    /// shares the flame's centre; move them together.
    /// </summary>
    public static readonly Held Match = new(() => new Cut().Pale.Line(3, "0,0 2,22").Flame.Oval(2, 30, 5, 10).Lamp(2, 30, 200, .7f))
    {
        Carriage = new(84, -40),
    };

    /// <summary>Held down to what it is to light.</summary>
    public static readonly Held LowMatch = new(() => new Cut().Pale.Line(3, "0,0 18,-8").Flame.Oval(22, 4, 8, 15).Lamp(22, 4, 240, .9f));
}
