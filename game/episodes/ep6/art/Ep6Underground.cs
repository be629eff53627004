namespace Lantern.Art;

/// <summary>Rock and brick under the manor: their lights, the outlines of their walls, and the ways through them.</summary>
public static class Ep6Underground
{
    public static readonly Mood Ochre = new(0x09070F, 0x2E2444, 0xB48A58, 0xFCEBB8, 0xC23A2C, 0xFFC872);
    public static readonly Mood Salt = new(0x08080F, 0x2A2E48, 0x9A98AE, 0xF8F0E0, 0xC23A2C, 0xFFC872);
    public static readonly Mood Amethyst = new(0x0A0612, 0x30204A, 0xA6728E, 0xFCE2CC, 0xC8322B, 0xFFC872);
    public static readonly Mood Lagoon = new(0x03080C, 0x0E3040, 0x4AA09A, 0xE6F8D8, 0xC8402B, 0xFFC872);
    public static readonly Mood Brick = new(0x0A060B, 0x381626, 0xB85A3C, 0xFDDFA4, 0xD0352B, 0xFFD27A);
    public static readonly Mood Soot = new(0x07080C, 0x1E2836, 0xB06C48, 0xFCE0AC, 0xC8322B, 0xFFC872, 0x9CC4CC);

    /// <summary>The outline of a wall of rock, open round x and hung with dripstones.</summary>
    public static string Grotto(float x, float half, float top, float foot, int seed)
    {
        var chance = new Random(seed);
        var rim = Enumerable
            .Range(1, 25)
            .Select(i =>
            {
                var (angle, far) = (MathF.PI * (i + chance.NextSingle() * .5f) / 26, .92f + .12f * chance.NextSingle());
                var (across, y) = (x + half * far * MathF.Cos(angle), foot - (foot - top) * far * MathF.Pow(MathF.Sin(angle), .7f));
                var drop = (foot - top) * (.06f + .22f * chance.NextSingle() * chance.NextSingle());
                return i is > 5 and < 20 && chance.Next(5) < 3
                    ? $"{across + drop * .2f:0},{y:0} {across + drop * .07f:0},{y + drop * .4f:0} {across:0},{y + drop:0} {across - drop * .16f:0},{y:0}"
                    : $"{across:0},{y:0}";
            });
        return WallRound(x, half, foot, rim);
    }

    /// <summary>The outline of a wall with a round arch in it.</summary>
    public static string Arch(float x, float half, float spring, float foot) =>
        WallRound(
            x,
            half,
            foot,
            Enumerable.Range(0, 41).Select(i => $"{x + half * MathF.Cos(MathF.PI * i / 40):0},{spring - half * MathF.Sin(MathF.PI * i / 40):0}")
        );

    static string WallRound(float x, float half, float foot, IEnumerable<string> rim) =>
        $"-700,-300 2620,-300 2620,{foot} {x + half:0},{foot} {string.Join(' ', rim)} {x - half:0},{foot} -700,{foot}";

    public static Cut Stalagmites(float w, float h, int seed)
    {
        var chance = new Random(seed);
        return new Cut().Repeat((int)(w / 34), (cut, _) =>
        {
            var (x, high) = (w * (chance.NextSingle() - .5f), h * (.2f + .8f * chance.NextSingle() * chance.NextSingle()));
            cut.Shape(
                $"{x - 14 - high * .16f},0 {x - high * .07f},{high * .45f} {x - 2},{high} {x + 3},{high} {x + high * .09f},{high * .35f} {x + 14 + high * .16f},0"
            );
        });
    }

    /// <summary>A way through the rock, paler the farther it goes.</summary>
    public static Cut Cleft(float lean = 0)
    {
        const string outline = "-112,0 -120,90 -96,150 -104,230 -62,310 -30,330 4,384 34,326 76,290 92,200 118,140 106,0";
        return new Cut()
            .Shape(outline)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Tone(.48f + i * .13f).Shape(outline), lean * i * 40, 0, .9f - i * .15f))
            .Leaning(lean);
    }

    /// <summary>A way through the brick, paler the farther it goes.</summary>
    public static Cut Passage(float aside = 0)
    {
        const string outline = "-96,0 -96,240 ~-68,308 ~0,336 ~68,308 96,240 96,0";
        return new Cut()
            .Put(new Cut().Shape(outline), size: 1.14f)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Tone(.52f + i * .12f).Shape(outline), aside * i, 0, 1 - i * .18f));
    }

    /// <summary>Single bricks, darker than the wall that they are pasted on.</summary>
    public static Cut Bricks(float w, float h, int seed)
    {
        var chance = new Random(seed);
        return new Cut().Shade.Repeat((int)(w * h / 3400), (cut, _) =>
        {
            var row = chance.Next((int)(h / 22));
            cut.Box(-w / 2 + 54 * chance.Next((int)(w / 54)) + row % 2 * 27, row * 22, 50, chance.Next(3) == 0 ? 18 : 2, 1);
        });
    }

    /// <summary>Planks and rope, from one side of a gulf to the other.</summary>
    public static Cut RopeBridge(float w) =>
        new Cut()
            .Repeat((int)(w / 26), (cut, i) => cut.Box(-w / 2 + i * 26, -8 - i * 7 % 5, 21, 34))
            .Line(7, $"{-w / 2},-10 ~0,-16 {w / 2},-10")
            .Pair(new Cut().Taper(24, 14, $"{w / 2},-30 {w / 2 + 14},330"))
            .Line(6, $"{-w / 2},310 ~{-w / 4},160 ~0,110 ~{w / 4},160 {w / 2},310")
            .Repeat(15, (cut, i) => cut.Line(2.5f, $"{(i - 7) * w / 16},{-30 - i * 37 % 60} {(i - 7) * w / 16},{110 + (i - 7) * (i - 7) * 3.1f}"));

    /// <summary>Blasted rock, with the small stones stacked by size beyond it.</summary>
    public static Cut Rockfall() =>
        new Cut()
            .Tone(.34f)
            .Repeat(5, (cut, row) => cut.Repeat(6 - row, (stones, i) => stones.Oval(-398 + row * 19 + i * 38, 34 + row * 22, 18 - row * 1.5f, 11)))
            .Deep.Shape("-330,0 -250,170 -190,330 -90,470 40,560 200,540 330,400 350,0")
            .Put(Rock(260, 190, 3), 70, 370, turn: 14)
            .Put(Rock(300, 220, 5), -50, 220, turn: 24)
            .Put(Rock(320, 260, 7), 190, 170, turn: -12)
            .Put(Rock(340, 230, 2), -130)
            .Put(Rock(380, 220, 9), 170);

    /// <summary>An ear trumpet as long as a man, on a surveyor's legs; it listens to the right.</summary>
    public static Cut EarTrumpet() =>
        new Cut()
            .Line(8, "-70,0 0,190 60,0")
            .Line(6, "0,190 -6,0")
            .Oval(0, 194, 16)
            .Flame.Shape("-110,206 ~-10,206 ~90,190 170,140 170,350 ~90,280 ~-10,234 -110,218")
            .Shade.Line(4, "-10,206 -12,234")
            .Line(4, "70,196 64,266")
            .Shape("-110,206 ~-10,206 ~90,190 170,140 170,200 ~80,216")
            .Deep.Oval(170, 245, 24, 102)
            .Flame.Ring(170, 245, 26, 5, 105)
            .Body.Box(-140, 196, 36, 32, 5);
}
