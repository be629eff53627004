/*
 * Describes the surgeon's body as a Figure and makes from it the single character of this cast,
 * with one move for the hand.
 */
namespace Lantern.Rooms;

/// <summary>The police surgeon.</summary>
public static class Ms1Cast
{
    static readonly Figure surgeon = new()
    {
        Height = 385,
        Girth = 1.3f,
        Skirt = 44,
        Flare = 6,
        Hair = Hair.Bald,
        Marks = Marks.Apron | Marks.Moustache | Marks.Glasses,
        Brow = -.2f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Smirk),
        Belly = 18,
        Stoop = -3,
    };

    /// <summary>
    /// Static fields are set in the order of the text: surgeon must stand above this one and All
    /// below it, or a null would be read.
    /// </summary>
    public static readonly CharacterTemplate cooper = new("Cooper", "cooper", surgeon)
    {
        Moves = [new("Hand", .6f, Pose.Idle, Pose.Reach with { Lean = 12, Nod = 12 })],
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [cooper];
}
