namespace Lantern.Art;

/// <summary>The papers with the numbers of the safe, as they fill the screen. The last two numbers are written in lemon juice.</summary>
public static class Ep5Cyphers
{
    public static Cut Left() => new Cut().Pale.Shape("-400,0 10,0 -14,130 16,260 -8,400 -400,400").Put(Lettering("V   II", 110, dark: true), -205, 160);

    public static Cut Right(bool warmed)
    {
        var half = new Cut().Pale.Shape("10,0 400,0 400,400 -8,400 16,260 -14,130");
        return warmed ? half.Put(Lettering("VII  III", 110, dark: true), 205, 160) : half;
    }

    public static Cut Whole(bool warmed) => Left().Put(Right(warmed), 0, 0);

    public static Cut Burnt() => new Cut().Pale.Box(-400, 0, 800, 400).Deep.Shape("-330,190 ~-240,360 20,330 ~300,380 350,200 ~280,30 0,70 ~-260,20");
}
