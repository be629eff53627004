namespace Lantern.Art;

/// <summary>The drains of the town, and the roots that have grown into them.</summary>
public static class Ep3Sewers
{
    /// <summary>Hangs from its 0,0, with the drop that it will not let go.</summary>
    /// <param name="aside">How far it steps to the right on its way down.</param>
    public static Cut Downpipe(float length, float bore, float aside = 0)
    {
        var knee = -length * .5f;
        return new Cut()
            .Line(bore, (0, 20), (0, knee), (aside, knee - MathF.Abs(aside) * .6f), (aside, -length + bore))
            .Box(-bore * .66f, knee * .5f, bore * 1.32f, bore * .3f, 2)
            .Box(aside - bore * .66f, -length + bore * 1.9f, bore * 1.32f, bore * .26f, 2)
            .Put(new Cut().Shape("-5,14 5,14 ~6,5 8.5,0 -8.5,0 ~-6,5"), aside, -length, bore / 10)
            .Put(Drop(), aside, -length, bore / 34);
    }

    static Cut Drop() => new Cut().Tone(.94f).Taper(7, 1, "0,0 0,-26").Shape("0,-18 ~9,-42 ~0,-53 ~-9,-42").Shade.Taper(1, 4, "-1,-30 ~-5,-42 0,-50");

    /// <summary>A rank of them that reaches to the right, longest in its middle like the front of an organ.</summary>
    public static Cut Organ(int count, float gap, float longest, float bore, int seed)
    {
        var random = new Random(seed);
        return new Cut().Repeat(count, (cut, i) =>
        {
            var part = 1 - MathF.Abs(i - (count - 1) / 2f) / count * 1.2f;
            var pipe = Downpipe(longest * part - random.Next(50), bore * part * (.8f + random.NextSingle() * .3f), random.Next(-1, 2) * gap * .3f);
            cut.Put(pipe, i * gap);
        });
    }

    /// <summary>A main that runs to the right, with its flanges and a stopcock.</summary>
    public static Cut WaterMain(float w) =>
        new Cut().Box(0, -26, w, 52).Repeat((int)(w / 240), (cut, i) => cut.Box(90 + i * 240, -35, 20, 70, 3)).Box(w - 40, -40, 46, 80, 6);

    /// <summary>The wheel at the end of the main, from the side.</summary>
    public static Cut Valve() => new Cut().Box(0, -4, 40, 8).Accent.Box(36, -42, 10, 84, 5);

    /// <summary>Roots that spread downwards like a skirt, from a waist above the picture.</summary>
    public static Cut Skirt(float w, float h, int roots, float girth, int seed)
    {
        var random = new Random(seed);
        return new Cut().Repeat(roots, (cut, i) =>
        {
            var side = (i + random.NextSingle() * .6f) / (roots - .4f) * 2 - 1;
            var (x, sway) = (side * w / 2, random.Next(-24, 24));
            var fall = $"{side * 70},{h} ~{x * .24f + sway},{h * .76f} ~{x * .56f - sway},{h * .52f} ~{x * .78f + sway},{h * .22f} {x},-6";
            cut.Taper(girth * (1 + random.NextSingle()), girth * .3f, fall)
                .Put(Bough(130 + random.Next(90), random.Next()), x * .56f - sway, h * .52f, turn: -90 + side * 56);
        });
    }

    /// <summary>The thickest of them, with a mouth that has healed over.</summary>
    public static Cut Taproot() =>
        new Cut()
            .Shape("-190,-6 ~-110,50 ~-104,150 ~-128,250 ~-90,400 ~-56,560 -70,780 70,780 ~56,560 ~88,400 ~126,250 ~104,150 ~116,50 200,-6")
            .Tone(.2f)
            .Taper(2, 7, "-30,760 ~-28,560 ~-66,400 ~-102,250 ~-80,140 -110,10")
            .Taper(2, 7, "26,760 ~26,560 ~62,400 ~100,250 ~80,140 120,10")
            .Taper(5, 1, "0,740 ~-6,600 2,440")
            .Tone(.34f)
            .Shape("-40,196 ~-16,214 0,208 ~16,214 40,196 ~0,176")
            .Deep.Line(4, "-44,198 ~-16,195 0,193 ~16,195 44,198")
            .Tone(.3f)
            .Taper(2, 5, "-50,222 ~-60,198 -50,172")
            .Taper(2, 5, "50,222 ~60,198 50,172");

    /// <summary>A hollow in the shape of a violin, lined with the rings of forty years; it closes towards 0.</summary>
    public static Cut Hollow(float open = 1)
    {
        var half = "-1,-72 ~36,-66 ~55,-38 ~48,-10 54,6 ~32,8 ~28,36 48,44 ~42,54 ~42,76 ~24,94 8,98 6,158 18,160 18,166 7,168 ~14,184 -1,196";
        var hollow = new Cut()
            .Put(new Cut().Pair(new Cut().Flame.Shape(half).Line(9, half)))
            .Repeat(6, (cut, i) => cut.Put(new Cut().Pair(new Cut().Tone(.6f - i * .13f).Shape(half)).Fuse(), 0, -i, 1 - i * .13f));
        return hollow.Lamp(0, 20, 260, .4f).Sized(open);
    }

    /// <summary>Left in the root that it had begun on; the blade reaches to the left.</summary>
    public static Cut Saw() =>
        new Cut()
            .Pale.Shape("-150,0 0,-8 0,34 -150,18")
            .Repeat(14, (cut, i) => cut.Shape($"{-150 + i * 10.5f},1 {-145 + i * 10.5f},{-8 - i * .6f} {-139 + i * 10.5f},1"))
            .Accent.Line(11, "0,-4 0,32 ~30,36 42,14 ~34,-8 0,-4");

    /// <summary>The bookshop's back door, with its bill.</summary>
    public static Cut DeliveryDoor(bool open = false) =>
        open ? DoorAjar(200, 440) : PlankDoor(200, 460).Pale.Box(-88, 280, 176, 50).Put(Lettering("Deliveries", 25, dark: true), 0, 296);

    /// <summary>A root that walks down a flight to the right, tread by tread, from its 0,0.</summary>
    public static Cut SteppingRoot(int steps, float run, float rise)
    {
        var treads = Enumerable.Range(0, steps).Select(i => $"~{(i + .2f) * run},{-i * rise + 34 - i} ~{(i + .92f) * run},{-i * rise + 28 - i}");
        var way = $"-60,460 ~-20,260 ~-50,110 {string.Join(' ', treads)} ~{(steps + .3f) * run},{-steps * rise + 12} {(steps + 2) * run},{-steps * rise + 4}";
        return new Cut().Taper(84, 22, way).Slit.Taper(7, 2, way);
    }

    /// <summary>A rootlet that rises from it and closes its fingers round the rail.</summary>
    public static Cut RootHand(float h) =>
        new Cut()
            .Taper(30, 13, $"-50,0 ~-58,{h * .4f} ~-30,{h * .8f} -8,{h + 14}")
            .Repeat(4, (cut, i) =>
                cut.Taper(10, 4, $"-10,{h + 12} ~{4 + i * 13},{h + 28 - i * 7} ~{14 + i * 15},{h + 4 - i * 8} {6 + i * 15},{h - 22 - i * 8}")
            );
}
