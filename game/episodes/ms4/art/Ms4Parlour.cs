namespace Lantern.Art;

/// <summary>The bier and the book.</summary>
public static class Ms4Parlour
{
    public static readonly Held ShutBook = new(() =>
        new Cut().Accent.Box(-6, -34, 62, 82, 4).Pale.Box(52, -30, 6, 74).Flame.Box(40, 0, 22, 12, 2).Ring(22, 10, 12, 2)
    );

    /// <summary>Too high for a child to see more than a face and two shoes.</summary>
    public static Cut Bier() =>
        new Cut()
            .Put(TallCandle(), 84, 40)
            .Put(TallCandle(), 124, 10)
            .Put(Father(), -136, 324, 1.45f)
            .Put(Shoe(), 172, 296, 1.15f, turn: 8)
            .Put(Shoe(), 206, 296, 1.15f, turn: -10)
            .Body.Shape("-110,300 ~-80,326 ~0,336 ~80,316 150,300")
            .Pale.Shape("-30,330 ~-18,348 -2,358 ~2,344 10,332")
            .Pale.Shape("-244,20 244,20 222,232 -222,232")
            .Repeat(16, (lace, i) => lace.Pale.Oval(-229 + i * 30.5f, 22, 16).Shade.Oval(-229 + i * 30.5f, 22, 4))
            .Repeat(6, (pall, i) => pall.Taper(1, 5, $"{-180 + i * 72},200 {-200 + i * 80},44"))
            .Accent.Shape("-226,234 226,234 228,196 ~152,170 76,200 ~0,170 -76,200 ~-152,170 -228,196")
            .Body.Shape("-212,232 212,232 226,296 234,306 -234,306 -226,296")
            .Flame.Repeat(3, (coffin, i) => coffin.Line(3.5f, $"{i * 140 - 162},276 ~{i * 140 - 140},256 {i * 140 - 118},276"));

    /// <summary>It leans out from the wall, under black crape.</summary>
    public static Cut CoveredMirror() =>
        new Cut()
            .Flame.Shape("-226,0 226,0 190,300 ~110,326 ~40,352 0,384 ~-40,352 ~-110,326 -190,300")
            .Shade.Line(5, "-212,0 -178,292")
            .Line(5, "212,0 178,292")
            .Tone(.4f)
            .Shape("-196,0 196,0 168,290 -168,290")
            .Body.Shape("-200,306 ~-100,312 ~0,300 ~100,312 200,306 ~204,230 ~150,120 110,-10 -190,-10 ~-176,110 ~-204,220")
            .Lift.Repeat(4, (crape, i) => crape.Taper(7, 1, $"-190,296 ~{-80 + i * 6},{266 - i * 44} ~{70 - i * 6},{266 - i * 46} 190,296"));

    /// <summary>High on the wall, at ten past four, its pendulum hanging straight.</summary>
    public static Cut StoppedClock() =>
        new Cut()
            .Shape("0,380 ~24,410 44,420 44,490 64,500 62,590 ~34,618 0,640 ~-34,618 -62,590 -64,500 -44,490 -44,420 ~-24,410")
            .Flame.Box(-2, 440, 4, 56)
            .Oval(0, 438, 14)
            .Pale.Oval(0, 544, 46)
            .Deep.Repeat(12, (dial, i) => dial.Put(new Cut().Box(-1.5f, 34, 3, 8), 0, 544, turn: i * 30))
            .Put(new Cut().Taper(5, 2, "0,0 0,38"), 0, 544, turn: -60)
            .Put(new Cut().Taper(6, 3, "0,0 0,26"), 0, 544, turn: -125);

    /// <summary>Open at its last page, which has two lines; as wide as half the screen.</summary>
    public static Cut Book() =>
        new Cut()
            .Accent.Box(-470, 0, 940, 600, 14)
            .Pale.Shape("-446,30 ~-200,40 0,20 0,580 ~-200,604 -446,584")
            .Shape("446,30 ~200,40 0,20 0,580 ~200,604 446,584")
            .Shade.Line(5, "0,22 0,578")
            .Repeat(5, (page, i) => page.Line(7, $"-396,{520 - i * 42} -50,{522 - i * 42}"))
            .Line(7, "50,522 396,520")
            .Line(7, "50,480 260,479")
            .Put(Ferryman(), -222, 110);

    /// <summary>The book's woodcut: he sits on the bank, and the birds stand round him.</summary>
    static Cut Ferryman() =>
        new Cut()
            .Put((People.Fisherman with { Hat = Hat.Cap }).Draw(Pose.SittingOnFloor).Silhouette(), -40, 14, .62f)
            .Repeat(3, (bank, i) => bank.Put(Animals.Crow().Silhouette(), i == 0 ? -120 : 40 + i * 50, 14, .6f, flip: i > 0))
            .Shape("-176,0 ~-120,16 ~100,16 176,0")
            .Line(2, "-120,-14 60,-14")
            .Line(2, "-40,-28 130,-28")
            .Ring(110, 160, 24, 3);

    /// <summary>His face, turned up. The band that holds his chin is knotted on the crown.</summary>
    static Cut Father() =>
        new Cut()
            .Pale.Shape("-38,-14 ~-38,8 ~-24,24 -10,24 4,50 ~10,30 12,24 19,26 21,23 24,25 ~34,26 ~42,12 44,-14")
            .Deep.Line(1.8f, "-12,8 ~-7,14 -11,20")
            .Line(1.6f, "21,23 22,12")
            .Taper(4, 2, "-18,22 ~-21,14 -18,4")
            .Tone(.86f)
            .Line(9, "38,20 ~20,-2 ~-14,-4 -38,6")
            .Shape("-40,6 ~-50,26 -66,34 ~-58,14")
            .Shape("-40,6 ~-58,10 -72,2 ~-56,-2");

    static Cut Shoe() => new Cut().Tone(.04f).Shape("-16,0 ~-16,26 ~-8,54 ~4,78 ~16,66 16,28 10,24 18,22 18,0").Slit.Line(2, "-8,34 ~-2,54 5,68");

    static Cut TallCandle() =>
        new Cut().Shape("-4,200 -4,300 -16,316 16,316 4,300 4,200").Pale.Box(-6, 316, 12, 76).Flame.Shape("0,394 ~-8,406 1,434 ~8,406").Lamp(0, 410, 130, .55f);
}
