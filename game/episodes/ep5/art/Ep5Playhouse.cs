namespace Lantern.Art;

/// <summary>The dreamt den, the stage that it leads to, and what hangs behind that stage.</summary>
public static class Ep5Playhouse
{
    /// <summary>Three berths, with their covers thrown back and a lamp left burning.</summary>
    public static Cut EmptyBunks() =>
        new Cut()
            .Box(-190, 0, 18, 620)
            .Box(172, 0, 18, 620)
            .Shape("-250,664 ~-190,628 -190,604 190,604 ~190,628 250,664 ~150,648 0,700 ~-150,648")
            .Repeat(3, (bunks, i) => bunks.Put(Berth(), 0, 40 + i * 190, flip: i == 1));

    /// <summary>An opium pipe as long as a boat; 0,0 lies under its bowl.</summary>
    public static Cut Pipe() =>
        new Cut()
            .Line(30, "-1000,150 170,20")
            .Flame.Repeat(4, (bands, i) => bands.Line(6, $"{-800 + i * 300},{143 - i * 33.3f} {-803 + i * 300},{113 - i * 33.3f}"))
            .Oval(0, 156, 36, 14)
            .Body.Shape("-20,40 20,36 24,70 ~84,96 ~76,140 40,154 -40,154 ~-76,140 ~-84,96 -24,72")
            .Accent.Line(7, "-78,116 ~0,106 78,116")
            .Line(3, "130,20 130,-50")
            .Shape("130,-44 144,-110 116,-110")
            .Lamp(0, 170, 260);

    public static Cut Poppy(float h) =>
        new Cut()
            .Taper(10, 5, $"0,0 ~16,{h * .4f} ~-8,{h * .8f} 0,{h}")
            .Oval(0, h + 30, 32, 36)
            .Shape($"-8,{h + 60} -28,{h + 82} -12,{h + 76} 0,{h + 86} 12,{h + 76} 28,{h + 82} 8,{h + 60}")
            .Shape($"10,{h * .2f} 40,{h * .26f} 38,{h * .31f} 70,{h * .36f} 62,{h * .4f} 90,{h * .52f} ~30,{h * .4f}");

    /// <summary>The beasts' ancestor: a sheep, in an oval frame.</summary>
    public static Cut Ancestor() =>
        new Cut()
            .Oval(0, 0, 74, 92)
            .Flame.Ring(0, 0, 66, 7, 84)
            .Pale.Repeat(7, (wool, i) => wool.Oval(MathF.Cos(i * .9f) * 24 - 4, MathF.Sin(i * .9f) * 34 - 6, 21))
            .Oval(-4, -6, 24)
            .Tone(.4f)
            .Shape("-8,30 ~18,28 ~46,-2 ~34,-16 ~0,-4")
            .Oval(-18, 18, 15, 6)
            .Deep.Oval(16, 14, 3);

    /// <summary>A cradle with a hood; its child is never seen.</summary>
    public static Cut Cradle() =>
        new Cut()
            .Line(9, "-90,22 ~0,4 90,22")
            .Line(8, "-44,10 -36,60")
            .Line(8, "44,10 36,60")
            .Pale.Oval(-10, 122, 66, 16)
            .Body.Shape("-86,124 ~-66,62 ~0,48 ~66,62 88,124 ~84,190 16,222 24,124")
            .Accent.Line(6, "-84,120 22,120 16,218");

    /// <summary>A rope from the flies with its sandbag; it hangs from 0,0.</summary>
    public static Cut Sandbag(float drop) =>
        new Cut().Line(4, $"0,0 0,{-drop}").Put(new Cut().Shape("-14,6 14,6 6,-8 ~28,-36 ~26,-84 ~0,-92 ~-26,-84 ~-28,-36 -6,-8"), 0, -drop);

    /// <summary>A painted fir on its brace.</summary>
    public static Cut FirFlat() =>
        new Cut()
            .Box(-10, 0, 20, 90)
            .Line(6, "10,220 130,0 0,3")
            .Repeat(5, (fir, i) => fir.Shape($"{i * 22 - 130},{70 + i * 84} {130 - i * 22},{70 + i * 84} 0,{240 + i * 74}"));

    /// <summary>The rabbit of the bedtime story, cut out and stuck on a pole.</summary>
    public static Cut RabbitFlat() =>
        new Cut()
            .Box(-4, 0, 8, 260)
            .Oval(0, 280, 96, 44)
            .Oval(-54, 274, 52)
            .Oval(-112, 304, 20)
            .Oval(108, 322, 42, 29)
            .Line(44, "60,290 100,318")
            .Taper(38, 12, "-60,250 ~-110,226 -180,214")
            .Taper(24, 10, "60,264 ~110,250 160,226")
            .Shape("100,340 ~84,400 30,450 ~48,386")
            .Shape("88,336 ~50,376 -6,396 ~30,346")
            .Fuse()
            .Accent.Oval(118, 328, 6);

    /// <summary>A cone of limelight and its pool, for paper of no tone.</summary>
    public static Cut Limelight(float aside) =>
        new Cut()
            .Tone(.56f)
            .Shape($"-215,0 {aside - 22},760 {aside + 22},760 215,0")
            .Tone(.7f)
            .Shape($"-170,0 {aside - 12},760 {aside + 12},760 170,0")
            .Tone(.8f)
            .Oval(0, 0, 216, 44)
            .Tone(.96f)
            .Oval(0, 0, 172, 32);

    /// <summary>Curtains parted on a lit gauze, and on it the shadow of a very large child who sits up in bed.</summary>
    public static Cut Listener() =>
        new Cut()
            .Flame.Box(-620, 0, 1240, 560)
            .Tone(.64f)
            .Shape("-260,0 -260,100 ~-150,128 ~-30,124 ~70,214 ~170,150 300,150 560,130 560,0")
            .Shape("270,120 ~290,200 ~330,236 ~400,230 ~436,180 450,120")
            .Oval(346, 312, 92, 88)
            .Oval(254, 296, 14)
            .Shape("266,366 ~340,442 ~460,430 540,326 ~470,360 430,300")
            .Oval(544, 312, 20)
            .Taper(48, 26, "350,196 ~270,170 190,200")
            .Oval(176, 206, 22)
            .Box(560, 0, 22, 220)
            .Oval(571, 236, 22)
            .Box(-276, 0, 20, 250)
            .Oval(-266, 266, 22)
            .Fuse()
            .Put(StageCurtain(560, 740), -990, 740)
            .Put(StageCurtain(560, 740), 990, 740, flip: true)
            .Put(Dimmed(new Cut().Accent.Box(-990, 520, 1980, 230).Box(-990, 0, 380, 540).Box(610, 0, 380, 540)))
            .Put(Folds(330, 730), -780, 740)
            .Put(Folds(330, 730), 820, 740)
            .Put(Dimmed(Valance(1980, 90, 9)), 0, 570)
            .Put(Dimmed(new Cut().Accent.Box(-990, 568, 1980, 182)));

    static Cut Berth() =>
        new Cut().Box(-180, 0, 360, 20).Pale.Oval(-122, 36, 42, 17).Accent.Shape("10,20 ~60,48 ~130,40 166,20 150,-50 110,-24 70,-66 ~40,-20");
}
