namespace Lantern.Art;

/// <summary>The furniture of the seamen's church.</summary>
public static class Ep6Chapel
{
    /// <summary>Seen from its end, facing right.</summary>
    /// <param name="tides">How many lines the sea has left on it.</param>
    public static Cut Pew(int tides) =>
        new Cut()
            .Shape("-56,0 56,0 56,110 ~44,130 ~0,134 ~-26,160 -34,214 -62,220 ~-58,120")
            .Oval(-48, 228, 17)
            .Tone(.5f)
            .Repeat(tides, (cut, i) => cut.Line(4, $"-54,{20 + i * 24} ~-20,{25 + i * 24} ~16,{17 + i * 24} 54,{22 + i * 24}"));

    public static Cut Register() =>
        new Cut()
            .Shape("-54,0 54,0 14,30 10,200 -10,200 -14,30")
            .Shape("-84,186 84,186 92,290 -76,290")
            .Pale.Shape("-72,200 ~-36,204 0,196 ~38,204 74,200 82,292 ~44,298 8,286 ~-28,298 -64,292")
            .Shade.Line(3, "0,198 8,286")
            .Repeat(8, (cut, i) => cut.Box(i % 2 * 74 - 58 + i / 2 * 2, 218 + i / 2 * 17, 48, 3))
            .Accent.Line(6, "2,198 ~-4,170 4,140")
            .Flame.Line(5, "84,190 96,120");

    /// <summary>The leading of a round window, about its 0,0: an anchor in a wheel of rays.</summary>
    public static Cut AnchorWindow(float r) =>
        Carvings
            .Wreath(20, _ => new Cut().Box(-2, r * .76f, 4, r * .24f))
            .Ring(0, 0, r, 20)
            .Ring(0, 0, r * .76f, 7)
            .Put(
                new Cut()
                    .Box(-6, -58, 12, 110)
                    .Box(-32, 30, 64, 9, 4)
                    .Ring(0, 61, 10, 5)
                    .Pair(new Cut().Taper(13, 7, "0,-60 ~32,-48 50,-18").Shape("36,-22 56,0 60,-30")),
                size: r / 105
            );
}
