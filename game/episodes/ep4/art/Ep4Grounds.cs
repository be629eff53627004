using SkiaSharp;

namespace Lantern.Art;

/// <summary>What only the woods and the grounds of the house have.</summary>
public static class Ep4Grounds
{
    /// <summary>Leaves within an oval round 0,0: a crown, or what has fallen from one.</summary>
    public static Cut Leaves(float width, float height, int count, int seed, bool red = false)
    {
        var random = new Random(seed);
        var leaf = new Cut().Shape("-13,0 ~-2,7 15,0 ~-2,-7");
        var leaves = new Cut();
        for (var i = 0; i < count; i++)
        {
            var (up, aside) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            var reach = MathF.Pow(random.NextSingle(), .6f) / 2;
            leaves.Put(
                leaf,
                aside * reach * width,
                up * reach * height,
                .6f + random.NextSingle() * .7f,
                random.Next(-50, 50) * (height < width / 6 ? .3f : 1)
            );
        }

        // one scrap is drawn much faster than hundreds
        using var all = new SKPathBuilder();
        foreach (var scrap in leaves.Scraps)
            all.AddPath(scrap.Path);
        return (red ? new Cut().Accent : new Cut()).Add(all.Detach());
    }

    /// <summary>It leans to the right, far enough to meet its neighbour over the road.</summary>
    public static Cut Beech(int seed) =>
        BareBeech(seed).Put(Bough(300, seed, leaves: true), 130, 560, turn: -4).Put(Bough(260, seed + 1, leaves: true), -44, 510, turn: -20, flip: true);

    public static Cut BareBeech(int seed) =>
        new Cut()
            .Taper(96, 14, $"0,0 ~{-10 + seed % 3 * 12},240 ~70,480 ~240,660 470,750")
            .Taper(50, 12, "14,330 ~-50,520 ~-70,680 -150,860")
            .Shape("-130,-6 ~-66,26 ~-44,90 -26,200 30,200 ~46,90 ~74,28 150,-6");

    public static Cut EmptyLanternPost() =>
        new Cut()
            .Taper(28, 18, "0,0 6,520")
            .Line(12, "-16,490 150,500")
            .Line(7, "6,400 96,494")
            .Line(5, "132,498 132,456 ~120,436 ~132,420 146,434")
            .Leaning(.05f);

    /// <summary>On its side in a red pool, the head to the right.</summary>
    public static Cut DeadDeer() =>
        new Cut()
            .Accent.Shape("~-60,0 ~40,-22 ~170,-34 ~300,-22 ~270,2 ~150,14")
            .Body.Taper(40, 7, "-130,40 ~-190,22 ~-226,30 -290,2")
            .Taper(30, 6, "30,30 ~-10,-2 -90,-12")
            .Taper(34, 6, "-120,24 ~-160,-2 -240,-14")
            .Shape("-176,44 ~-150,100 ~-70,104 ~20,112 ~86,76 ~150,50 196,54 256,16 250,2 170,4 ~90,6 ~-40,0 ~-150,8")
            .Shape("176,48 ~146,78 122,80 ~142,54")
            .Taper(10, 2, "186,48 ~170,110 ~130,170 140,224")
            .Taper(7, 1, "178,86 ~204,114 208,146")
            .Taper(6, 1, "154,134 ~180,164 182,196")
            .Taper(6, 1, "140,154 ~104,170 92,200")
            .Pale.Line(3, "196,34 ~206,28 216,30")
            .Shape("-172,60 -198,48 -174,36")
            .Repeat(6, (cut, i) => cut.Oval(-126 + i * 28, 82 - i % 2 * 16, 4, 3));

    /// <summary>The stump of its pointer is bright from the saw.</summary>
    public static Cut Sundial() =>
        new Cut()
            .Box(-70, 0, 140, 18)
            .Shape("-44,18 44,18 ~20,44 ~40,90 ~16,160 36,190 -36,190 ~-16,160 ~-40,90 ~-20,44")
            .Oval(0, 200, 104, 30)
            .Flame.Oval(0, 210, 96, 25)
            .Repeat(9, (cut, i) =>
                cut.Deep.Line(2.4f, (MathF.Cos(i * .39f) * 52, 208 + MathF.Sin(i * .39f) * 13), (MathF.Cos(i * .39f) * 88, 209 + MathF.Sin(i * .39f) * 22))
            )
            .Shape("-22,202 16,202 16,222 -2,222");

    /// <summary>The crank is on the left, where a man's hand can reach it.</summary>
    public static Cut Well() =>
        new Cut()
            .Pair(new Cut().Box(84, 120, 18, 330).Line(9, "92,370 30,450"))
            .Shape("-170,420 ~-80,470 0,570 ~80,470 170,420 150,408 0,456 -150,408")
            .Taper(8, 1, "0,560 0,630")
            .Put(new Cut().Inlay(Crescent(26)), 0, 640)
            .Box(-84, 262, 168, 34, 8)
            .Line(9, "-84,279 -126,279 -126,246 -164,246")
            .Lift.Box(-116, 0, 232, 126)
            .Repeat(12, (cut, i) => cut.Tone(.2f + i * 7 % 3 * .05f).Box(-110 + i % 4 * 52 + i / 4 % 2 * 16, 6 + i / 4 * 40, 46, 33, 7))
            .Body.Box(-130, 122, 260, 22, 5);

    public static Cut WellRope() => new Cut().Pale.Repeat(6, (cut, i) => cut.Line(5, $"{i * 9 - 30},262 {i * 9 - 26},296")).Line(5, "22,266 22,146");

    public static Cut Bucket() => new Cut().Ring(0, 56, 28, 4, 36).Tone(.3f).Shape("-26,0 26,0 34,60 -34,60").Deep.Box(-29, 12, 58, 6).Box(-33, 44, 66, 6);

    /// <summary>A sloping hatch with a brass lock; open, its leaves stand up beside the steps.</summary>
    public static Cut CellarHatch(bool open)
    {
        const string Opening = "-150,16 150,16 112,150 -112,150";
        var hatch = new Cut().Shape("-180,0 180,0 132,170 -132,170");
        if (open)
            return hatch
                .Tone(-1)
                .Shape(Opening)
                .Repeat(4, (cut, i) => cut.Tone(.6f - i * .15f).Box(-130 + i * 14, 22 + i * 27, 260 - i * 28, 12))
                .Pair(new Cut().Tone(.24f).Shape("150,16 112,150 170,270 232,140"));
        return hatch
            .Tone(.3f)
            .Shape(Opening)
            .Repeat(7, (cut, i) => cut.Deep.Line(i == 3 ? 7 : 2.4f, $"{(i - 3) * 38},16 {(i - 3) * 28},150"))
            .Pair(new Cut().Deep.Taper(13, 4, "142,44 50,44").Taper(12, 4, "120,122 40,122"))
            .Flame.Box(-15, 70, 30, 32, 5)
            .Ring(0, 54, 15, 4)
            .Deep.Oval(0, 87, 3, 6);
    }

    public static Cut Nest() => new Cut().Shape("-19,8 ~-12,-8 ~12,-8 19,8").Shape("-12,8 ~-6,18 ~6,20 ~12,26 22,22 ~13,16 10,8").Line(2, "-8,14 -28,24");

    /// <summary>Hangs from its 0,0.</summary>
    public static Cut Swing(float drop) => new Cut().Pair(new Cut().Line(3, $"34,0 34,{-drop}")).Box(-48, -drop - 8, 96, 11, 3);
}
