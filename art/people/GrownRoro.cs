namespace Lantern.Art;

/// <summary>The stooping thing under the stage.</summary>
public static class GrownRoro
{
    /// <summary>Roro, grown to fit the dark: the same hair and the same chalk. Of his face only the eyes are seen.</summary>
    public static readonly Figure Figure = People.Roro with
    {
        Height = 800,
        Girth = .7f,
        Head = .8f,
        Neck = 16,
        Stoop = 38,
        Skirt = 30,
        Mask = new(() => new Cut().Shade.Oval(2, -2, 31, 37).Pale.Oval(9, 2, 7, 8).Oval(26, 2, 5, 8).Deep.Oval(11, 0, 3).Oval(27, 0, 2.6f)),
        Held = new(Fingers) { Swings = true },
        Behind = Tatters,
    };

    /// <summary>His shadow, in which only the eyes and the school collar are left.</summary>
    public static Cut Shadow(Pose pose)
    {
        var drawn = (Figure with { Mask = new(() => new Cut().Sky.Oval(9, 2, 6, 7).Oval(24, 2, 4, 7).Shape("-42,2 -34,-24 -22,-40 -46,-42 -54,-4")) }).Draw(
            pose
        );
        var shadow = drawn.Silhouette();
        shadow.Scraps.AddRange(drawn.Scraps.Where(scrap => scrap.Mark == Mark.Sky));
        return shadow;
    }

    static Cut Fingers() => new Cut().Pale.Repeat(4, (cut, i) => cut.Taper(3.6f, 1.2f, $"4,{i * 2 - 3} ~26,{i * 7 - 8} 48,{i * 10 - 24}"));

    static Cut Tatters() =>
        new Cut()
            .Shape("4,122 ~-26,104 ~-34,40 -52,-50 -34,-20 -36,-96 -20,-30 -10,-70 4,0")
            .Pale.Repeat(6, (cut, i) => cut.Line(1.2f, $"{-28 - i},{76 - i * 15} {-18 - i},{77 - i * 15}"));
}
