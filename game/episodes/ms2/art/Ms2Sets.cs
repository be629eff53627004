using SkiaSharp;

namespace Lantern.Art;

/// <summary>The film's sets, in pixels from the middle of its lower edge. Their tones are places on the scale.</summary>
public static class Ms2Sets
{
    public const float Half = 570;
    public const float High = 810;

    /// <summary>The height of the bridge to the mill.</summary>
    public const float Deck = 190;

    /// <summary>From one sprocket hole to the next.</summary>
    public const float Pitch = 120;

    public static Cut Mill() =>
        Sky(.96f, .7f)
            .Repeat(6, (town, i) => town.Put(Town.House(300, 620 + i % 3 * 130, i, 0, (Roof)(i % 3)).Silhouette(.62f), -520 + i * 130, Deck, .56f))
            .Repeat(5, (town, i) => town.Put(Town.House(340, 520 + i % 2 * 90, i + 9, 0, (Roof)(i % 3)).Silhouette(.36f), -480 + i * 150, Deck, .5f))
            .Tone(.14f)
            .Shape("130,190 130,470 240,540 240,470 350,540 350,470 460,540 460,470 570,540 570,190")
            .Shape("196,480 206,680 236,680 246,480")
            .Shape("350,480 358,620 384,620 392,480")
            .Tone(.7f)
            .Repeat(7, (mill, i) => mill.Box(160 + i * 58, 406, 28, 44))
            .Tone(.03f)
            .Box(-Half, 0, 2 * Half, Deck)
            .Repeat(4, (bridge, i) =>
                bridge.Put(
                    new Cut().Tone(.62f).Shape("-110,0 ~-80,100 ~0,140 ~80,100 110,0").Tone(.8f).Box(-70, 20, 110, 4).Box(-30, 44, 100, 3),
                    -420 + i * 280
                )
            );

    public static Cut Smoke() => new Cut().Tone(.45f).Repeat(5, (smoke, i) => smoke.Oval(-i * i * 9, 10 + i * 20, 16 + i * 11, 12 + i * 6)).Fuse();

    public static Cut Kitchen() =>
        Sky(.42f, .42f)
            .Tone(.36f)
            .Repeat(15, (wall, i) => wall.Box(-560 + i * 78, 0, 30, High))
            .Tone(.72f)
            .Shape("-40,690 80,690 560,130 560,60 -380,60")
            .Tone(.16f)
            .Box(-Half, 0, 2 * Half, 70)
            .Tone(.03f)
            .Box(17, 740, 6, 70)
            .Pale.Oval(20, 686, 24)
            .Tone(.03f)
            .Shape("-70,686 ~-30,730 20,748 ~70,730 110,686")
            .Put(Furniture.Chair().Silhouette(.05f), -336, 10, 1.4f)
            .Put(Portrait(), -400, 560);

    public static Cut Iris() =>
        Sky(0, 0)
            .Tone(.3f)
            .Oval(0, 400, 368)
            .Tone(.7f)
            .Oval(0, 400, 360)
            .Repeat(12, (rays, i) => rays.Put(new Cut().Tone(.8f).Shape("0,0 -44,356 44,356"), 0, 400, turn: i * 30));

    public static Cut Workshop() =>
        Sky(.2f, .3f)
            .Tone(.92f)
            .Shape("-400,120 -400,620 -60,760 280,620 280,120")
            .Tone(.2f)
            .Repeat(4, (bars, i) => bars.Box(-268 + i * 136, 120, 7, 640))
            .Box(-400, 560, 680, 7)
            .Tone(.5f)
            .Shape("-400,120 280,120 570,0 -570,0")
            .Repeat(5, (planks, i) =>
                planks
                    .Tone(.08f + i % 2 * .36f)
                    .Shape($"{400 + i * 34},60 {428 + i * 34},60 {350 + i * 40},{700 - i % 3 * 50} {324 + i * 40},{696 - i % 3 * 50}")
            )
            .Tone(.03f)
            .Box(-150, 210, 248, 22)
            .Line(14, "-20,50 60,210")
            .Line(14, "90,50 10,210");

    /// <summary>The queue winds away over the snow.</summary>
    public static Cut Yard()
    {
        var yard = Sky(.6f, .2f)
            .Pale.Oval(330, 690, 44)
            .Tone(.26f)
            .Shape("-570,0 -570,420 ~-200,470 ~150,560 ~400,540 570,500 570,0")
            .Tone(.42f)
            .Shape("-570,0 -570,250 ~0,270 ~300,330 570,400 570,0")
            .Tone(.04f)
            .Shape("-570,40 -570,810 -420,810 -130,600 -170,600 -170,40")
            .Tone(.9f)
            .Box(-480, 40, 270, 490)
            .Shape("-480,40 -210,40 200,0 -540,0");
        for (var i = 21; i >= 0; i--)
        {
            var size = 1 / (1.25f + i * .36f);
            yard.Put(Ms2Aberdeem.Dead[i % 5].Draw(Pose.Idle), 250 + 230 * MathF.Sin(i * .42f - .6f) * (1 - i / 30f), 600 - 660 * size, size, flip: i < 7);
        }
        return yard;
    }

    public static Cut Showroom()
    {
        const string lid = "-46,0 46,0 80,340 44,470 -44,470 -80,340";
        var upright = new Cut().Tone(.1f).Shape(lid).Put(new Cut().Tone(.3f).Shape(lid), 0, 22, .86f);
        return Sky(.56f, .8f)
            .Tone(.4f)
            .Box(-Half, 0, 2 * Half, 120)
            .Repeat(5, (row, i) => row.Put(upright, -470 + i * 175, 116, 1.3f - i * .13f, turn: i % 2 * 4 - 2));
    }

    public static Cut Spotlight() => Sky(.36f, .14f).Tone(.7f).Shape("-40,810 220,810 570,300 570,60 -540,60").Tone(.92f).Oval(0, 60, 560, 56);

    public static Cut Sunrise() =>
        Sky(.9f, .72f)
            .Repeat(9, (rays, i) => rays.Put(new Cut().Tone(.95f).Shape("0,0 -90,900 90,900"), 80, 330, turn: i * 24 - 96))
            .Tone(1)
            .Oval(80, 330, 250)
            .Tone(.06f)
            .Shape("-570,0 -570,60 ~-300,86 ~100,96 570,86 570,0")
            .Put(Woods.Bough(420, 3, leaves: true).Silhouette(.06f), -570, 640)
            .Put(Woods.Grasses(1100, 40, 2).Silhouette(.06f), 0, 70);

    public static Cut Evening() =>
        Sky(1, .56f)
            .Put(Graveyard.Church().Silhouette(.6f), -400, 130, .55f)
            .Put(Nature.Tree(620, 9, -.4f, 6, .3f).Silhouette(.06f), 400, 120)
            .Tone(.04f)
            .Shape("-570,0 -570,110 ~-200,146 ~200,140 570,120 570,0")
            .Box(-50, 226, 620, 8)
            .Box(-50, 180, 620, 6)
            .Repeat(5, (fence, i) => fence.Box(-44 + i * 150, 110, 12, 132));

    /// <summary>Black, all round the picture.</summary>
    public static Cut Gate()
    {
        using var all = new Cut().Box(-980, -240, 1960, 1120).Scraps[0].Path;
        using var picture = new Cut().Box(6 - Half, 6, 2 * Half - 12, High - 12, 40).Scraps[0].Path;
        return new Cut().Tone(-1).Add(all.Op(picture, SKPathOp.Difference));
    }

    public static Cut Sprockets() => new Cut().Tone(.22f).Repeat(9, (strip, i) => strip.Box(-24, 70 + i * Pitch, 48, 36, 8));

    /// <summary>With a band of crape, although he is at table.</summary>
    static Cut Portrait() =>
        new Cut()
            .Tone(.03f)
            .Oval(0, 90, 70, 88)
            .Tone(.75f)
            .Oval(0, 90, 56, 74)
            .Tone(.2f)
            .Oval(0, 104, 22, 28)
            .Oval(0, 50, 38, 28)
            .Tone(.03f)
            .Line(16, "10,168 66,110");

    /// <summary>Fills the picture, in bands from one tone below to another above.</summary>
    static Cut Sky(float low, float top) =>
        new Cut().Repeat(81, (sky, i) => sky.Tone(float.Lerp(low, top, i / 80f)).Box(-Half, i * 10, 2 * Half, MathF.Min(12, High - i * 10)));
}
