namespace Lantern.Art;

/// <summary>What holds the scenery up: flats, braces, battens and ropes. What hangs has its 0,0 at the top.</summary>
public static class Ep8Rigging
{
    /// <summary>A flat from behind: pale canvas on a frame of battens.</summary>
    public static Cut FlatBack(float width, float height) => new Cut().Tone(.3f).Box(-width / 2, 0, width, height).Put(Framing(width, height));

    /// <summary>The bare frame of a flat, with its rails and corner blocks.</summary>
    public static Cut Framing(float width, float height)
    {
        var (half, rails) = (width / 2, (int)(height / 240) + 1);
        return new Cut()
            .Box(-half, 0, 14, height)
            .Box(half - 14, 0, 14, height)
            .Repeat(rails + 1, (cut, i) => cut.Box(-half, i * (height - 14) / rails, width, 14))
            .Line(9, (-half + 8, height - 170), (-half + MathF.Min(170, half), height - 8))
            .Line(9, (-half + 8, 170), (-half + MathF.Min(170, half), 8))
            .Shape($"{half},0 {half},56 {half - 56},0")
            .Shape($"{half},{height} {half},{height - 56} {half - 56},{height}");
    }

    /// <summary>Props up what stands at 0,0 from the right, with a weight on its foot.</summary>
    public static Cut Brace(float height = 420, float reach = 170) =>
        new Cut()
            .Line(10, (0, height), (reach, 6))
            .Line(7, (0, height * .4f), (reach * .6f, height * .4f))
            .Box(0, 0, reach + 30, 9)
            .Box(reach - 34, 9, 60, 16, 4)
            .Box(reach - 28, 26, 50, 15, 4);

    /// <summary>A pole on two lines that go up out of the picture; 0,0 is the middle of the pole.</summary>
    public static Cut Batten(float width, float lines = 900) =>
        new Cut()
            .Box(-width / 2, -7, width, 14, 5)
            .Repeat(2, (cut, i) => cut.Box((i - .5f) * width * .8f - 2, 0, 4, lines).Ring((i - .5f) * width * .8f, 0, 13, 4));

    /// <summary>A slack rope from 0,0 to another place.</summary>
    public static Cut Rope(float x, float y, float sag = 80) => new Cut().Line(4, $"0,0 ~{x / 2},{y / 2 - sag} {x},{y}");

    public static Cut Sandbag(float drop) =>
        new Cut()
            .Box(-2, -drop, 4, drop)
            .Put(new Cut().Shape("-14,6 14,6 7,-12 ~28,-40 ~32,-84 0,-96 ~-32,-84 ~-28,-40 -7,-12").Slit.Line(2, "-8,-13 8,-13"), 0, -drop);

    /// <summary>A cut-out on two strings: a cloud, a moon. Its 0,0 stays where it is.</summary>
    public static Cut Flown(Cut cut, float apart = 0, float lines = 900) =>
        new Cut().Box(-apart / 2 - 1.5f, 20, 3, lines).Box(apart / 2 - 1.5f, 20, 3, lines).Put(cut);

    /// <summary>The rail where the lines are made fast, each with its coil.</summary>
    public static Cut PinRail(int lines = 5, float height = 1000) =>
        new Cut()
            .Box(-lines * 30 - 10, 190, lines * 60 + 20, 20)
            .Box(-lines * 30, 0, 14, 190)
            .Box(lines * 30 - 14, 0, 14, 190)
            .Repeat(lines, (cut, i) => cut.Put(Belayed(height, (i - lines / 2f) * 26, 36 + i % 3 * 12), (i - (lines - 1) / 2f) * 56, 200));

    /// <summary>A row of tin shells as the audience sees them, black before their flames.</summary>
    public static Cut Footlights(int count, float apart = 190) => new Cut().Repeat(count, (cut, i) => cut.Put(Footlight(), (i - (count - 1) / 2f) * apart));

    static Cut Footlight() => new Cut().Flame.Shape("-9,26 ~-8,44 1,62 ~9,44 9,26").Body.Shape("-20,0 ~-34,18 -30,30 ~-16,38 0,41 ~16,38 30,30 ~34,18 20,0");

    static Cut Belayed(float height, float lean, float coil) =>
        new Cut().Line(4, (0, 0), (lean, height)).Box(-4, -26, 8, 66, 4).Ring(0, -coil, 15, 4, coil).Ring(3, -coil - 5, 11, 3, coil);
}
