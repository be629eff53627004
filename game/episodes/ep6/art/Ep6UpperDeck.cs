namespace Lantern.Art;

/// <summary>The top floor of the manor, which is rigged.</summary>
public static class Ep6UpperDeck
{
    /// <summary>With its top, its yard and a furled sail.</summary>
    public static Cut Mast() =>
        new Cut()
            .Taper(64, 40, "0,0 0,760")
            .Box(-56, 0, 112, 30, 6)
            .Shape("-90,640 90,640 90,626 24,580 -24,580 -90,626")
            .Taper(20, 8, "0,540 -430,566")
            .Taper(20, 8, "0,540 430,514")
            .Repeat(8, (cut, i) =>
                cut.Shape($"{i * 100 - 400},{562 - i * 6} ~{i * 100 - 380},{520 - i * 6} ~{i * 100 - 324},{516 - i * 6} {i * 100 - 300},{556 - i * 6}")
            )
            .Pair(
                new Cut()
                    .Repeat(4, (cut, i) => cut.Line(3, (30 + i * 14, 630), (120 + i * 50, 0)))
                    .Repeat(14, (cut, i) => cut.Line(2, (114 - i * 6, 42 + i * 42), (257 - i * 13.2f, 42 + i * 42)))
            );

    /// <summary>The iron bars of a glass roof.</summary>
    public static Cut Glazing(int bays) =>
        new Cut()
            .Repeat(bays, (cut, i) =>
                cut.Line(5, $"{i * 200},0 {i * 200},400 ~{i * 200 + 30},540 {i * 200 + 100},640 ~{i * 200 + 170},540 {i * 200 + 200},400")
            )
            .Line(5, (0, 400), (bays * 200, 400));
}
