namespace Lantern.Art;

/// <summary>The beach of the summer before.</summary>
public static class Ep8Seaside
{
    /// <summary>A grown man's parasol, stuck in the sand.</summary>
    public static Cut Parasol() =>
        new Cut()
            .Box(-5, 0, 10, 660)
            .Repeat(6, (cut, i) =>
            {
                var (left, right) = (i * 130 - 390, i * 130 - 260);
                (i % 2 == 0 ? cut.Accent : cut.Pale).Shape($"0,630 ~{left * .68f},580 {left},450 ~{left + 65},474 {right},450 ~{right * .68f},580");
            })
            .Body.Repeat(7, (cut, i) => cut.Oval(i * 130 - 390, 442, 6, 11));

    /// <summary>A theatre of sand, with a flag; the spade stands by.</summary>
    public static Cut Sandcastle() =>
        new Cut()
            .Shape("-100,0 -84,80 -56,80 -54,56 -44,56 -44,96 0,124 44,96 44,56 54,56 56,80 84,80 100,0")
            .Slit.Box(-22, 8, 44, 56, 10)
            .Body.Box(-1.5f, 120, 3, 52)
            .Line(6, "136,30 156,120")
            .Shape("116,0 146,-2 152,38 122,44")
            .Accent.Shape("2,172 40,160 2,148");
}
