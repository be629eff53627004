namespace Lantern.Art;

/// <summary>What is found in the village and at the mill.</summary>
public static class Ep7VillageItems
{
    public static Cut Hook() =>
        new Cut()
            .Line(10, "-26,0 10,84 ~24,106 ~46,98 44,72")
            .Shade.Repeat(3, (cut, i) => cut.Line(2.5f, $"{i * 9 - 22},{i * 21 + 22} {i * 9 - 13},{i * 21 + 18}"))
            .Pale.Line(12, "-26,0 -22,9");

    /// <summary>Along the forearm, with the catch on its crook.</summary>
    public static Cut HookWithBottle() => new Cut().Line(8, "-10,0 150,0 ~174,10 ~170,34 146,34").Put(CorkedBottle(), 160, -80, .8f);

    public static Cut CorkedBottle() =>
        new Cut()
            .Flame.Box(-7, 108, 14, 16, 2)
            .Tone(.42f)
            .Shape("-24,0 24,0 24,62 ~18,76 9,86 9,110 -9,110 -9,86 ~-18,76 -24,62")
            .Pale.Line(16, "-6,16 5,64")
            .Accent.Line(4, "-9,42 8,38")
            .Slit.Line(2, "-18,10 -18,60");

    public static Cut Screw() =>
        new Cut()
            .Lift.Shape("-11,82 11,82 11,16 0,0 -11,16")
            .Flame.Shape("-28,80 28,80 ~22,98 4,103 4,92 -4,92 -4,103 ~-22,98")
            .Repeat(6, (cut, i) => cut.Line(4, $"-14,{14 + i * 10} 14,{21 + i * 10}"));

    public static Cut Link() => new Cut().Lift.Ring(0, 48, 28, 12, 40).Slit.Line(2, "-29,48 ~-22,76 0,89");

    public static Cut Chain(bool whole) =>
        new Cut().Lift.Repeat(whole ? 12 : 10, (cut, i) =>
            cut.Ring(44 * MathF.Sin((i + 1.5f) * MathF.PI / 6), 54 + 44 * MathF.Cos((i + 1.5f) * MathF.PI / 6), 12, 4)
        );

    public static Cut BottleWithLetter() => CorkedBottle().Tipped(-24).Sized(4.4f);

    public static Cut LetterAndRing() => new Cut().Put(OpenedLetter(), -110, 0, 4, -7).Put(Link(), 250, 0, 2);

    static Cut OpenedLetter()
    {
        const string Flap = "-48,76 48,76 ~8,112 0,114 ~-8,112";
        return new Cut()
            .Pale.Shape(Flap)
            .Shade.Shape(Flap)
            .Accent.Shape("~-11,106 ~-7,116 ~4,118 ~12,108 ~8,98 ~-6,97")
            .Pale.Box(-41, 30, 82, 64, 2)
            .Shade.Repeat(3, (cut, i) => cut.Line(1.8f, $"-32,{84 - i * 9} {30 - i * 9},{84 - i * 9}"))
            .Pale.Shape("-48,14 48,14 48,78 ~6,44 0,42 ~-6,44 -48,78")
            .Shade.Line(1.8f, "-45,75.5 ~-6,44 0,42 ~6,44 45,75.5")
            .Line(1.8f, "-46,16 -12,47")
            .Line(1.8f, "46,16 12,47");
    }

    /// <summary>A corner torn off a child's drawing: a house, with red coming out of it.</summary>
    public static Cut TornDrawing() =>
        new Cut()
            .Pale.Shape("-280,470 280,470 280,0 190,26 130,4 50,50 -40,24 -110,70 -200,60 -214,150 -262,210 -236,300 -284,380")
            .Flame.Repeat(6, (cut, i) => cut.Line(16, $"{i * 40 - 80},250 ~{i * 52 - 130},340 {i * 50 - 90},{400 + i * 29 % 44}"))
            .Accent.Repeat(5, (cut, i) => cut.Line(9, $"{i * 46 - 70},240 {i * 50 - 100},330 {i * 50 - 70},300 {i * 54 - 80},{380 + i * 17 % 40}"))
            .Deep.Line(7, "-84,96 -92,240 24,326 138,236 130,90 -84,96")
            .Line(6, "-92,240 138,236")
            .Line(6, "0,94 2,176 48,178 50,92")
            .Accent.Box(-64, 166, 42, 44)
            .Box(72, 164, 42, 44)
            .Deep.Ring(212, 186, 17, 5)
            .Oval(226, 210, 9)
            .Line(5, "212,168 186,96 238,96 212,168 170,150")
            .Line(5, "202,96 202,70")
            .Line(5, "222,96 222,70");
}
