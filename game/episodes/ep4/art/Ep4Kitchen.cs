namespace Lantern.Art;

/// <summary>Mrs Oake's kitchen.</summary>
public static class Ep4Kitchen
{
    /// <summary>Forty jars on five shelves.</summary>
    public static Cut JamShelves() =>
        new Cut()
            .Box(-236, 0, 472, 150)
            .Lift.Box(-220, 16, 212, 116)
            .Box(8, 16, 212, 116)
            .Body.Box(-236, 0, 14, 660)
            .Box(222, 0, 14, 660)
            .Shape("-256,650 256,650 246,680 ~90,690 0,724 ~-90,690 -246,680")
            .Repeat(5, (shelves, i) => shelves.Box(-236, 146 + i * 100, 472, 12))
            .Repeat(40, (jars, i) => jars.Put(Jar(), -189 + i % 8 * 54, 158 + i / 8 * 100));

    /// <summary>Open: a ham, a string of onions, and an empty hook over a basin.</summary>
    public static Cut Larder() =>
        new Cut()
            .Shape("-150,0 150,0 150,440 ~100,520 0,548 ~-100,520 -150,440")
            .Sky.Shape("-128,0 128,0 128,434 ~86,502 0,526 ~-86,502 -128,434")
            .Shade.Box(-128, 0, 256, 60)
            .Body.Box(-130, 430, 260, 10)
            .Line(4, "-84,430 -84,370")
            .Shape("-90,380 -78,380 ~-72,330 ~-48,270 ~-84,226 ~-120,270 ~-96,330")
            .Repeat(7, (onions, i) => onions.Oval(90 + i % 2 * 16 - 8, 408 - i * 21, 16))
            .Line(5, "6,430 6,320")
            .Taper(10, 2, "6,322 ~22,290 ~4,264 ~-18,276 -20,298")
            .Shape("-56,66 64,66 ~44,30 24,20 -16,20 ~-36,30");

    /// <summary>A pan for a whole deer, on its trivet over the fire, with a paddle in it.</summary>
    /// <param name="flames">From left to right there are eleven.</param>
    public static Cut CopperFire(IEnumerable<int> flames)
    {
        var fire = new Cut();
        foreach (var i in flames)
            fire.Put(new Cut().Flame.Shape("-22,0 ~-20,30 4,84 ~8,44 ~24,22 20,0"), -220 + i * 44, 0, .6f + i * 7 % 4 * .15f);
        return fire;
    }

    public static Cut GreatCopper() =>
        new Cut()
            .Put(CopperFire(Enumerable.Range(0, 11)))
            .Body.Taper(26, 12, "-270,170 ~-310,70 -330,0")
            .Taper(26, 12, "270,170 ~310,70 330,0")
            .Taper(12, 18, "-60,340 -220,600")
            .Line(14, "-250,584 -190,618")
            .Ring(-352, 280, 40, 11)
            .Ring(352, 280, 40, 11)
            .Tone(.62f)
            .Shape("-330,350 330,350 ~316,190 ~220,70 ~0,44 ~-220,70 ~-316,190")
            .Tone(.74f)
            .Shape("-300,350 230,350 ~220,200 ~140,86 ~-40,58 ~-210,90 ~-290,200")
            .Tone(.88f)
            .Shape("-240,330 -190,330 ~-180,200 -120,100 ~-216,180")
            .Body.Repeat(15, (rivets, i) => rivets.Oval(310 * MathF.Sin((i - 7) * .19f), 312, 4))
            .Box(-350, 336, 700, 24, 12);

    /// <summary>A large plate and a small one; on the small one all is cut up.</summary>
    public static Cut Supper() =>
        new Cut()
            .Pale.Shape("-110,12 -10,12 -26,0 -94,0")
            .Shape("50,10 116,10 104,0 62,0")
            .Deep.Shape("-94,12 ~-80,36 ~-48,34 -30,12")
            .Line(5, "-44,24 -20,40")
            .Repeat(4, (bits, i) => bits.Box(59 + i * 13, 10, 9, 10))
            .Shape("4,0 28,0 18,6 18,30 ~30,44 30,66 2,66 ~2,44 14,30 14,6")
            .Pale.Box(126, 0, 24, 28, 4);

    /// <summary>A child's chair on long legs, with its bib over the back. It faces left.</summary>
    public static Cut HighChair() =>
        new Cut()
            .Line(9, "-50,4 -34,150 36,150 54,4")
            .Line(9, "36,150 46,290")
            .Line(6, "-62,90 44,90")
            .Line(6, "-34,150 -34,196 40,196")
            .Oval(47, 298, 9)
            .Accent.Box(-30, 154, 60, 13, 6)
            .Pale.Shape("40,280 52,280 ~70,240 ~52,214 ~28,236");

    static Cut Jar() => new Cut().Accent.Box(-20, 0, 40, 54, 9).Pale.Shape("-23,48 -17,64 17,64 23,48 10,52 0,47 -10,52").Box(-10, 16, 20, 15);
}
