namespace Lantern.Art;

/// <summary>The lighthouse from outside, and its keeper's room.</summary>
public static class Ep7Tower
{
    public static readonly Mood Slate = new(0x070B0F, 0x223846, 0x7C9CA4, 0xF6F2DC, 0xB8322A, 0xF2BC58, 0xFFD68A);
    public static readonly Mood Soup = new(0x0C0A0C, 0x2C2C38, 0xC88A44, 0xFFE8B0, 0xC8302A, 0xFFC060, 0x84A0A8);

    /// <summary>Forty years of stooping to a lamp, and an ear trumpet.</summary>
    public static readonly Figure Keeper = new()
    {
        Height = 370,
        Girth = 1.15f,
        Head = 1.12f,
        Skirt = 60,
        Stoop = 24,
        Hair = Hair.Bald,
        Marks = Marks.Buttons | Marks.Scarf,
        Features = new(Noses.Bulb, Jaw.Jutting, Eyes.Beady, Lips.Grim, Wrinkled: true),
        Hat = new(() =>
            new Cut()
                .Pale.Shape("-8,4 2,2 ~6,-18 14,-34 0,-28 -8,-34 -14,-16")
                .Body.Shape("-24,14 ~-28,34 ~0,44 ~26,34 24,22 46,14")
                .Accent.Line(4, "-23,19 23,21")
                .Body.Taper(7, 19, "-12,0 ~-34,-2 -52,22")
                .Flame.Taper(3, 13, "-12,0 ~-34,-2 -52,22")
                .Put(
                    new Cut().Shape("-10,0 10,0 ~14,15 29,32 -29,32 ~-14,15").Flame.Shape("-7,0 7,0 ~11,16 24,30 -24,30 ~-11,16").Deep.Oval(0, 30, 22, 5),
                    -50,
                    18,
                    turn: 26
                )
        ),
    };

    /// <summary>Whitewash, 1240 high up to the gallery.</summary>
    public static Cut Shaft() =>
        new Cut().Shape($"{Side(0, 1240, -1)} {Side(1240, 0, 1)}").Tone(-.1f).Repeat(26, (cut, i) => cut.Box(i * 137 % 380 - 210, 14 + i * 10, 44, 3));

    /// <summary>The red band that is wound round the shaft.</summary>
    public static Cut Bands()
    {
        var bands = new Cut();
        foreach (var y in new[] { 260, 600, 940 })
            bands.Accent.Shape($"{Side(y, y + 120, -1)} ~0,{y + 160} {Side(y + 260, y + 140, 1)} ~0,{y + 44}");
        return bands;
    }

    /// <summary>The side of the shaft that is turned from the light, as a place in a picture where it stands at x,y.</summary>
    public static string ShadedSide(float x, float y) =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, 26)
                .Select(i => i < 13 ? (Up: i * 1240 / 12f, Part: .5f) : (Up: (25 - i) * 1240 / 12f, Part: 1))
                .Select(at => $"{x + at.Part * Half(at.Up)},{y - at.Up}")
        );

    /// <summary>The gallery and the cage of glass, with the cold lamp in it.</summary>
    public static Cut Crown() =>
        new Cut()
            .Shape("-132,-50 132,-50 ~150,-16 200,0 200,14 -200,14 -200,0 ~-150,-16")
            .Put(Banister(780), -195, 14, .5f)
            .Tone(.7f)
            .Box(-120, 14, 240, 170)
            .Put(Ep7Lamp.Head(20, lit: false), 0, 110, .34f)
            .Body.Box(-8, 14, 16, 70)
            .Repeat(5, (cut, i) => cut.Box(i * 60 - 123, 14, 6, 172))
            .Shape("-146,180 146,180 ~104,232 ~30,264 0,300 ~-30,264 ~-104,232")
            .Put(Crow(), 0, 296, .5f);

    public static Cut Door(bool open) =>
        open
            ? PlankDoor(200, 450, open: true)
            : PlankDoor(200, 450).Pale.Box(-46, 250, 92, 66, 3).Deep.Repeat(3, (cut, i) => cut.Box(-34, 296 - i * 16, 68 - i * 12, 4));

    /// <summary>A wicker man lashed to the top of a pole.</summary>
    public static Cut OnPole(Cut man) => Pole().Put(man, 0, 110);

    public static Cut Pole() => new Cut().Taper(16, 9, "0,0 0,400").Line(7, "-40,0 0,80 40,0");

    /// <summary>One tree, all of whose strength has gone into a bough that points at the window.</summary>
    public static Cut GongTree() => Twigs().Put(Trunk());

    public static Cut Trunk() =>
        new Cut()
            .Shape("-130,-20 ~-62,30 ~-50,150 ~-66,280 ~-34,370 -6,440 ~14,370 ~30,280 ~44,140 ~62,30 140,-20")
            .Taper(74, 6, "-10,270 ~120,356 ~300,350 ~500,352 ~620,392 740,380")
            .Fuse()
            .Tone(.6f)
            .Line(4, "484,338 488,366")
            .Line(4, "496,339 500,368");

    public static Cut Twigs() =>
        new Cut()
            .Put(Tree(430, 9, .3f, 6, .2f).Leaning(.5f), -24, 330, 1.1f)
            .Put(Tree(300, 4, 0, 5, .3f), -40, 290, turn: 52)
            .Put(Tree(190, 7, 0, 5, .3f), 300, 350, turn: -30)
            .Put(Tree(130, 3, 0, 4, .3f), 580, 376, turn: -34);

    /// <summary>It hangs from its 0,0.</summary>
    public static Cut HungGong() =>
        new Cut().Accent.Line(8, "0,14 0,-14 -8,-96").Line(8, "0,-14 8,-96").Body.Oval(0, -150, 71).Put(Ep7HillItems.Dish(), 0, -150, 1.35f);

    public static Cut Pane() =>
        new Cut()
            .Box(-150, -14, 300, 20)
            .Shape("-134,0 134,0 134,230 ~96,316 ~0,352 ~-96,316 -134,230")
            .Sky.Shape("-116,8 116,8 116,226 ~82,302 ~0,334 ~-82,302 -116,226")
            .Body.Box(-116, 250, 232, 5)
            .Box(-2, 250, 5, 86);

    /// <summary>What is seen of him over his sill.</summary>
    public static Cut KeeperAtSill()
    {
        var (whole, bust) = (Keeper.Draw(Pose.Idle), new Cut());
        using var above = new Cut().Box(-200, 190, 400, 400).Scraps[0].Path;
        foreach (var scrap in whole.Scraps.Where(scrap => scrap.Path.Bounds.Bottom > 190))
            bust.Scraps.Add(scrap.Path.Bounds.Top >= 190 ? scrap : scrap with { Path = scrap.Path.Op(above, SkiaSharp.SKPathOp.Intersect) ?? scrap.Path });
        return bust.Raised(-190);
    }

    /// <summary>Pot-bellied, with the soup on it.</summary>
    public static Cut SoupStove() =>
        new Cut()
            .Line(30, "-40,170 ~-90,200 -100,270 -100,900")
            .Pair(new Cut().Taper(18, 8, "36,50 ~62,26 68,0"))
            .Oval(0, 110, 76, 80)
            .Box(-72, 178, 150, 14, 4)
            .Flame.Box(-30, 76, 70, 62, 16)
            .Body.Repeat(3, (cut, i) => cut.Box(i * 17 - 14, 74, 5, 66))
            .Put(Pot(), 14, 192)
            .Lamp(4, 106, 300, .7f);

    /// <summary>One course of a round wall, which bows by so much in the middle of the picture.</summary>
    public static Cut Course(int row, float bow) =>
        new Cut()
            .Shade.Line(3, $"100,0 ~400,{bow * .7f:0} ~960,{bow:0} ~1520,{bow * .7f:0} 1820,0")
            .Repeat(14, (cut, i) =>
            {
                var angle = (i + .5f + row % 2 * .5f) / 14.5f * MathF.PI;
                cut.Box(960 - 860 * MathF.Cos(angle), bow * MathF.Sin(angle), 3, 62);
            });

    /// <summary>Half a turn of it, seen from below; it hangs from 0,0 in the middle of the ceiling.</summary>
    public static Cut WindingStair()
    {
        var stair = new Cut();
        for (var step = 0; step < 30; step++)
        {
            var (from, to) = (Edge(step), Edge(step + 1));
            stair
                .Tone(step % 2 * -.05f)
                .Shape($"{from.X:0},{from.Y - 34:0} {from.X:0},{to.Y:0} {to.X:0},{to.Y:0} {to.X:0},{to.Y - 34:0}")
                .Line(4, from, (from.X, from.Y + 110))
                .Line(8, (from.X, from.Y + 110), (to.X, to.Y + 110));
        }
        return stair;

        static (float X, float Y) Edge(int step) => (900 * float.CosPi(step / 30f), step * 11 - 340 + 60 * float.SinPi(step / 30f));
    }

    /// <summary>Bolted shut, with the lake in it.</summary>
    public static Cut Porthole() =>
        new Cut()
            .Oval(0, 0, 232)
            .Sky.Oval(0, 0, 200)
            .Shade.Shape("-198,-20 ~-130,26 ~-50,-8 ~40,-20 ~140,6 198,-20")
            .Shape("-180,86 ~-130,64 ~-80,96 ~-30,66 ~30,100 ~80,72 ~130,104 180,86 ~140,170 0,199 ~-140,170")
            .Put(Rain(260, 330), 0, -150)
            .Flame.Ring(0, 0, 202, 6)
            .Put(Carvings.Wreath(16, _ => new Cut().Flame.Oval(0, 219, 5)));

    public static Cut Pail() => new Cut().Shape("-34,0 34,0 46,76 -46,76").Ring(0, 76, 44, 4, 40).Flame.Oval(0, 76, 40, 7);

    public static Cut Drop() => new Cut().Flame.Shape("0,26 ~-9,2 ~0,-8 ~9,2");

    static float Half(float y) => 130 + 130 * MathF.Pow(MathF.Max(0, 1 - y / 1240), 1.8f);

    static string Side(float from, float to, float part) =>
        string.Join(' ', Enumerable.Range(0, 13).Select(i => float.Lerp(from, to, i / 12f)).Select(y => $"{part * Half(y)},{y}"));
}
