namespace Lantern.Art;

/// <summary>The nuns' bedroom.</summary>
public static class Ep2Convent
{
    /// <summary>A narrow bed seen from its foot, under a curtain that hangs like a veil.</summary>
    public static Cut VeiledBed() =>
        new Cut()
            .Tone(.66f)
            .Shape("-36,700 36,700 ~74,560 ~118,300 140,0 -140,0 ~-118,300 ~-74,560")
            .Shade.Pair(new Cut().Shade.Taper(2, 14, "24,680 ~76,380 116,0"))
            .Tone(.14f)
            .Shape("0,610 ~44,470 ~80,260 90,0 -90,0 ~-80,260 ~-44,470")
            .Body.Box(-42, 694, 84, 16, 6)
            .Tone(.6f)
            .Box(-4, 320, 8, 100)
            .Box(-26, 382, 52, 8)
            .Pale.Box(-50, 160, 100, 40, 16)
            .Shape("-72,166 72,166 94,110 94,50 -94,50 -94,110")
            .Shade.Box(-94, 50, 188, 58)
            .Body.Line(8, "-96,0 -96,140")
            .Line(8, "96,0 96,140")
            .Line(6, "-96,120 ~0,146 96,120")
            .Line(6, "-96,44 96,44")
            .Repeat(5, (bars, i) => bars.Line(4, $"{i * 32 - 64},44 {i * 32 - 64},{144 - Math.Abs(i - 2) * 6}"))
            .Oval(-96, 146, 9)
            .Oval(96, 146, 9);

    /// <summary>The bars of the tall sash. What is seen through it is painted behind.</summary>
    /// <param name="raised">Its lower half has been pushed up behind the upper.</param>
    public static Cut Sash(float w, float h, bool raised = false)
    {
        var foot = raised ? h / 2 : 0;
        return new Cut()
            .Line(20, $"{-w / 2},0 {-w / 2},{h} {w / 2},{h} {w / 2},0")
            .Box(-w / 2 - 34, -22, w + 68, 28)
            .Box(-w / 2, h / 2 - 8, w, raised ? 26 : 16)
            .Repeat(2, (bars, i) => bars.Box((i * 2 - 1) * w / 6 - 3, foot, 6, h - foot).Box(-w / 2, MathF.Max(h / 4 + i * h / 2, foot) - 3, w, 6));
    }

    /// <summary>From outside, with the candle behind it and the curtain blowing out.</summary>
    public static Cut RaisedSash() =>
        new Cut()
            .Flame.Box(-140, 0, 280, 500)
            .Shade.Box(-140, 250, 280, 250)
            .Pale.Shape("-136,250 -40,250 ~-70,150 ~-130,70 -220,30 ~-170,110")
            .Body.Line(20, "-140,0 -140,500 140,500 140,0")
            .Box(-174, -22, 348, 28)
            .Box(-140, 242, 280, 20)
            .Box(-140, 372, 280, 6)
            .Repeat(2, (bars, i) => bars.Box(i * 94 - 50, 250, 6, 250));

    /// <summary>The near wall at the left edge of the picture, and the arch that springs from it.</summary>
    public static Cut Pier() => new Cut().Shape("-9,0 176,0 176,660 196,676 196,700 ~240,810 400,909 -9,909");

    /// <summary>There is room for one bottle in the middle.</summary>
    public static Cut MedicineShelf() =>
        new Cut().Box(-110, -12, 220, 12).Pair(new Cut().Line(6, "84,-12 ~78,-44 56,-60")).Box(-98, 0, 24, 44, 5).Box(-92, 40, 12, 20).Put(Candle(46), 82, 0);
}
