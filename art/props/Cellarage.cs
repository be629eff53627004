namespace Lantern.Art;

/// <summary>What holds a house up, and what is kept down there.</summary>
public static class Cellarage
{
    /// <summary>A great barrel on its trestle, seen from its head.</summary>
    public static Cut Cask(float radius = 110) =>
        new Cut()
            .Shape($"{-radius * .9f},0 {radius * .9f},0 {radius * .7f},70 {-radius * .7f},70")
            .Oval(0, radius + 26, radius)
            .Lift.Oval(0, radius + 26, radius * .86f)
            .Shade.Repeat(5, (cut, i) =>
            {
                var x = (i - 2) * radius * .3f;
                var half = MathF.Sqrt(radius * radius * .72f - x * x);
                cut.Line(2.4f, (x, radius + 26 - half), (x, radius + 26 + half));
            })
            .Flame.Box(-4, radius * .5f, 8, 26, 2)
            .Box(-12, radius * .5f + 24, 24, 6, 2);

    public static Cut Sack(float h = 150) =>
        new Cut()
            .Lift.Shape(
                $"-56,0 56,0 ~68,{h * .3f} ~46,{h * .72f} 12,{h * .86f} 30,{h * 1.04f} ~0,{h} -26,{h * 1.06f} -12,{h * .86f} ~-48,{h * .7f} ~-66,{h * .3f}"
            )
            .Shade.Taper(2, 7, $"-6,{h * .8f} ~-26,{h * .5f} -30,{h * .16f}")
            .Slit.Line(3, $"-14,{h * .86f} 14,{h * .86f}");

    /// <summary>What a mason leaves: a bucket, a trowel in it, and the bricks that were over.</summary>
    public static Cut MasonsLeavings() =>
        new Cut()
            .Pale.Oval(0, 76, 38, 10)
            .Shape("8,78 34,88 24,124")
            .Body.Line(7, "25,120 36,152")
            .Shape("-34,0 34,0 44,76 -44,76")
            .Lift.Box(-42, 54, 84, 7)
            .Accent.Box(62, 0, 58, 22, 2)
            .Box(124, 0, 58, 22, 2)
            .Box(88, 24, 58, 22, 2);

    /// <summary>A barred window under the ceiling.</summary>
    public static Cut Grating(float w = 150) =>
        new Cut()
            .Shape($"{-w / 2 - 14},-12 {w / 2 + 14},-12 {w / 2 + 14},50 ~0,104 {-w / 2 - 14},50")
            .Sky.Shape($"{-w / 2},0 {w / 2},0 {w / 2},44 ~0,88 {-w / 2},44")
            .Body.Repeat(4, (cut, i) => cut.Line(7, $"{(i - 1.5f) * w / 5},0 {(i - 1.5f) * w / 5},84"))
            .Lamp(0, 40, 240, .4f);
}
