namespace Lantern.Rooms;

/// <summary>The maze: wings of hedge, and its one turning wound round the piano. Behind the glass the turning is a web.</summary>
public abstract class Ep8MazeSet : Ep8SeaSet
{
    protected const int Length = 2400;
    protected const float PianoPlace = 1850;

    /// <summary>The one way out is on the left, where he turns when he hears the waltz. Its brace is no part of it.</summary>
    /// <remarks>The glass spares him the way over the beach, once he has found the other maze.</remarks>
    protected (ObjectBuilder Way, ObjectBuilder Hedge, ObjectBuilder Glass) Set(string glass = "")
    {
        Width = Length;
        Night(Ep8SeaMoods.Yew, PianoPlace, 500, stars: 80);
        Gleam(PianoPlace, 460, 1300, 1200, 1);
        Paste(PianoPlace, 460, Ep8Maze.Spiral(), BehindGlass ? .62f : .34f);
        if (BehindGlass)
            Paste(PianoPlace, 460, Ep8Maze.Threads(), .56f);
        foreach (var (x, width, height, tone) in new[] { (1210, 150, 300, .52f), (1060, 180, 390, .4f), (500, 260, 340, .44f), (20, 200, 560, .26f) })
            Paste(x, 700, Ep8Maze.Hedge(width, height), tone);
        if (BehindGlass)
            foreach (var x in (float[])[400, 1100])
                Paste(x, -10, Ep8Sea.Upended(Ep8Maze.Hedge(260, 130)), .3f);
        Boards();
        Gleam(PianoPlace, 750, 1100, 190, .8f);
        Gleam(400, 620, 900, 520, .5f);
        Shadow("670,700 930,700 700,1000 300,1000", .5f);
        Paste(Length, 710, Ep8Maze.Hedge(160, 760), .04f);
        return (
            Piece(240, 704, Ep8Maze.Gap()).Within("96,284 384,284 384,704 96,704").UsedFrom(240, 730),
            Piece(800, 706, Ep8Maze.Hedge(240, 560)).UsedFrom(1080, 750),
            Piece(1230, 712, Ep8Sea.Glass().Sized(.75f), glass).UsedFrom(1030, 736)
        );
    }
}
