/*
 * Draws the shelves, files and lockers of an archive as Cuts standing on y 0. Rack fills its
 * shelves from a seeded random sequence, so equal arguments give an equal rack. Pile varies its
 * files by arithmetic on their index, and Locker finishes one carcass in two ways. No state is
 * shared between the methods.
 */
namespace Lantern.Art;

/// <summary>What the asylum's archive is furnished with.</summary>
public static class Ep5Records
{
    /// <summary>A rack of bundled cases. The light comes through wherever one is missing.</summary>
    public static Cut Rack(int columns, int rows, int seed)
    {
        // A column is 110 wide and the rack is centred on x 0, so two columns start at -110.
        var (cut, random, left) = (new Cut(), new Random(seed), -columns * 55f);
        for (var row = 0; row < rows; row++)
        {
            for (var x = left + 8; x < -left - 26; x += 22)
            {
                // Height is drawn before the gap is decided, and a gap skips the later draws.
                // Changing the order or number of draws alters the rest of the rack for a given
                // seed. The tallest case, 91, ends at 105 within a shelf step of 115.
                var high = 62 + random.Next(30);
                if (random.Next(8) == 0)
                    continue;
                cut.Tone(.03f + random.Next(3) * .035f).Box(x, row * 115 + 14, 20, high);
                if (random.Next(4) == 0)
                    cut.Tone(.24f).Box(x + 4, row * 115 + high - 14, 12, 16);
            }
            cut.Body.Box(left - 10, row * 115, columns * 110 + 20, 15);
        }
        // One more post than columns, to close both ends. Posts come last and cover any case
        // standing behind them.
        return cut.Repeat(columns + 1, (rack, i) => rack.Box(left + i * 110 - 6, 0, 12, rows * 115)).Fuse();
    }

    /// <summary>Files piled higher than is wise.</summary>
    public static Cut Pile(int files, float sway) =>
        new Cut().Repeat(files, (cut, i) => cut.Tone(i % 3 * .04f).Box(-48 + i * 7 % 16 + sway * MathF.Sin(i * .22f), i * 17, 88, 15, 3)).Fuse();

    public static Cut File() =>
        new Cut()
            .Repeat(4, (cut, i) => cut.Pale.Box(-56, i * 12 + 4, 112, 9).Body.Box(-60, i * 12, 120, 4))
            .Box(-60, 48, 120, 5)
            .Accent.Box(-4, 0, 7, 54)
            .Ring(-12, 60, 10, 3, 5)
            .Ring(12, 60, 10, 3, 5);

    public static Cut OpenFile() => new Cut().Box(-90, 0, 180, 6).Pale.Shape("-84,6 ~-50,26 0,10 ~46,40 88,26 84,6").Accent.Line(4, "0,8 ~14,-16 6,-44");

    public static Cut Locker(bool open = false)
    {
        var cut = new Cut().Box(-78, 20, 156, 400).Box(-78, 0, 16, 22).Box(62, 0, 16, 22).Shape("-90,414 90,414 84,432 0,456 -84,432");
        if (open)
            return cut.Tone(.36f).Box(-64, 34, 128, 368).Body.Box(-64, 220, 128, 9).Box(-64, 110, 128, 9).Shape("-78,20 -150,2 -150,432 -78,412");
        // The pale scrap comes before the door, which covers its inner end up to x 64 and so seems
        // to have shut on it.
        return cut
            .Pale.Shape("60,250 100,268 92,224 60,216")
            .Accent.Line(3, "80,232 ~92,244 82,254")
            .Lift.Box(-64, 34, 128, 368)
            .Slit.Repeat(5, (door, i) => door.Line(3, $"-36,{70 + i * 14} 36,{70 + i * 14}"))
            .Pale.Box(-44, 318, 88, 48)
            .Accent.Line(6, "-14,328 14,356")
            .Line(6, "-14,356 14,328")
            .Flame.Box(34, 196, 18, 34, 6)
            .Deep.Box(41, 204, 4, 16);
    }
}
