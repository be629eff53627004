namespace Lantern.Art;

/// <summary>The living room: an audience of chairs, and what it is watching.</summary>
public static class Ep4Parlour
{
    /// <summary>It faces right.</summary>
    public static Cut SheetedChair(float h = 280) =>
        new Cut()
            .Tone(.72f)
            .Shape($"-104,0 ~-92,90 ~-96,{h - 50} ~-74,{h} ~-40,{h - 14} ~-26,170 ~20,142 ~76,134 ~92,90 112,0 ~70,8 ~30,-2 ~-20,8 ~-60,-2")
            .Tone(.88f)
            .Taper(3, 9, $"-66,{h - 5} ~-44,{h - 22} ~-30,168 ~20,137 ~72,129 ~87,88 104,8")
            .Shade.Taper(1, 22, $"-76,{h - 30} ~-72,120 -82,12")
            .Taper(1, 15, "-44,180 ~-34,90 -42,10")
            .Taper(1, 14, "20,124 ~10,70 14,10")
            .Taper(1, 12, "64,116 ~62,60 72,12");

    /// <summary>Three boys of paper; the one in the middle reads.</summary>
    public static Cut PaperBoys() =>
        new Cut()
            .Put(Boy().Line(6, "4,66 ~20,62 34,78"), -56, 0, .94f)
            .Put(Boy().Line(6, "4,66 ~14,52 26,58").Shape("14,54 28,52 42,68 30,66 22,74"), -4, 0, 1.06f)
            .Put(Boy().Line(6, "2,66 ~8,50 6,38").Shape("-12,94 -2,112 14,96"), 58, 0, .88f, flip: true)
            .Fuse();

    /// <summary>On a stand of its own, with the footlights burning.</summary>
    public static Cut ToyTheatre() =>
        Table(290, 110)
            .Body.Box(-134, 108, 268, 200)
            .Shape("-152,304 152,304 140,322 ~50,334 0,372 ~-50,334 -140,322")
            .Flame.Box(-108, 138, 216, 152)
            .Oval(0, 336, 10)
            .Put(PaperBoys().Inked(), 0, 138, .95f)
            .Pale.Line(3, "-10,186 2,198")
            .Line(3, "-10,198 2,186")
            .Put(Drapes(600, 390), 0, 292, .39f)
            .Flame.Repeat(7, (lights, i) => lights.Oval(-90 + i * 30, 124, 5));

    /// <summary>A chandelier in its dust bag. It hangs from its 0,0.</summary>
    public static Cut BaggedChandelier() =>
        new Cut()
            .Line(5, "0,0 0,-130")
            .Tone(.34f)
            .Shape("-14,-116 14,-116 8,-140 ~50,-220 ~112,-280 ~80,-350 0,-384 ~-80,-350 ~-112,-280 ~-50,-220 -8,-140")
            .Shade.Taper(1, 16, "-4,-146 ~-52,-280 -40,-356")
            .Taper(1, 10, "4,-146 ~30,-280 24,-364");

    static Cut Boy() =>
        new Cut()
            .Line(7, "-12,3 -5,38")
            .Line(7, "14,3 7,3 4,38")
            .Shape("-15,32 14,32 8,72 -8,74")
            .Line(6, "0,70 1,80")
            .Oval(1, 88, 11, 12)
            .Shape("10,92 16,85 10,83");
}
