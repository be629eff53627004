/*
 * Lays out the beach scene in Set: sky and moon first, then the sea, the boards and the rock, and
 * last the named pieces that a room works with. BehindGlass, from the base class, chooses between
 * StandingSea and HangingSea and shifts the moon and the tone of the school. Set hands back its
 * pieces as a tuple, whose Moving array holds the boat and then the surf. Roll takes that array
 * and relies on its order, so Set has to run first.
 */
namespace Lantern.Rooms;

/// <summary>Roro's beach: a great wave of bolted boards is about to break over the moon. Behind the glass the sea hangs from the flies.</summary>
public abstract class Ep8BeachSet : Ep8SeaSet
{
    /// <summary>The mirror is on the left, so that behind it he finds it on the right.</summary>
    protected (ObjectBuilder Mirror, ObjectBuilder Maze, ObjectBuilder Waves, ObjectBuilder School, ObjectBuilder[] Moving) Set(
        string mirror = "",
        string maze = ""
    )
    {
        Width = 2800;
        Night(Ep8SeaMoods.Sea, 1250, 520);
        FlownMoon(BehindGlass ? 1090 : 1270, BehindGlass ? 330 : 400, BehindGlass ? 120 : 150);
        if (BehindGlass)
            HangingSea();
        else
            StandingSea();
        Paste(60, 660, Ep8Sea.Pier(), .24f);
        Paste(1400, 630, Ep8Sea.Waves(24), .5f, .6f);
        Paste(1440, 676, Ep8Sea.Waves(20), .36f, .76f);
        Boards();
        Gleam(1260, 740, 1300, 200, .6f);
        Rock();
        var door = Piece(2130, 704, DoorAjar(140, 290)).UsedFrom(2130, 730);
        var boat = Paste(1250, 680, Ep8Sea.BoatOnRod(), .06f, .95f);
        var surf = Paste(1360, 690, Ep8Sea.Surf(), .2f, .72f);
        return (
            Piece(230, 716, Ep8Sea.Glass(), mirror).UsedFrom(470, 720),
            Piece(730, 708, Ep8Maze.Gap(), maze).Within("586,288 874,288 874,708 586,708").UsedFrom(730, 730),
            Spot("1000,580 1740,580 1740,720 1000,720").UsedFrom(1380, 790),
            door,
            [boat, surf]
        );
    }

    /// <summary>The boat pitches on its rod, and the nearest board goes to and fro.</summary>
    protected void Roll(ObjectBuilder[] moving)
    {
        // One number is both the length of the loop and the period of the sines, so the end of a
        // round meets its beginning without a jump.
        const float Swell = 6;
        // The resting place of the surf is read once, before it moves. Read inside the cue, it
        // would already hold the last offset, and the board would drift away. At 0 s the surf is
        // at (x, y + 5), at 1.5 s at (x + 26, y), while the boat has turned by 7.
        var (boat, surf, x, y) = (moving[0], moving[1], moving[1].X, moving[1].Y);
        Always(
            Swell,
            boat.Cue.Turns(time => 7 * MathF.Sin(time * MathF.Tau / Swell)),
            surf.Cue.Goes(time => new(x + 26 * MathF.Sin(time * MathF.Tau / Swell), y + 5 * MathF.Cos(time * MathF.Tau / Swell)))
        );
    }

    void StandingSea()
    {
        Flown(420, 170, Ep8Sea.Cloud(), .4f, 1.2f);
        Flown(900, 270, Ep8Sea.Cloud(), .52f, .8f);
        Flown(2580, 200, Ep8Sea.Cloud(), .36f);
        Paste(1400, 590, Ep8Sea.Waves(36), .64f, .4f);
        Paste(1590, 660, Ep8Rigging.Flown(Ep8Sea.GreatWave(), 160), .27f, .98f);
    }

    /// <summary>
    /// Upended pieces are pasted near the top edge, at heights from -20 to 110, so that they reach
    /// down into the picture. The sandbags go the other way: they are pasted at 700, where the
    /// boards begin, and stand up from there.
    /// </summary>
    void HangingSea()
    {
        Paste(1400, 110, Ep8Sea.Upended(Ep8Sea.Waves(30)), .68f, .5f);
        Paste(1440, 50, Ep8Sea.Upended(Ep8Sea.Waves(20)), .52f, .76f);
        Paste(1560, -20, Ep8Sea.Upended(Ep8Sea.GreatWave()), .3f, .88f);
        Paste(1400, -10, Ep8Sea.Upended(Ep8Sea.Waves(15)), .2f);
        foreach (var (x, rise) in new[] { (2560, 300), (2690, 400) })
            Paste(x, 700, Ep8Sea.Upended(Ep8Rigging.Sandbag(rise)), .08f);
    }

    void Rock()
    {
        Paste(2170, 310, Ep8Sea.School(), BehindGlass ? .1f : .46f, .85f);
        Paste(2380, 704, Ep8Rigging.Brace(300, 100), .05f);
        Mass(.12f, "1840,704 1890,600 1880,530 1950,440 1960,350 2000,304 2350,304 2390,400 2380,520 2410,704", low: .2f);
        // Repeats the first six points of the mass before it, so the lighter strip follows the
        // left edge exactly. Change both outlines together.
        Mass(.34f, "1840,704 1890,600 1880,530 1950,440 1960,350 2000,304 1990,450 1930,540 1940,620 1910,704", low: .44f);
        Ray("2090,704 2180,704 2220,880 1940,880", .6f, 0, warm: true);
    }
}
