namespace Lantern.Art;

/// <summary>What the inspector lives with.</summary>
public static class Ep1Lodgings
{
    /// <summary>Years of reports, bundled and never read again; some are still in their red tape.</summary>
    public static Cut Reports(float h = 700, float lean = 0, int seed = 1)
    {
        var (pile, random) = (new Cut(), new Random(seed));
        for (var y = 0f; y < h; )
        {
            var (x, half, thick) = (lean * y * y / h + random.Next(-11, 12), random.Next(58, 78), random.Next(20, 50));
            pile.Tone(random.Next(3) * .04f).Box(x - half, y, 2 * half, thick - 2, 3);
            pile.Tone(.34f + random.Next(4) * .06f).Box(x - half + 5, y + 5, 2 * half - 8, thick - 12);
            pile.Shade.Repeat((thick - 12) / 6, (leaves, i) => leaves.Box(x - half + 5, y + 8 + i * 6, 2 * half - 8, 1.6f));
            if (random.Next(5) == 0)
                pile.Accent.Box(x + 10, y, 7, thick - 2).Taper(5, 2, $"{x + 14},{y + 6} ~{x + 26},{y - 8} {x + 22},{y - 26}");
            y += thick - 2;
        }
        return pile;
    }

    /// <summary>The bars and the sill of a broad window; what is behind it is seen.</summary>
    public static Cut Glazing(float w = 720, float h = 560) =>
        new Cut()
            .Box(-w / 2 - 30, -20, w + 60, 24)
            .Box(-w / 2, h * .7f, w, 12)
            .Repeat(2, (cut, i) => cut.Box((i - .5f) * w * .5f - 7, 0, 14, h))
            .Repeat(7, (cut, i) => cut.Box((i - 3) * w / 8 - 2, h * .7f, 4, h * .3f))
            .Box(-w / 2, h * .85f, w, 4);
}
