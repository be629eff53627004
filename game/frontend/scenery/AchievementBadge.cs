/*
 * Draws an achievement's emblem on a tag, either in full light or darkened. Each badge makes two
 * sprites from the same emblem, and whichever is set as its Sprite decides the look when
 * PaintingOf is called. The emblems are found by number, so their order in the table must stay
 * that of the achievements, and a number beyond the table fails in the constructor.
 */
namespace Lantern;

/// <summary>An achievement's emblem on a paper tag. It hangs in the dark until it has been earned.</summary>
sealed class AchievementBadge : Image
{
    /// <summary>In the order of the achievements.</summary>
    static readonly Func<Cut>[] emblems =
    [
        () => Mirror(),
        () => Padlock(),
        () => Wheelchair(),
        () => Bones(),
        () => Items.Coin(),
        () => Boat(),
        () => Armchair(),
        () => Items.Doll(),
        () => Lighthouse(),
        () => ArchDoor(),
        () => Items.Mask(),
        () => Piano(),
        () => Items.Letter(),
        () => Items.Ribbon(),
        () => Items.Glove(),
        () => Candelabra(),
        () => Items.Book(),
        () => Items.Scissors(),
        () => Items.Crowbar(),
        () => Items.Key(gold: true),
        () => Items.Hammer(),
        () => Cat(),
        () => Items.Rosary(),
        () => Items.Bottle(),
        () => Items.Bell(),
        () => Items.LampOil(),
        () => StarMap(),
        () => Items.Compass(),
        () => Clock(),
        () => Items.Photograph(),
        () => Items.Rag(),
        () => Tomb(Grave.Angel),
        () => Chair(),
        () => Sofa(),
        () => Items.Lantern(),
        () => Items.Lens(),
        () => Bookcase(),
    ];

    /// <param name="number">Of the achievement, from 1.</param>
    public AchievementBadge(int number)
    {
        (Unearned, Earned) = (new(emblems[number - 1]), new(emblems[number - 1]));
        TakesPointer = false;
    }

    /// <summary>
    /// AchievementsRoom hands both to the AchievementLine as its locked and unlocked sprites.
    /// </summary>
    public Sprite Unearned { get; }
    public Sprite Earned { get; }

    protected override Painting PaintingOf(Cut cut)
    {
        // Any sprite but Earned, none at all included, counts as not earned.
        var isEarned = Sprite == Earned;
        // The tint is set anew with each painting, so a Color given from outside does not outlast
        // it.
        Color = isEarned ? Color.White : new(.33f, .27f, .3f);
        return new((canvas, size) => Tag.Draw(canvas, cut, 0, 0, size.Width, held: isEarned), Margin: 10);
    }
}
