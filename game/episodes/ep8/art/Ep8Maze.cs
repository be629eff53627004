namespace Lantern.Art;

/// <summary>The maze of hedge flats, and the piano at its heart.</summary>
public static class Ep8Maze
{
    /// <summary>A clipped wing with a ball on top; its frame shows at the foot.</summary>
    public static Cut Hedge(float width, float height)
    {
        var random = new Random((int)height);
        var half = width / 2;
        var leaf = new Cut().Tone(.11f).Shape("0,0 ~7,9 0,24 ~-7,9");
        return new Cut()
            .Put(Ep8Rigging.Brace(height * .6f, 110), half)
            .Body.Box(-half, 0, width, height)
            .Repeat((int)(height / 30), (cut, i) => cut.Oval(-half, i * 30 + 24, 12 + i * 7 % 6, 18).Oval(half, i * 30 + 24, 12 + i * 5 % 6, 18))
            .Repeat((int)(width / 30) + 1, (cut, i) => cut.Oval(i * 30 - half, height, 19, 11 + i * 7 % 6))
            .Box(-4, height, 8, 50)
            .Oval(0, height + 70, 38)
            .Repeat((int)(width * height / 2600), (cut, _) =>
                cut.Put(leaf, (random.NextSingle() - .5f) * (width - 30), 14 + random.NextSingle() * (height - 40), turn: random.Next(-70, 70))
            );
    }

    /// <summary>An arch through a hedge, and more arches beyond it.</summary>
    public static Cut Gap() =>
        Hedge(280, 420)
            .Repeat(4, (cut, i) =>
                cut.Put(new Cut().Tone(.3f + i * .2f).Shape("-86,0 86,0 86,250 ~60,318 ~0,344 ~-60,318 -86,250"), i * 6, i * 5, 1 - i * .17f)
            );

    /// <summary>The plan of the maze: one turning, taken again and again. 0,0 is its heart.</summary>
    public static Cut Spiral()
    {
        var way = Enumerable.Range(0, 170).Select(i => (X: MathF.Cos(i * .17f) * (230 + i * 2.7f), Y: MathF.Sin(i * .17f) * (230 + i * 2.7f))).ToArray();
        return new Cut().Taper(6, 62, string.Join(' ', way.Select(knot => $"~{knot.X:0},{knot.Y:0}")));
    }

    /// <summary>Ropes that make a web of the spiral.</summary>
    public static Cut Threads() => new Cut().Repeat(14, (cut, i) => cut.Put(new Cut().Box(150, -2, 1100, 4), turn: i * 360f / 14 + 8));

    /// <summary>Its desk is bare, and a key is missing.</summary>
    public static Cut Piano() =>
        new Cut()
            .Deep.Box(-150, 0, 300, 130)
            .Body.Pair(new Cut().Shape("146,0 178,0 ~166,30 ~176,90 170,130 150,130 ~148,80 ~156,30"))
            .Box(-166, 130, 332, 200)
            .Box(-180, 322, 360, 16, 4)
            .Box(-188, 120, 376, 26)
            .Pair(new Cut().Accent.Box(70, 206, 80, 98, 4).Put(Carvings.Rosette(30), 110, 255).Put(Lights.Candle(), 140, 338))
            .Lift.Box(-62, 196, 124, 8)
            .Pale.Box(-170, 146, 340, 30)
            .Deep.Repeat(20, (cut, i) => cut.Box(i * 16.4f - 160, 158, i % 7 is 2 or 6 ? 0 : 8, 18))
            .Box(-42, 144, 20, 34)
            .Flame.Pair(new Cut().Flame.Box(10, 6, 20, 8, 4));

    /// <summary>It fills the gap of the piano that stands on the same 0,0.</summary>
    public static Cut FittedKey() => new Cut().Pale.Box(-42, 146, 20, 30);

    /// <summary>Parted down the middle.</summary>
    public static Cut Wreck()
    {
        var half = new Cut()
            .Shape("0,0 170,0 170,120 190,120 190,146 166,146 166,300 180,316 40,316 60,260 20,220 44,170 4,120 26,60")
            .Accent.Box(74, 196, 76, 90, 4)
            .Pale.Box(60, 146, 110, 22);
        return new Cut().Put(half, 14, 34, turn: -13).Put(half, -20, 56, .94f, 22, flip: true).Body.Shape("-210,0 -150,30 -40,62 60,44 200,0");
    }

    /// <summary>What has sprung out of the wreck: curls of wire, and splinters that fall upwards.</summary>
    public static Cut Strings() =>
        new Cut()
            .Repeat(6, (cut, i) =>
                cut.Line(
                    2.5f,
                    $"{i * 14 - 40},40 ~{i * 30 - 80},220 ~{i * 56 - 130},{330 + i % 3 * 36} ~{i * 56 - 160},{350 + i % 3 * 36} {i * 56 - 150},{320 + i % 3 * 36}"
                )
            )
            .Repeat(12, (cut, i) => cut.Put(new Cut().Shape("-8,0 8,0 8,34 0,26 -8,38"), i * 83 % 300 - 150, 420 + i * 44, turn: i * 67));
}
