/*
 * Defines people of the hospice as fixed Figure values, made by copying People.Sister or
 * People.Patient and replacing some properties. Whatever an entry leaves out comes from that base,
 * so a change there shows here too. Marks and Features are replaced whole, not added to.
 */
namespace Lantern.Art;

/// <summary>Who lives in the hospice, or has not managed to stop.</summary>
public static partial class Ep2People
{
    /// <summary>
    /// Must stay above MotherElizabeth: static fields are set in the order of the text, and she
    /// would otherwise copy it before it is set. Both views add the same Wings to the plain veil.
    /// The second needs Hat.Veil.Away to be there, since the ! checks nothing at run time.
    /// </summary>
    static readonly Hat cornette = new(() => Hat.Veil.Front().Put(Wings()), () => Hat.Veil.Away!().Put(Wings()));

    public static readonly Figure MotherElizabeth = People.Sister with
    {
        Height = 400,
        Girth = 1.3f,
        Belly = 12,
        Hat = cornette,
        Stoop = -4,
        Held = Held.None,
        Marks = Marks.Cross | Marks.Glasses,
        Brow = .6f,
        Nose = 1.2f,
        Features = new(Noses.Hooked, Jaw.Square, Eyes.Beady, Lips.Grim, Wrinkled: true),
    };

    public static readonly Figure SisterAgnes = People.Sister with
    {
        Height = 350,
        Girth = 1.12f,
        Stoop = 9,
        Held = Held.None,
        Marks = Marks.Cross | Marks.Apron,
        Brow = .2f,
        Features = new(Noses.Snub, Jaw.Round, Eyes.Wide, Lips.Level),
    };

    /// <summary>
    /// Marks, Hat and Features are not set, so they are those of People.Sister.
    /// </summary>
    public static readonly Figure SisterJudith = People.Sister with { Height = 395, Girth = .84f, Neck = 8, Held = Held.None, Brow = -1 };

    public static readonly Figure Matthew = People.Patient with
    {
        Height = 360,
        Girth = 1.25f,
        Belly = 14,
        Stoop = 6,
        Hair = Hair.Bald,
        Marks = Marks.White | Marks.Scarf,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Wide, Lips.Level, Wrinkled: true),
    };

    /// <summary>He has his brother's nose, and nothing else of his.</summary>
    public static readonly Figure Mery = People.Patient with
    {
        Height = 400,
        Girth = .82f,
        Hair = Hair.Short,
        Marks = Marks.White | Marks.Moustache,
        Brow = .7f,
        Features = new(Noses.Bulb, Jaw.Jutting, Eyes.Narrow, Lips.Grim, Wrinkled: true),
    };

    /// <summary>
    /// Stoop is set to 0 outright, so his back stays straight whatever People.Patient has.
    /// </summary>
    public static readonly Figure Sleeper = People.Patient with
    {
        Stoop = 0,
        Hair = Hair.Bald,
        Marks = Marks.White | Marks.Beard,
        Features = new(Noses.Hooked, Jaw.Jowls, Eyes.Shut, Lips.Level, Wrinkled: true),
    };

    /// <summary>The man in the coffin.</summary>
    public static readonly Figure Knocker = People.Patient with
    {
        Height = 370,
        Hair = Hair.Bald,
        Stoop = 0,
        Features = new(Noses.Snub, Jaw.Weak, Eyes.Shut, Lips.Smirk, Wrinkled: true),
    };

    static Cut Wings() =>
        new Cut()
            .Shape("-96,-22 ~-84,40 -46,84 -4,56 34,80 ~66,44 76,0 ~46,30 ~10,30 ~-50,20")
            .Pale.Shape("-90,-8 ~-79,39 -45,77 -4,50 33,73 ~61,43 70,13 ~46,35 ~10,35 ~-52,25")
            .Shade.Line(2, "-4,50 0,36");
}
