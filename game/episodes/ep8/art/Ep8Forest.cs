namespace Lantern.Art;

/// <summary>The playwright's forest: canvas birches, one tree many times over, and doors without walls.</summary>
public static class Ep8Forest
{
    public static readonly Mood Green = new(0x030907, 0x0E382E, 0x69A277, 0xF6F3DA, 0xC23A2C, 0xFFD27A);
    public static readonly Mood Unpainted = new(0x070907, 0x22302A, 0xA3A47C, 0xFBF4DA, 0xC23A2C, 0xFFD27A);
    public static readonly Mood Lamplit = new(0x030907, 0x0E302A, 0xC2A050, 0xFFF0BE, 0xC23A2C, 0xFFC060);

    /// <summary>Its sign stands in a roundel, higher than any hat.</summary>
    public static Cut Door(int sign) =>
        new Cut()
            .Put(Ep8Rigging.Brace(330, 70), 104)
            .Box(-112, 0, 224, 456)
            .Box(-128, 436, 256, 24)
            .Oval(0, 556, 122)
            .Tone(.6f)
            .Box(-90, 10, 180, 416)
            .Shade.Repeat(4, (cut, i) => cut.Box(-68 + i % 2 * 76, 40 + i / 2 * 170, 60, 130 + i / 2 * 56))
            .Accent.Oval(72, 192, 11)
            .Pale.Oval(0, 556, 104)
            .Put(Carvings.OldSign(sign).Inked(), 0, 556, 1.6f);

    /// <summary>A school slate: signs in a row, each over as many strokes as is its place in the order.</summary>
    public static Cut Slate(int first, params int[] signs) =>
        new Cut()
            .Tone(.36f)
            .Box(-85 * signs.Length - 14, -14, 170 * signs.Length + 28, 258, 12)
            .Tone(-.1f)
            .Box(-85 * signs.Length, 0, 170 * signs.Length, 230, 6)
            .Repeat(signs.Length, (cut, i) => cut.Put(Counted(signs[i], first + i), (i - (signs.Length - 1) / 2f) * 160));

    /// <summary>A strip of canvas with a pole in its hem, which does not quite reach the floor.</summary>
    public static Cut Birch(float girth, int seed)
    {
        var (random, half) = (new Random(seed), girth / 2);
        var (fork, side) = (random.Next(330, 520), seed % 2 * 2 - 1);
        var birch = new Cut()
            .Taper(girth * .5f, girth * .22f, $"0,{fork} ~{side * girth * 1.3f},{fork + 130} {side * girth * 2},900")
            .Shape($"{-half * 1.3f},14 ~{-half},110 ~{-half * .8f},500 {-half * .8f},900 {half * .6f},900 ~{half * .9f},460 ~{half},110 {half * 1.3f},14")
            .Fuse();
        for (var y = 60; y < 860; y += random.Next(26, 74))
        {
            var edge = (random.Next(2) * 2 - 1) * half * .82f;
            birch.Tone(-.5f).Shape($"{edge},{y} {edge * (.3f - random.NextSingle())},{y + 4} {edge},{y + 4 + girth * .12f}");
        }
        return birch.Tone(-.7f).Box(-half * 1.3f - 9, 10, girth * 1.3f + 18, 7, 3);
    }

    /// <summary>The one tree that the child can see from his bed; 600 high.</summary>
    public static Cut Tree() =>
        new Cut()
            .Shape("-56,0 ~-24,50 ~-20,200 -90,330 -70,340 -8,260 0,380 18,380 18,250 90,330 104,316 ~26,190 ~26,50 60,0")
            .Repeat(11, (cut, i) => cut.Oval(140 * MathF.Cos(i * .571f), 440 + 105 * MathF.Sin(i * .571f), 52 + i % 3 * 6))
            .Oval(0, 440, 140, 105)
            .Fuse();

    /// <summary>The same from behind, with its battens and its number.</summary>
    public static Cut SpareTree(int number) =>
        Tree()
            .Tone(-.34f)
            .Box(-7, 0, 14, 570)
            .Box(-170, 410, 340, 12)
            .Line(8, "-130,416 0,560 130,416")
            .Box(-70, 0, 140, 12)
            .Put(Pictures.Lettering($"{number}", 64).Silhouette(-.4f), 70, 342);

    /// <summary>A border of leaves along a line of places in the picture, to be pasted at 0,0.</summary>
    public static Cut Leaves(Func<float, (float X, float Y)> along, int count, float length)
    {
        var leaf = new Cut().Shape("0,0 ~-.24,.45 0,1 ~.24,.45");
        var random = new Random(count);
        return new Cut()
            .Repeat(count * 3, (cut, i) =>
            {
                var (x, y) = along(i / 3 / (count - 1f));
                cut.Put(leaf, x, -y, length * (.7f + random.NextSingle() * .5f), i % 3 * 120 + random.Next(100));
            })
            .Fuse();
    }

    /// <summary>Two saplings tied into an arch, with light beyond.</summary>
    public static Cut Bower() =>
        new Cut()
            .Tone(.85f)
            .Shape("-110,0 ~-124,280 ~-80,450 0,520 ~80,450 ~124,280 110,0")
            .Put(Tree().Silhouette(.56f), -30, 70, .36f)
            .Tone(.66f)
            .Shape("-110,0 -112,76 ~0,72 112,60 110,0")
            .Pair(new Cut().Taper(44, 8, "116,0 ~132,280 ~84,456 -60,570"))
            .Put(Leaves(part => (-150 * MathF.Cos(part * MathF.PI), -350 - 200 * MathF.Sin(part * MathF.PI)), 13, 56))
            .Accent.Box(-16, 514, 32, 20, 5);

    /// <summary>Five small lamps on a slack wire, from the top of the view; so many of them burn.</summary>
    public static Cut WayLamps(int lit)
    {
        var wire = new Cut().Line(3, "-330,6 ~-180,-34 0,-46 ~180,-34 330,6");
        return wire.Repeat(5, (cut, i) =>
        {
            var (x, y) = ((i - 2) * 110f, -44 + (i - 2) * (i - 2) * 6f);
            var lamp = i < lit ? new Cut().Flame.Oval(0, -26, 13, 17).Lamp(0, -26, 130, .8f) : new Cut().Tone(.12f).Oval(0, -26, 13, 17);
            cut.Put(lamp.Body.Box(-8, -12, 16, 14), x, y);
        });
    }

    /// <summary>A tangle on a string.</summary>
    public static Cut Thorns() =>
        new Cut()
            .Box(-2, 330, 4, 800)
            .Repeat(9, (cut, i) => cut.Put(Briar(), i % 3 * 95 - 95, 80 + i / 3 * 105, 1 - i % 2 * .2f, i * 77))
            .Accent.Repeat(6, (cut, i) => cut.Oval(i * 97 % 280 - 140, 60 + i * 53, 9, 12));

    /// <summary>Two eyes in the dark.</summary>
    public static Cut Onlooker() => new Cut().Flame.Oval(-13, 0, 7, 9).Oval(13, 0, 7, 9).Body.Oval(-10, 0, 3, 5).Oval(16, 0, 3, 5);

    /// <summary>A tin lamp on a line, which looks down.</summary>
    public static Cut WorkLamp(float drop) =>
        new Cut().Box(-2, -drop, 4, drop).Put(new Cut().Flame.Oval(0, -44, 30, 12).Body.Shape("-12,4 12,4 ~24,-20 52,-44 -52,-44 ~-24,-20"), 0, -drop);

    public static Cut Copybooks() =>
        new Cut()
            .Repeat(15, (cut, i) => cut.Put(Copybook(i % 4 == 1), i * 37 % 26 - 13, i * 19, 1, i * 5 % 7 - 3))
            .Repeat(6, (cut, i) => cut.Put(Copybook(i == 4), 128 + i * 29 % 20, i * 19));

    public static Cut Page() =>
        new Cut()
            .Pale.Shape("-24,0 24,0 27,-66 -22,-68")
            .Shade.Repeat(5, (cut, i) => cut.Box(-16, -16 - i * 10, i == 4 ? 12 : 33, 2.5f))
            .Body.Box(-3, -7, 6, 16);

    static Cut Copybook(bool red) => (red ? new Cut().Accent : new Cut()).Box(-62, 0, 124, 19, 3).Pale.Box(-50, 6, 110, 7);

    static Cut Briar() =>
        new Cut()
            .Ring(0, 0, 78, 9, 60)
            .Repeat(9, (cut, i) => cut.Put(new Cut().Shape("-8,0 5,30 8,0"), 76 * MathF.Cos(i * .7f), 58 * MathF.Sin(i * .7f), 1, i * 40 - 90 + i % 2 * 180));

    static Cut Counted(int sign, int place) =>
        new Cut().Put(new Cut().Pale.Inlay(Carvings.OldSign(sign)), 0, 150, 1.2f).Pale.Repeat(place, (cut, i) => cut.Box((i - place / 2f) * 20 + 5, 22, 9, 46));
}
