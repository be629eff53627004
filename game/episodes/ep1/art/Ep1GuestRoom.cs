namespace Lantern.Art;

/// <summary>Anna's room.</summary>
public static class Ep1GuestRoom
{
    public static readonly Mood Sliced = new(0x070C10, 0x22404C, 0x9DB6AC, 0xEEF3DC, 0xB8342E, 0xFFC96B, 0x86B8D4);

    /// <summary>Tall, and boarded over but for a few gaps. There is a crow at one of them.</summary>
    public static Cut BoardedWindow() =>
        new Cut()
            .Box(-176, -16, 352, 632)
            .Sky.Box(-156, 0, 312, 596)
            .Put(Crow(Bird.Pecks).Silhouette(-.2f), 30, 300, 1.1f)
            .Body.Box(-4, 0, 8, 596)
            .Repeat(6, (cut, i) => cut.Put(Board(), i * 13 % 20 - 10, 34 + i * 104 + (i > 2 ? 22 : 0), turn: i * 5 % 9 - 4));

    /// <summary>A dressing table under a mirror much too large for it, which shows nobody.</summary>
    public static Cut BlindMirror() =>
        new Cut()
            .Repeat(20, (cut, i) => cut.Put(Volute(17, 5), 208 * MathF.Cos(i * MathF.Tau / 20), 440 + 278 * MathF.Sin(i * MathF.Tau / 20), turn: i * 18))
            .Put(Palmette(46, 8), 0, 712)
            .Oval(0, 440, 200, 270)
            .Tone(.72f)
            .Oval(0, 440, 180, 250)
            .Tone(.82f)
            .Shape("-150,330 60,668 ~20,684 -10,686 -176,420")
            .Shape("-104,250 140,596 128,614 -116,262")
            .Body.Line(2, "150,300 96,350 104,396 60,440")
            .Line(1.6f, "96,350 50,338")
            .Box(-30, 140, 60, 40)
            .Put(Table(400, 150))
            .Accent.Box(120, 162, 22, 30, 5)
            .Pale.Box(156, 162, 9, 20);

    /// <summary>A sheet on the floor, one corner lifted.</summary>
    public static Cut Sheet() =>
        new Cut().Pale.Shape("-52,0 36,0 ~50,14 66,34 -26,30").Shade.Repeat(3, (cut, i) => cut.Line(2, (-32 + i * 6, 8 + i * 7), (26 + i * 7, 8 + i * 8)));

    /// <summary>Open, at a blank page.</summary>
    public static Cut Diary() =>
        new Cut()
            .Accent.Shape("-62,0 62,0 54,28 -54,28")
            .Pair(new Cut().Pale.Shape("0,4 ~26,11 56,6 48,34 ~22,39 0,31"))
            .Shade.Line(2, "0,4 0,31")
            .Repeat(3, (cut, i) => cut.Line(2, (-44, 15 + i * 7), (-10, 15 + i * 7)));

    static Cut Board() => new Cut().Tone(.1f).Box(-204, -36, 408, 72).Deep.Oval(-178, 12, 4).Oval(-178, -14, 4).Oval(178, 12, 4).Oval(178, -14, 4);
}
