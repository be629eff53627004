/*
 * Holds two figures as plain data; nothing is drawn until a caller gives one a pose through Draw,
 * as Ep3Parlour does with its schoolboy.
 */
namespace Lantern.Art;

// The lodgers of the house beyond the fog, and the bookseller.
public static partial class Ep3People
{
    public static readonly Figure Violinist = new()
    {
        Height = 420,
        Girth = .76f,
        Skirt = 100,
        Flare = 24,
        Hair = Hair.Long,
        Marks = Marks.Collar | Marks.Moustache,
        Nose = 1.5f,
        Brow = -1,
        Features = new(Noses.Hooked, Jaw.Weak, Eyes.Shut, Lips.Grim),
        Stoop = 4,
        Neck = 10,
    };

    /// <summary>
    /// The book belongs to the figure itself, so a scene that needs his hands empty must take a
    /// copy with Held.None.
    /// </summary>
    public static readonly Figure Bookseller = new()
    {
        Height = 345,
        Girth = 1.2f,
        Head = 1.14f,
        Skirt = 96,
        Flare = 6,
        Hair = Hair.Bald,
        Marks = Marks.Glasses | Marks.Scarf | Marks.Buttons,
        Held = Held.Book,
        Nose = .7f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Level, Wrinkled: true),
        Stoop = 16,
        Belly = 14,
        Neck = -8,
    };
}
