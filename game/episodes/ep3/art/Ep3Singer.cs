namespace Lantern.Art;

/// <summary>The singer who took root in the bookstore, and the window that she leans to. She faces left.</summary>
public static class Ep3Singer
{
    /// <summary>Bare, with one hand held out and her hair blown back.</summary>
    public static Cut Dead() =>
        Trunk()
            .Taper(26, 8, "-20,452 ~-100,414 ~-180,424 -250,456")
            .Taper(24, 7, "26,452 ~86,400 ~120,340 170,310")
            .Put(Twigs(3, 90, 130, 36, 4), -246, 454)
            .Put(Twigs(3, 80, -60, 34, 9), 166, 312)
            .Put(Twigs(6, 270, -12, 15, 2), 12, 566)
            .Taper(9, 2, "6,584 ~60,650 ~130,664 210,700")
            .Leaning(-.3f);

    /// <summary>Upright at last, with one arm through the window and the other through the roof.</summary>
    public static Cut Alive() =>
        Trunk()
            .Taper(32, 16, "-20,452 ~-130,440 ~-260,420 ~-380,450 -500,430")
            .Taper(32, 20, "26,452 ~110,490 ~160,580 190,760")
            .Taper(22, 10, "0,584 ~-30,660 -20,780")
            .Put(Twigs(3, 190, 150, 36, 4, leaves: true), -400, 448)
            .Put(Twigs(6, 300, 24, 20, 2, leaves: true), 6, 580)
            .Put(Twigs(2, 300, 10, 34, 7, leaves: true), 166, 610)
            .Leaning(-.14f);

    static Cut Trunk() =>
        new Cut()
            .Shape(
                "-190,0 ~-100,44 ~-68,160 ~-46,270 -22,344 ~-42,392 ~-54,420 ~-36,456 -13,478 -12,510 12,510 14,480 ~40,456 ~36,400 22,344 "
                    + "~62,280 ~96,160 ~134,50 240,0"
            )
            .Shape("-10,500 ~-28,506 -39,513 -38,521 -26,528 -43,534 -42,540 -52,546 -40,561 ~-36,579 ~-10,595 ~24,581 ~32,546 14,508")
            .Repeat(5, (cut, i) => cut.Taper(30, 2, $"{i * 60 - 110},16 ~{i * 104 - 190},-8 {i * 150 - 290},{-14 - i * (4 - i) * 6}"))
            .Slit.Repeat(5, (cut, i) => cut.Taper(1, 5, $"{i * 7 - 14},330 ~{i * 28 - 42},170 {i * 56 - 96},16"))
            .Line(2.4f, "-32,562 ~-24,557 -15,561")
            .Body;

    /// <summary>A fan of boughs, from that direction on, each turned further by the step.</summary>
    static Cut Twigs(int count, float length, float first, float step, int seed, bool leaves = false) =>
        new Cut().Repeat(count, (cut, i) => cut.Put(Bough(length, seed + i * 3, leaves), turn: first + i * step));

    /// <summary>Leaves, pages and blossom, strewn over an oval round its 0,0.</summary>
    public static Cut Foliage(float w, float h, int count, int seed)
    {
        var random = new Random(seed);
        return new Cut().Repeat(count, (cut, i) =>
        {
            var (turn, reach) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()) / 2);
            var leaf =
                i % 13 == 0 ? Items.Page().Sized(.6f)
                : i % 9 == 0 ? Carvings.Wreath(5, _ => new Cut().Accent.Oval(0, 8, 6, 7)).Flame.Oval(0, 0, 4)
                : (i % 2 == 0 ? new Cut().Sky : new Cut().Tone(.2f + i % 3 * .1f)).Shape("0,0 ~18,11 46,0 ~18,-11");
            cut.Put(leaf, MathF.Cos(turn) * reach * w, MathF.Sin(turn) * reach * h, .7f + random.NextSingle() * .5f, random.Next(360));
        });
    }

    /// <summary>What can be seen of her over a roof: boughs in leaf to both sides of 0,0.</summary>
    public static Cut Crown() =>
        new Cut()
            .Taper(30, 6, "60,-60 ~200,20 ~330,30 470,-10")
            .Taper(30, 6, "-60,-60 ~-220,20 ~-350,20 -480,-20")
            .Put(Twigs(4, 190, -80, 36, 4, leaves: true), 330, 10)
            .Put(Twigs(4, 190, 20, 30, 9, leaves: true), -330, 0)
            .Put(Foliage(560, 190, 130, 4), 350, 10)
            .Put(Foliage(560, 190, 130, 7), -360, 0);

    /// <summary>The bars of the round window, about its middle. Broken, it keeps those on the right and a rim of splinters.</summary>
    public static Cut WheelWindow(float radius, bool broken = false)
    {
        var bar = new Cut().Box(-2, radius * .62f, 4, radius * .38f);
        var splinter = new Cut().Tone(.74f).Shape($"-44,{radius} 6,{radius * .84f} 40,{radius}");
        var bars = Carvings.Wreath(20, i => broken && i > 9 ? splinter.Raised(i * 7 % 4 * 5).Leaning(i % 3 * .04f) : bar);
        return (broken ? bars : bars.Body.Ring(0, 0, radius * .62f, 4)).Body.Ring(0, 0, radius + 8, 26).Lift.Ring(0, 0, radius + 30, 8);
    }
}
