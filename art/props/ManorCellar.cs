namespace Lantern.Art;

/// <summary>What lies about in the cellar.</summary>
public static class ManorCellar
{
    /// <summary>Bottles in a rack of diamonds, open at the back.</summary>
    public static Cut WineBins()
    {
        var cut = new Cut().Box(-190, 0, 14, 470).Box(176, 0, 14, 470).Box(-204, 462, 408, 16).Box(-190, 0, 380, 16);
        for (var bin = 0; bin < 12; bin++)
        {
            var (x, y) = (bin % 3 * 118 - 118, 72 + bin / 3 * 112);
            cut.Body.Line(6, (x - 59, y), (x, y + 56), (x + 59, y), (x, y - 56), (x - 59, y));
            foreach (var (aside, up) in new[] { (0, -30), (-21, -9), (21, -9), (0, 12) }.Take(1 + bin * 7 % 4))
                cut.Body.Oval(x + aside, y + up, 14).Accent.Oval(x + aside, y + up, 5);
        }
        return cut;
    }

    /// <summary>What was the wall.</summary>
    public static Cut Rubble()
    {
        var cut = new Cut().Tone(.4f).Oval(0, 6, 230, 20);
        var random = new Random(4);
        for (var row = 0; row < 3; row++)
        {
            for (var x = -200 + row * 56; x < 210 - row * 70; x += 52 + random.Next(14))
            {
                var brick = new Cut().Accent.Box(-29, -11, 58, 23, 2).Shade.Box(-29, -11, 58, 8 + random.Next(2) * 15);
                cut.Put(brick, x, 8 + row * 18 + random.Next(-8, 8), turn: random.Next(-28, 28));
            }
        }
        return cut;
    }
}
