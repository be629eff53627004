namespace Lantern.Rooms;

// The people of the house beyond the fog, of the bookstore and of the stage.
public static partial class Ep3Cast
{
    public static readonly CharacterTemplate oldLady = new("oldLady", "oldLady", People.OldLady)
    {
        IsExtra = true,
        Paces = 10,
        Voice = new(.94f, .76f, .8f),
        Moves = Ep3HouseMoves.OldLady,
    };

    public static readonly CharacterTemplate violinist = new("violinist", "violinist", Ep3People.Violinist)
    {
        IsExtra = true,
        Voice = new(.96f, .8f, .52f),
        Moves = Ep3HouseMoves.Violinist,
    };

    public static readonly CharacterTemplate bookseller = new("bookseller", "bookseller", Ep3People.Bookseller)
    {
        IsExtra = true,
        Voice = new(.74f, .88f, .7f),
    };

    public static readonly CharacterTemplate rirevezer = Regulars.Rirevezer.As("rirevezer", "rirevezer") with
    {
        IsExtra = true,
        Moves = Ep3HouseMoves.Rirevezer,
    };
}
