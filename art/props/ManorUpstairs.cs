namespace Lantern.Art;

/// <summary>The corridor of the first floor.</summary>
public static class ManorUpstairs
{
    /// <summary>The plant that was watered with ink: a pot, and a stem that climbs out of the picture.</summary>
    public static Cut InkPlant() =>
        new Cut()
            .Taper(20, 9, "0,90 ~-30,220 ~30,360 ~-20,520 ~20,680 150,800")
            .Repeat(13, (cut, i) =>
                cut.Put(Leaf(), MathF.Sin(i * 1.05f + 3) * 20, 150 + i * 46, 1.3f - i % 3 * .2f, i % 2 == 0 ? -62 - i * 7 % 40 : 58 + i * 11 % 40)
            )
            .Shape("-44,0 44,0 34,18 ~62,70 58,104 70,116 -70,116 -58,104 ~-62,70 -34,18");

    /// <summary>The same stem, on its way along the ceiling.</summary>
    public static Cut Creeper(float length)
    {
        var (cut, random) = (new Cut(), new Random(3));
        for (var x = 0f; x < length; x += 44)
        {
            cut.Line(7, (x, Sway(x)), (x + 44, Sway(x + 44)));
            cut.Put(Leaf(), x, Sway(x), .4f + random.NextSingle() * .45f, random.Next(3) == 0 ? random.Next(-70, -20) : random.Next(170, 250));
        }
        return cut;

        static float Sway(float x) => 34 * MathF.Sin(x / 130) + 16 * MathF.Sin(x / 53);
    }

    /// <summary>Frosted glass over a door, lit from within.</summary>
    public static Cut Fanlight(float w) =>
        new Cut()
            .Shape($"{-w / 2 - 16},0 ~{-w * .4f},{w * .4f} ~0,{w * .56f} ~{w * .4f},{w * .4f} {w / 2 + 16},0")
            .Flame.Shape($"{-w / 2},10 ~{-w * .34f},{w * .35f} ~0,{w * .48f} ~{w * .34f},{w * .35f} {w / 2},10")
            .Repeat(5, (cut, i) => cut.Put(new Cut().Line(5, (0, 0), (0, w / 2)), 0, 6, turn: i * 30 - 60));

    /// <summary>In a wig, and looking down his nose at whoever passes.</summary>
    public static Cut Ancestor() =>
        new Cut()
            .Oval(0, 320, 226, 320)
            .Flame.Ring(0, 320, 208, 5, 302)
            .Tone(.6f)
            .Oval(0, 320, 192, 286)
            .Deep.Shape("-150,142 ~-120,220 -50,280 70,290 ~130,230 156,154 ~90,68 ~0,34 ~-90,68")
            .Accent.Shape("70,280 112,250 -70,56 -112,88")
            .Flame.Oval(60, 140, 16)
            .Pale.Shape("30,300 ~-20,296 ~-62,312 -66,340 -58,352 -72,362 -68,380 -122,396 ~-100,430 -72,460 ~-66,500 ~-20,530 60,470")
            .Taper(30, 8, "-34,296 ~-62,250 -48,190")
            .Repeat(14, (cut, i) => cut.Tone(.26f + i % 2 * .08f).Oval(i < 4 ? i * 32 - 46 : 44 + i % 2 * 44, i < 4 ? 536 + i % 3 * 8 : 590 - i * 22, 32))
            .Deep.Taper(7, 3, "-66,446 -28,444")
            .Oval(-52, 440, 5)
            .Taper(7, 2, "-68,468 ~-44,478 -18,466")
            .Line(3, "-62,354 -34,344");

    static Cut Leaf() => new Cut().Line(4, "0,0 0,30").Shape("0,26 ~-24,30 ~-28,60 ~-10,92 4,122 ~14,88 ~30,58 ~22,28");
}
