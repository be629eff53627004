/*
 * Draws the doors, windows, tools and furniture of the wards, each method returning a Cut whose
 * foot is mostly at y 0. A Cut is changed in place and keeps its current colour, so the loops here
 * call it and ignore what it returns. Several pictures are made to lie on or replace one another
 * and share their measures by hand: the doors use the same Arch, and the eyes and fingers of
 * Prisoner fit the grating of IronDoor. Where a picture looks irregular, the scatter comes from
 * remainders or a seeded Random, so it is the same at each drawing.
 */
namespace Lantern.Art;

/// <summary>The lower wards: iron, chalk and beetles.</summary>
public static class Ep5Cells
{
    /// <summary>
    /// The doorway, 200 wide with its foot on y 0. The iron door and the bricked one both use it,
    /// so one can take the other's place without a jump.
    /// </summary>
    const string Arch = "-100,0 -100,380 ~-70,450 ~0,476 ~70,450 100,380 100,0";

    public static Cut IronDoor(bool open = false)
    {
        // The same arch at 1.12 goes underneath as the frame. It is scaled from the foot, so it
        // shows 12 to either side and over the crown but not below.
        var cut = new Cut().Put(new Cut().Shape(Arch), size: 1.12f);
        // An open door returns here, before grating, bands and handle are drawn. The leaf is the
        // narrow strip from x -100 to -50, seen nearly edge on.
        if (open)
            return cut.Tone(.66f).Shape(Arch).Body.Shape("-100,0 -100,380 -70,450 -50,440 -50,-8");
        // The grating spans x -38 to 38 and y 310 to 374, with bars at -23, -4 and 15. Prisoner
        // and the cover in BarredDoor repeat these places in their own numbers, so they must move
        // together.
        cut.Lift.Shape(Arch).Flame.Box(-38, 310, 76, 64).Deep.Repeat(3, (bars, i) => bars.Box(-23 + i * 19, 310, 7, 64));
        foreach (var y in new[] { 50, 250 })
            cut.Deep.Box(-100, y, 200, 24).Tone(.4f).Repeat(6, (rivets, i) => rivets.Oval(-80 + i * 32, y + 12, 4));
        return cut.Flame.Ring(62, 190, 15, 5);
    }

    /// <summary>With a card that says whose it is.</summary>
    public static Cut IronDoor(string name) => IronDoor().Pale.Box(-74, 140, 92, 50, 3).Put(Pictures.Lettering(name, 32, dark: true), -28, 154);

    public static Cut GasJet() => new Cut().Tone(.3f).Ring(0, 22, 20, 3, 27).Flame.Shape("0,42 ~9,16 ~0,6 ~-9,16");

    public static Cut BarredDoor() =>
        IronDoor().Deep.Box(-40, 308, 80, 68).Accent.Line(18, "-116,90 116,400").Line(18, "-116,400 116,90").Put(Machines.Padlock(), 0, 190, .3f);

    /// <summary>Eyes and fingers in the grating of an iron door that stands on the same place.</summary>
    public static Cut Prisoner() =>
        new Cut()
            .Pale.Oval(-12, 352, 8, 6)
            .Oval(12, 352, 8, 6)
            .Repeat(8, (fingers, i) => fingers.Oval(i * 9 - (i < 4 ? 38 : 25), 310, 3.6f, 9))
            .Deep.Oval(-11, 351, 3)
            .Oval(13, 351, 3);

    public static Cut BrickedDoor()
    {
        var cut = new Cut().Put(new Cut().Shape(Arch), size: 1.12f).Tone(.5f).Shape(Arch);
        for (var row = 0; row < 16; row++)
        {
            // Half the width of the brickwork. Up to row 12 it is 98; then it narrows under the
            // arch to 90, 78 and 58 in rows 13, 14 and 15.
            var half = row < 13 ? 98 : 90 - (row - 13) * (row - 11) * 4;
            // Even rows start at -125 and odd ones at -100, half a brick apart, so the upright
            // joints don't line up.
            for (var x = -125f + row % 2 * 25; x < half; x += 50)
            {
                var (from, to) = (MathF.Max(x, -half), MathF.Min(x + 46, half));
                // A brick can lie wholly outside the arch on the left. In row 14 the first has x
                // -125, so from is -78 and to is -79, and it would get a negative width.
                if (to <= from)
                    continue;
                cut.Accent.Box(from, 2 + row * 28.5f, to - from, 24, 2);
                // Shades two bricks in three by a fixed pattern. In row 0 the bricks at -75 and 75
                // stay plain. A negative remainder does no harm, since it is only compared with
                // zero.
                if ((row * 7 + (int)x) % 3 != 0)
                    cut.Shade.Box(from, 2 + row * 28.5f, to - from, 24, 2);
            }
        }
        return cut;
    }

    public static Cut BarredWindow() =>
        new Cut().Box(-90, -12, 180, 164).Sky.Box(-76, 0, 152, 140).Body.Repeat(3, (cut, i) => cut.Box(-43 + i * 38, 0, 10, 140));

    /// <summary>A hole that was dug through a wall, large enough to crawl through.</summary>
    public static Cut Breach(bool lit)
    {
        const string edge = "-96,0 -104,50 -80,56 -86,110 -50,116 -44,156 10,166 20,140 66,144 64,100 98,92 90,44 106,0";
        // The ragged edge is drawn first at 1.16 as a lighter rim of broken wall, then at its own
        // size as the hole, which is pale or dark depending on lit.
        var cut = new Cut().Put(new Cut().Lift.Shape(edge), size: 1.16f);
        return (lit ? cut.Tone(.85f) : cut.Tone(-.3f)).Shape(edge).Accent.Box(104, 0, 44, 20, 2).Box(-150, 0, 44, 20, 2);
    }

    /// <summary>
    /// The three pairs of legs end on y 0, so the beetle stands on whatever height it is put at.
    /// The line across the back comes after Fuse, which works on the parts drawn before it.
    /// </summary>
    public static Cut Beetle() =>
        new Cut()
            .Shape("-28,12 ~-20,26 ~0,31 ~15,26 17,13 ~-4,9")
            .Shape("18,13 17,25 ~25,27 31,21 30,13")
            .Oval(34, 16, 5, 4)
            .Taper(3.4f, .6f, "35,18 ~43,22 ~48,30 44,38")
            .Taper(2, .4f, "46,26 41,31")
            .Taper(2.4f, .5f, "36,15 ~46,17 ~53,23 53,30")
            .Repeat(3, (cut, i) =>
                cut.Line(1.7f, $"{i * 13 - 6},13 {i * 26 - 24},{9 + i % 2 * -3} {i * 33 - 31},1 {i * 38 - 36},0")
                    .Line(1.2f, $"{i * 12 - 2},12 {i * 19 - 13},6 {i * 22 - 18},0")
            )
            .Fuse()
            .Slit.Line(1.4f, "-20,19 ~-4,25 12,22");

    /// <summary>Rows of seats in a half circle, round one long box.</summary>
    public static Cut SeatingPlan()
    {
        var cut = new Cut().Accent.Box(-44, 0, 88, 22, 3).Body;
        for (var row = 0; row < 4; row++)
        {
            var (radius, seats) = (70 + row * 32, 7 + row * 3);
            // Each seat is drawn straight up at the row's radius and then turned about the common
            // centre, from -80 to 80 degrees. The first row has 7 seats about 26.7 degrees apart,
            // the fourth has 16. Dividing by seats - 1 puts a seat at both ends of the row.
            cut.Repeat(seats, (plan, i) => plan.Put(new Cut().Box(-9, radius, 18, 18, 5), 0, 10, turn: 160f * i / (seats - 1) - 80));
        }
        return cut;
    }

    /// <summary>Days, counted in fives.</summary>
    public static Cut Tally(int across, int rows)
    {
        // The seed is the number of rows, so a tally of the same size keeps its strokes from one
        // drawing to the next. Another call to random in between would shift the strokes that
        // follow.
        var (cut, random) = (new Cut(), new Random(rows));
        for (var i = 0; i < across * rows; i++)
        {
            // The columns are counted from the middle: with 4 across they start at -148, -74, 0
            // and 74, before up to 13 of scatter. Rows are 62 apart, which leaves room for strokes
            // of 40 and a scatter of up to 11.
            var (x, y) = ((i % across - across / 2f) * 74 + random.Next(14), i / across * 62f + random.Next(12));
            for (var day = 0; day < 4; day++)
                cut.Line(3, (x + day * 12, y), (x + day * 12 + random.Next(-3, 5), y + 40));
            // The fifth day, struck slantwise through the four strokes that stand from x to x +
            // 36.
            cut.Line(3, (x - 6, y + 8), (x + 46, y + 30));
        }
        return cut.Fuse();
    }

    /// <summary>
    /// The dark outline stays in place as the hole while the tile moves down and shrinks: sunk 20
    /// lowers it by 20 and draws it at .75. At 80 the size reaches zero, so sunk has to stay below
    /// that.
    /// </summary>
    public static Cut Tile(float sunk = 0) =>
        new Cut()
            .Deep.Shape("-104,0 104,0 92,62 -92,62")
            .Accent.Put(new Cut().Accent.Shape("-96,6 96,4 87,56 -86,58").Shade.Line(3, "-30,57 -12,36 -24,24 -4,6"), 0, -sunk, 1 - sunk / 80);

    /// <summary>
    /// Uses the same dark outline as Tile, so it can replace it on the spot. The tile stands up
    /// from the right edge, between 104,0 and 92,62.
    /// </summary>
    public static Cut LiftedTile() =>
        new Cut().Deep.Shape("-104,0 104,0 92,62 -92,62").Accent.Shape("104,0 92,62 128,190 150,140").Shade.Shape("104,0 98,30 140,164 150,140");

    public static Cut Trowel() => new Cut().Shape("-60,2 -4,0 6,22 -14,28").Line(4, "-4,14 14,30 26,28").Flame.Line(11, "28,28 66,24");

    /// <summary>It faces the viewer. Its straps are buckled round nobody.</summary>
    public static Cut StrapChair()
    {
        // The right half alone. Parts that cross the middle start at x 0, so they meet their
        // mirror image without a gap.
        var half = new Cut()
            .Box(70, 0, 22, 200)
            .Box(56, 120, 16, 310)
            .Oval(64, 438, 13)
            .Box(0, 116, 92, 26)
            .Box(58, 192, 54, 18, 6)
            .Box(0, 40, 80, 12)
            .Shape("0,390 60,390 60,412 0,440")
            .Box(14, 140, 14, 260)
            .Box(64, 0, 46, 10)
            .Accent.Ring(86, 222, 20, 8, 16)
            .Ring(44, 66, 20, 8, 11)
            .Box(0, 258, 76, 16)
            .Taper(10, 8, "104,214 ~120,180 114,130");
        // The card and the middle ring are added after both halves, so the lettering is neither
        // mirrored nor covered.
        return new Cut()
            .Put(half)
            .Put(half, flip: true)
            .Flame.Ring(0, 266, 13, 4)
            .Pale.Box(-42, 330, 84, 46)
            .Put(Pictures.Lettering("Ilse", 34, dark: true), 0, 341);
    }

    /// <summary>The inside of a dome, buttoned like a sofa; its cushions are palest where the light from the crown falls.</summary>
    public static Cut PaddedBell()
    {
        const int rows = 14;
        var bell = new Cut();
        for (var row = 0; row <= rows; row++)
        {
            // Steps by two and starts one further on in odd rows, so the cushions are staggered
            // like a chessboard. The corners reach columns -12 and 12, which At places at 90
            // degrees, the rim of the dome.
            for (var column = -11 + row % 2; column <= 11; column += 2)
            {
                var (left, top, right, low) = (At(column - 1, row), At(column, row + 1), At(column + 1, row), At(column, row - 1));
                // The tone is highest, .7, at column 1 in row 0. It drops by .045 for each column
                // away from there and by .012 for each row up.
                var tone = .7f - MathF.Abs(column - 1) * .045f - row * .012f;
                // The full diamond, .12 darker, remains visible as the seam round the smaller
                // cushion that goes over it.
                bell.Tone(tone - .12f).Shape($"{left} {top} {right} {low}");
                bell.Tone(tone).Shape($"~{Inset(left)} ~{Inset(top)} ~{Inset(right)} ~{Inset(low)}");
                // Four cushions meet at this corner, and this one is the last of them to be drawn
                // because rows go upward. Drawn now, the button isn't covered by a neighbour.
                bell.Body.Oval(low.X, low.Y, 6 - row * .25f);

                // Moves a corner a fifth of the way to the midpoint between left and right. The
                // left corner, for example, becomes .9 left + .1 right.
                Joint Inset(Joint corner) => corner * .8f + (left + right) * .1f;
            }
        }
        return bell;

        static Joint At(int column, int row)
        {
            // Turns a grid place into angles: .1 radian up per row, 7.5 degrees round per column.
            // The row is capped because the top cushions ask for row 15. The last height, 1.4,
            // stays below a quarter turn, past which the cosine and with it the radius would turn
            // negative.
            var (up, round) = (MathF.Min(row, rows) * .1f, column * MathF.PI / 24);
            var radius = 680 * MathF.Cos(up);
            // The cosine term lifts the middle of a row above its ends, which bends the rows: in
            // row 0 the middle is at 88.4 and the rim at 0.
            return new(radius * MathF.Sin(round), 680 * MathF.Sin(up) + radius * .13f * MathF.Cos(round));
        }
    }
}
