using SkiaSharp;

namespace Lantern.Art;

/// <summary>What lies under the ground. Its walls are as wide as they are told, and reach from the floor to the top of the picture.</summary>
public static class Caverns
{
    /// <summary>Three ragged arches, one within the other.</summary>
    public static Cut CaveWall(float w = 1920, float h = 640, int seed = 1)
    {
        var chance = new Random(seed);
        var cut = new Cut().Tone(.34f).Repeat(5, (far, i) => far.Inlay(Dripstone(h * .7f, 8 + i * 5 % 12, -250 + i * 120 + chance.Next(40))));
        for (var i = 0; i < 3; i++)
            cut.Tone(.2f - i * .13f).Add(Without(w, h, Ragged(w * (.17f + i * .14f), h * (.66f + i * .14f), chance)));
        return cut.Repeat(26, (roof, i) =>
        {
            var (x, drop) = (w * (i + chance.NextSingle() * .6f - 12.9f) / 27, 40 + 150 * chance.NextSingle() * chance.NextSingle());
            roof.Tone(-.16f).Shape($"{x - 26},{h} {x + 26},{h} {x + 6},{h - drop * .6f} {x},{h - drop - 30}");
        });
    }

    /// <summary>Bricks, and piers that carry a vault.</summary>
    public static Cut VaultWall(float w = 1920, float h = 640, int bays = 3)
    {
        var (chance, bay) = (new Random(bays), w / bays);
        var cut = new Cut();
        for (var i = 0; i < w * h / 4200; i++)
        {
            var row = chance.Next((int)(h / 30));
            var x = -w / 2 + 70 * chance.Next((int)(w / 70) - 1) + row % 2 * 35;
            cut.Shade.Box(x, row * 30, 65, chance.Next(4) == 0 ? 25 : 2.5f, 2);
        }
        var arch = new Cut().Shape(
            $"{-bay * .42f},-9 {-bay * .42f},{h * .52f} ~{-bay * .28f},{h * .8f} 0,{h * .94f} ~{bay * .28f},{h * .8f} {bay * .42f},{h * .52f} {bay * .42f},-9"
        );
        var pier = new Cut().Tone(.04f).Add(Without(bay, h, arch.Sized(.9f))).Tone(-.1f).Add(Without(bay, h, arch));
        return cut.Repeat(bays, (wall, i) => wall.Put(pier, (i + .5f) * bay - w / 2))
            .Repeat(bays - 1, (wall, i) => wall.Lift.Box((i + .9f) * bay - w / 2, h * .48f, bay * .2f, 18));
    }

    /// <summary>A gulf: far pillars of rock, and the rope that keeps people from them.</summary>
    public static Cut Chasm(float w = 1920, float h = 640)
    {
        var chance = new Random(5);
        return new Cut()
            .Repeat(7, (cut, i) =>
            {
                var x = w * (i - 3) / 8.5f + chance.Next(-40, 40);
                cut.Tone(.34f - i % 3 * .08f).Inlay(Dripstone(h, chance.Next(14, 40), x));
            })
            .Tone(-.12f)
            .Add(Without(w, h, Ragged(w * .42f, h * .98f, chance)))
            .Repeat(8, (cut, i) => cut.Box(-w * .4f + i * w * .8f / 7 - 6, 0, 12, 132))
            .Repeat(7, (cut, i) =>
                cut.Put(
                    new Cut().Deep.Line(5, $"0,120 ~{w * .057f},92 {w * .114f},120").Line(4, $"0,66 ~{w * .057f},44 {w * .114f},66"),
                    -w * .4f + i * w * .8f / 7
                )
            );
    }

    public static Cut CaveMouth(int seed = 1)
    {
        var mouth = Ragged(170, 500, new(seed), corners: 11);
        return new Cut().Tone(.06f).Inlay(mouth).Put(new Cut().Tone(-.3f).Inlay(mouth), size: .86f);
    }

    /// <summary>Somebody left it burning.</summary>
    public static Cut LanternPost() =>
        new Cut()
            .Shape("-30,0 30,0 8,26 6,330 -6,330 -8,26")
            .Taper(8, 4, "0,326 ~-20,364 ~-62,366 -72,340")
            .Put(Items.Lantern(), -72, 250, .85f)
            .Lamp(-72, 290, 420);

    /// <summary>What has grown from the roof and from the floor, until the two met.</summary>
    static Cut Dripstone(float h, float half, float x) =>
        new Cut().Shape($"{x - 3 * half},0 ~{x - half},{h * .45f} {x - 3 * half},{h} {x + 3 * half},{h} ~{x + half},{h * .5f} {x + 3 * half},0");

    static SKPath Without(float w, float h, Cut opening) => new Cut().Box(-w / 2, 0, w, h).Scraps[0].Path.Op(opening.Scraps[0].Path, SKPathOp.Difference);

    /// <summary>An arch that nobody built.</summary>
    static Cut Ragged(float half, float h, Random chance, int corners = 19)
    {
        var points = Enumerable
            .Range(0, corners)
            .Select(i => (Angle: MathF.PI * i / (corners - 1), Far: .9f + .14f * chance.NextSingle()))
            .Select(corner => $"{half * corner.Far * MathF.Cos(corner.Angle):0},{h * corner.Far * MathF.Sqrt(MathF.Abs(MathF.Sin(corner.Angle))) - 2:0}");
        return new Cut().Shape(string.Join(' ', points));
    }
}
