namespace Lantern.Art;

/// <summary>The living room, where somebody once gave recitals.</summary>
public static class Ep1Parlour
{
    /// <summary>A great window whose two casements stand open. It has no glass: the yard is seen through it.</summary>
    public static Cut Casements(float w = 480, float h = 560) =>
        new Cut()
            .Box(-w / 2 - 30, -20, w + 60, 24)
            .Box(-w / 2 - 12, 0, 16, h)
            .Box(w / 2 - 4, 0, 16, h)
            .Box(-w / 2, h * .68f, w, 12)
            .Repeat(5, (cut, i) => cut.Box((i - 2) * w / 6 - 2, h * .68f, 4, h * .32f))
            .Box(-w / 2, h * .84f, w, 4)
            .Put(Casement(h * .68f), -w / 2)
            .Put(Casement(h * .68f), w / 2, flip: true)
            .Put(Animals.Feather(), 60, 8, .7f, turn: 70)
            .Put(Animals.Feather(), 130, 8, .6f, turn: -60);

    /// <summary>A gilt chair for a listener who looks to the left.</summary>
    public static Cut RecitalChair() =>
        new Cut()
            .Taper(11, 5, "-46,100 ~-54,60 ~-44,24 -52,0")
            .Taper(11, 6, "42,100 ~44,50 62,0")
            .Taper(11, 8, "42,96 ~46,170 ~58,220 72,250")
            .Oval(74, 252, 9)
            .Box(-54, 94, 104, 14, 4)
            .Accent.Shape("-54,106 40,106 ~34,122 ~-10,127 ~-48,122")
            .Shape("42,150 ~32,170 ~40,216 60,238 ~48,196");

    /// <summary>What a great many crows leave on a floor.</summary>
    public static Cut Moult(float w = 1300, float depth = 130)
    {
        var random = new Random(3);
        return new Cut().Repeat(46, (cut, _) =>
            cut.Put(
                new Cut().Shape("-22,0 ~-4,5 22,1 ~0,-4").Line(1.4f, "-32,-1 -20,0"),
                (random.NextSingle() - .5f) * w,
                random.NextSingle() * depth,
                turn: random.Next(-24, 24)
            )
        );
    }

    static Cut Casement(float h) =>
        new Cut().Line(8, $"0,4 96,22 96,{h - 26} 0,{h}").Line(3.4f, $"0,{h / 3} 96,{h / 3 + 6}").Line(3.4f, $"0,{h * .67f} 96,{h * .67f - 8}");
}
