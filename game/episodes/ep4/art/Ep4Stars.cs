namespace Lantern.Art;

/// <summary>What is seen in the telescope. All of it lies round its 0,0.</summary>
public static class Ep4Stars
{
    public static Cut Star(float radius) =>
        new Cut()
            .Repeat(4, (cut, i) =>
                cut.Put(new Cut().Pale.Shape($"0,{radius} {radius / 6},0 0,{-radius} {-radius / 6},0"), size: 1 - i % 2 * .45f, turn: i * 45)
            )
            .Pale.Oval(0, 0, radius / 4);

    /// <summary>Stars that can be counted, joined by a line.</summary>
    public static Cut Constellation(params (float X, float Y)[] stars) =>
        new Cut()
            .Flame.Line(4, [.. stars, stars[0]])
            .Repeat(stars.Length, (cut, i) => cut.Flame.Oval(stars[i].X, stars[i].Y, 17).Put(Star(15), stars[i].X, stars[i].Y));

    /// <summary>A slanting river of stars too small to mark.</summary>
    public static Cut MilkyWay()
    {
        var random = new Random(3);
        return new Cut().Repeat(1100, (cut, _) =>
        {
            var (x, off) = (random.Next(-820, 820), (random.NextSingle() + random.NextSingle() - 1) * (random.Next(4) == 0 ? 700 : 190));
            cut.Tone(random.NextSingle() * .3f).Oval(x, x * .42f + off, .8f + random.NextSingle() * 1.3f);
        });
    }

    /// <summary>The brass rim with its degrees, and the black tube round it.</summary>
    public static Cut Eyepiece(float radius) =>
        new Cut()
            .Ring(0, 0, radius + 300, 600)
            .Flame.Ring(0, 0, radius + 22, 44)
            .Ring(0, 0, radius + 66, 5)
            .Shade.Ring(0, 0, radius + 34, 20)
            .Ring(0, 0, radius + 66, 6)
            .Repeat(180, (cut, i) => cut.Put(new Cut().Box(radius, -1.5f, i % 5 == 0 ? 34 : 16, 3), turn: i * 2));

    /// <summary>The lines that are ground into the lens.</summary>
    public static Cut Graticule() =>
        new Cut().Repeat(4, (cut, i) => cut.Ring(0, 0, 150 + i * 180, 1.6f)).Repeat(12, (cut, i) => cut.Put(new Cut().Box(150, -.8f, 640, 1.6f), turn: i * 30));

    /// <summary>The signs that the child did not choose.</summary>
    public static Cut[] OtherSigns() =>
        [
            new Cut().Ring(-28, 0, 17, 7).Line(7, "-10,0 48,0 48,-20").Line(7, "30,0 30,-16"), // key
            new Cut().Line(7, "-48,20 ~0,-22 46,0").Line(7, "-48,-20 ~0,22 46,0").Line(7, "-48,20 -48,-20"), // fish
            new Cut().Line(7, "-36,-26 36,-26 44,28 18,4 0,38 -18,4 -44,28 -36,-26"), // crown
            new Cut().Line(7, "-28,40 28,40 -28,-40 28,-40 -28,40"), // hourglass
            new Cut().Pair(new Cut().Line(7, "20,-44 20,44")).Repeat(3, (cut, i) => cut.Line(6, $"-20,{i * 28 - 28} 20,{i * 28 - 28}")), // ladder
            new Cut().Line(7, "0,44 0,-40").Line(7, "-20,26 20,26").Line(7, "-38,-8 ~-24,-32 ~0,-42 ~24,-32 38,-8"), // anchor
            new Cut().Line(7, "-38,-26 ~-24,0 ~-18,28 ~0,40 ~18,28 ~24,0 38,-26 -38,-26").Oval(0, -38, 8), // bell
        ];
}
