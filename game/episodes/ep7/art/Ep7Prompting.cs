namespace Lantern.Art;

/// <summary>The bottom of the hole from straight above: somebody reads there, and is not alone.</summary>
public static class Ep7Prompting
{
    /// <summary>Boards in a round of lamplight, and what has been read already.</summary>
    public static Cut Floor()
    {
        var floor = new Cut();
        for (var ring = 0; ring < 4; ring++)
            floor.Tone(.12f + ring * .12f).Oval(0, 0, 560 - ring * 66);
        floor.Tone(.62f).Oval(0, 0, 350).Tone(.5f);
        for (var board = -3; board <= 3; board++)
            floor.Line(4, (board * 88 + 30, -MathF.Sqrt(118000 - board * board * 7744)), (board * 88 + 30, MathF.Sqrt(118000 - board * board * 7744)));
        return floor
            .Lamp(0, 0, 430, .7f)
            .Repeat(22, (cut, i) =>
                cut.Put(Leaf(), 250 * MathF.Sin(i * 2.4f) * (.5f + i % 5 * .12f), 250 * MathF.Cos(i * 2.4f) * (.6f + i % 4 * .1f), .8f, i * 47)
            );
    }

    /// <summary>His hat, his shoulders, his knees, and a book on them.</summary>
    /// <param name="drinks">One hand has left the book.</param>
    public static Cut Reader(bool drinks)
    {
        var man = new Cut().Box(-74, -66, 148, 140, 10).Taper(54, 40, "-40,-30 -44,-150").Taper(54, 40, "40,-30 44,-150").Oval(0, 6, 122, 58);
        man.Pale.Shape("-84,-96 -4,-88 -4,-182 -84,-190")
            .Shape("84,-96 4,-88 4,-182 84,-190")
            .Deep.Repeat(6, (cut, i) => cut.Line(3, (-74, -108 - i * 13), (-16, -104 - i * 13)).Line(3, (16, -104 - i * 13), (70, -108 - i * 13)));
        man.Body.Taper(36, 26, "-100,-6 ~-120,-80 -88,-138").Pale.Oval(-86, -142, 15);
        if (drinks)
            man.Body.Taper(36, 26, "100,-6 ~130,-60 46,-52").Flame.Box(22, -78, 34, 34, 8);
        else
            man.Body.Taper(36, 26, "100,-6 ~120,-80 88,-138").Pale.Oval(86, -142, 15);
        return man.Tone(.05f).Oval(0, 0, 78, 72).Tone(.2f).Ring(0, 4, 46, 7).Accent.Ring(0, 4, 42, 5);
    }

    /// <summary>A page on its way over.</summary>
    public static Cut TurningLeaf() => new Cut().Pale.Shape("2,-90 46,-78 40,-172 2,-184").Deep.Line(2, "6,-92 44,-80");

    /// <summary>A child, from above; and when it has heard something.</summary>
    public static Cut Child(bool looksUp)
    {
        var child = new Cut().Oval(0, 0, 62, 34);
        return looksUp
            ? child
                .Pale.Oval(0, 4, 38, 42)
                .Tone(-1)
                .Oval(-14, 8, 8, 11)
                .Oval(14, 8, 8, 11)
                .Oval(0, -16, 7, 5)
                .Body.Shape("~-40,16 ~0,58 ~40,16 24,34 0,40 -24,34")
            : child.Tone(.03f).Oval(0, 2, 42, 44).Tone(.2f).Repeat(5, (cut, i) => cut.Line(3, (i * 14 - 28, 30), (i * 9 - 18, -24)));
    }

    static Cut Leaf() => new Cut().Pale.Box(-26, -34, 52, 68, 2).Deep.Repeat(4, (cut, i) => cut.Line(2, (-18, 20 - i * 12), (18, 20 - i * 12)));
}
