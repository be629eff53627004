using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>The papers with the numbers of the safe, as they fill the screen. The last two numbers are written in lemon juice.</summary>
public static class Ep5Cyphers
{
    public static Cut Left() =>
        new Cut()
            .Pale.Shape("-400,8 -200,0 10,4 -14,70 4,130 -10,190 16,260 -12,330 -8,400 -210,394 -394,402")
            .Shade.Line(2, "-200,4 -208,392")
            .Accent.Line(3, "-360,300 -30,300")
            .Line(1.5f, "-360,100 -30,100")
            .Put(Lettering("Properties, No. 40", 32, dark: true), -200, 322)
            .Put(Number("V", clockwise: false), -296)
            .Put(Number("II", clockwise: true), -106);

    public static Cut Right(bool warmed)
    {
        var half = new Cut()
            .Pale.Shape("10,4 210,0 400,10 396,360 360,398 -8,400 -12,330 16,260 -10,190 4,130 -14,70")
            .Shade.Shape("396,360 360,398 356,356")
            .Ring(300, 50, 34, 2, 22)
            .Accent.Line(3, "36,300 366,300")
            .Line(1.5f, "36,100 366,100");
        return warmed ? half.Shade.Oval(206, 200, 180, 90).Put(Number("VII", clockwise: false), 116).Put(Number("III", clockwise: true), 300) : half;
    }

    public static Cut Whole(bool warmed) => Left().Put(Right(warmed), 0, 0);

    public static Cut Burnt()
    {
        var hole = new Cut().Deep.Shape(
            "-330,0 -280,60 ~-250,150 -140,120 ~-20,160 90,126 ~280,170 310,70 350,10 ~290,-140 150,-110 ~0,-150 -120,-116 ~-270,-140"
        );
        return Whole(warmed: false).Accent.Inlay(new Cut().Put(hole, 0, 200, 1.05f)).Put(hole, 0, 200);
    }

    static Cut Number(string numeral, bool clockwise) =>
        Lettering(numeral, 96, dark: true).Raised(132).Accent.Inlay(new Cut().Put(Carvings.BentArrow(), 0, 244, .55f, flip: !clockwise));
}
