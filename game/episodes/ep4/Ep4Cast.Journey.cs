/*
 * Adds the clockmaker to the episode's cast as one shared template, built once from a figure and a
 * voice; All leaves him out, so a room that wants him has to place him in its plan.
 */
namespace Lantern.Rooms;

public static partial class Ep4Cast
{
    /// <summary>Small, bent over his work, and forty years unpaid.</summary>
    public static readonly CharacterTemplate clockmaker = new(
        "clockmaker",
        "Clockmaker",
        new Figure
        {
            Height = 335,
            Girth = 1.15f,
            Skirt = 70,
            Flare = 10,
            Hair = Hair.Bald,
            Marks = Marks.Glasses | Marks.Moustache | Marks.Buttons,
            Nose = 1.7f,
            Features = new(Noses.Needle, Jaw.Weak, Eyes.Wide, Lips.Level, Wrinkled: true),
            Stoop = 20,
            Belly = 16,
            Neck = 10,
        }
    )
    {
        Voice = new(.92f, .8f, .5f),
    };
}
