/*
 * Describes figures as shared, read-only data, to be drawn later in a pose. Some are copies of
 * figures in People with a few traits replaced, so a change there reaches them too; the rest are
 * set out in full. None is built from another in this class, so the order of the fields does not
 * matter.
 */
namespace Lantern.Art;

/// <summary>The figures that only episode 3 has. Here: those of its streets and memories.</summary>
public static partial class Ep3People
{
    public static readonly Figure VarazaDugUp = People.VarazaAtHome with { Hair = Hair.Wild, Stoop = 10, Brow = -1 };

    /// <summary>
    /// Marks is replaced as a whole, not added to, so whatever marks People.Boy has are gone.
    /// </summary>
    public static readonly Figure VarazaInNightshirt = People.Boy with { Hat = Hat.None, Skirt = 150, Flare = 12, Marks = Marks.White };

    /// <summary>
    /// Held is not set, so he keeps whatever People.Boy holds.
    /// </summary>
    public static readonly Figure Pupil = People.Boy with { Hat = Hat.None, Girth = 1.3f, Belly = 10, Brow = .6f, Marks = Marks.Glasses | Marks.Collar };

    public static readonly Figure FruitSeller = new()
    {
        Height = 365,
        Girth = 1.3f,
        Skirt = 80,
        Flare = 20,
        Hat = Hat.Bowler,
        Marks = Marks.Apron | Marks.Scarf,
        Nose = 1.4f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Shut, Lips.Level),
        Belly = 30,
        Neck = -6,
    };

    /// <summary>
    /// Taller and much narrower than FruitSeller, 410 by .8 against 365 by 1.3, which keeps the two
    /// sellers apart even in outline.
    /// </summary>
    public static readonly Figure EelSeller = new()
    {
        Height = 410,
        Girth = .8f,
        Skirt = 170,
        Flare = 14,
        Hair = Hair.Plaits,
        Marks = Marks.Apron,
        Nose = .5f,
        Features = new(Noses.Snub, Jaw.Weak, Eyes.Wide, Lips.Grin),
        Stoop = 14,
        Neck = 18,
    };

    /// <summary>
    /// Stoop is below zero, the opposite of EelSeller and Mother, so he bends the other way.
    /// </summary>
    public static readonly Figure Butler = new()
    {
        Height = 385,
        Girth = .9f,
        Skirt = 104,
        Flare = 2,
        Hair = Hair.Bald,
        Marks = Marks.Collar | Marks.Buttons,
        Nose = 1.8f,
        Brow = -.6f,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Shut, Lips.Grim, Wrinkled: true),
        Stoop = -10,
        Belly = 10,
        Neck = 8,
    };

    /// <summary>Only ever seen as a shape at the top of the stairs.</summary>
    public static readonly Figure Mother = new()
    {
        Height = 380,
        Girth = .8f,
        Skirt = 196,
        Flare = 36,
        Hair = Hair.Plaits,
        Stoop = 8,
        Neck = 8,
    };

    /// <summary>The inspector's father, as large as a child remembers him.</summary>
    public static readonly Figure Father = new()
    {
        Height = 480,
        Girth = 1.3f,
        Head = .9f,
        Skirt = 60,
        Flare = 4,
        Marks = Marks.Moustache | Marks.Collar | Marks.Buttons,
        Held = Held.Book,
        Nose = 1.2f,
        Brow = .7f,
        Features = new(Noses.Straight, Jaw.Square, Eyes.Narrow, Lips.Grim),
    };
}
