namespace Lantern.Art;

/// <summary>What travels: the surgeon's ship, her lead and her log, and the coast train.</summary>
public static class Ep6Voyage
{
    /// <summary>A boat on a painter, with somebody in it who is not on the list.</summary>
    public static Cut Dinghy() =>
        new Cut()
            .Put(People.Roro.Draw(Pose.SittingOnFloor), 14, 14, .62f, flip: true)
            .Shape("-84,40 ~-50,-6 60,-8 76,30 ~0,22")
            .Accent.Line(3, "-82,38 ~-170,26 ~-250,56 -310,120");

    /// <summary>The lead hangs at 0,0, and its line has a red rag at every fathom.</summary>
    public static Cut Lead(float line) =>
        new Cut()
            .Pale.Line(3, $"0,50 0,{line}")
            .Accent.Repeat((int)line / 70 - 1, (cut, i) => cut.Shape($"0,{110 + i * 70} 24,{100 + i * 70} 0,{94 + i * 70}"))
            .Flame.Shape("-13,0 13,0 6,48 -6,48")
            .Ring(0, 53, 6, 3);

    /// <summary>A very small stage, lit and waiting.</summary>
    public static Cut Stage() =>
        new Cut()
            .Tone(.85f)
            .Box(-150, 0, 300, 170)
            .Accent.Pair(new Cut().Accent.Shape("20,170 156,170 156,0 116,0 128,56 ~70,100"))
            .Accent.Repeat(5, (border, i) => border.Oval(i * 62 - 124, 168, 34, 18))
            .Flame.Box(-170, 170, 340, 14)
            .Box(-166, 0, 10, 172)
            .Box(156, 0, 10, 172)
            .Repeat(7, (cut, i) => cut.Oval(i * 44 - 132, -6, 6))
            .Deep.Shape("-24,0 ~-20,22 ~0,30 ~20,22 24,0");

    /// <summary>Lies open; 0,0 is the foot of its spine.</summary>
    public static Cut Logbook() =>
        new Cut()
            .Accent.Box(-760, -16, 1520, 776, 14)
            .Pair(new Cut().Tone(.86f).Shape("2,0 ~200,14 740,4 740,744 ~200,760 2,736").Shade.Repeat(15, (page, i) => page.Box(30, 50 + i * 44, 680, 2)))
            .Accent.Box(-620, 16, 3, 728)
            .Box(-560, 16, 2, 728);

    public static Cut Longhand(int strokes) =>
        new Cut().Line(2, string.Join(' ', Enumerable.Range(0, strokes * 2).Select(i => $"~{i * 11 - i % 2 * 6},{i % 2 * (10 + i * 7 % 5 * 3)}")));

    /// <summary>All that is seen of a train at night.</summary>
    public static Cut LitWindows() => new Cut().Repeat(9, (train, i) => train.Flame.Box(i * 64 - 280 + i / 3 * 26, 0, 44, 26, 5));

    /// <summary>A lamp on the wall of a tunnel, rushing by.</summary>
    public static Cut TunnelLamp() =>
        new Cut().Repeat(7, (glow, i) => glow.Tone(.1f + i * .1f).Oval(0, 0, 460 - i * 62, 270 - i * 40)).Flame.Oval(0, 0, 60, 10).Pale.Oval(0, 0, 30, 5);

    /// <summary>Its window, and the two friends in it, black against what passes.</summary>
    public static Cut CarriageInTheDark() =>
        new Cut()
            .Put(Carriage(), -220, -160)
            .Put(People.Zizuvuraz.Draw(Pose.Seated), -470, -122, .84f)
            .Put(People.Rizadavu.Draw(Pose.Seated), 30, -122, .84f, flip: true)
            .Tone(.01f)
            .Box(-960, -540, 1920, 380)
            .Box(-960, 302, 1920, 238)
            .Box(-960, -540, 250, 1080)
            .Box(170, -540, 790, 1080)
            .Within(-960, -540, 1920, 1080);

    /// <summary>The last carriage, its side one great window, its platform to the right.</summary>
    public static Cut Carriage() =>
        new Cut()
            .Box(-500, 0, 1130, 46)
            .Box(-500, 0, 110, 420)
            .Box(390, 0, 110, 420)
            .Shape("-530,400 620,400 640,384 ~600,440 ~300,462 ~-300,462 ~-500,444")
            .Box(-300, 455, 600, 34, 12)
            .Repeat(4, (roof, i) => roof.Box(i * 150 - 236, 480, 22, 28, 8))
            .Put(Banister(124, 0, 130), 502, 44)
            .Line(6, "620,40 620,400")
            .Pair(new Cut().Shape("392,402 300,402 ~366,376 392,310"))
            .Box(-1100, 0, 540, 444, 20)
            .Box(-580, 20, 100, 14)
            .Flame.Box(-490, 24, 980, 3)
            .Box(-474, 200, 56, 130, 26)
            .Box(418, 200, 56, 130, 26)
            .Box(-700, 200, 90, 150, 10)
            .Accent.Oval(646, 120, 15, 20);

    /// <summary>It faces right.</summary>
    public static Cut Bench() =>
        new Cut().Box(-70, 0, 130, 96).Accent.Box(-66, 92, 150, 36, 16).Box(-84, 110, 44, 220, 20).Body.Line(5, "-84,400 40,410 46,430");

    public static Cut Wheel() => new Cut().Ring(0, 0, 50, 12).Oval(0, 0, 13).Repeat(4, (wheel, i) => wheel.Put(new Cut().Box(-48, -3, 96, 6), turn: i * 45));
}
