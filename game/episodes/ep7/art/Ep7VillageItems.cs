namespace Lantern.Art;

/// <summary>What is found in the village and at the mill.</summary>
public static class Ep7VillageItems
{
    public static Cut Hook() => new Cut().Lift.Line(9, "-20,0 10,84 ~24,104 ~44,96 42,72");

    public static Cut Screw() =>
        new Cut().Pale.Box(-26, 80, 52, 18, 6).Shape("-10,80 10,80 10,14 0,0 -10,14").Repeat(5, (cut, i) => cut.Line(4, $"-15,{18 + i * 12} 15,{25 + i * 12}"));

    public static Cut Link() => new Cut().Pale.Ring(0, 48, 28, 11, 40);

    public static Cut Chain(bool whole) =>
        new Cut().Pale.Repeat(whole ? 12 : 10, (cut, i) =>
            cut.Ring(44 * MathF.Sin((i + 1.5f) * MathF.PI / 6), 54 + 44 * MathF.Cos((i + 1.5f) * MathF.PI / 6), 12, 4)
        );

    public static Cut BottleWithLetter() => Items.Bottle().Pale.Line(10, "-4,14 4,54").Sized(5);

    public static Cut LetterAndRing() => new Cut().Put(Items.Letter(), -110, 0, 4).Put(Link(), 250, 0, 2);

    /// <summary>A corner torn off a child's drawing: a house, with red coming out of it.</summary>
    public static Cut TornDrawing() =>
        new Cut()
            .Pale.Shape("-260,0 260,0 260,420 140,380 60,430 -60,370 -170,400 -230,250")
            .Body.Line(7, "-100,40 -100,190 0,270 100,190 100,40 -100,40")
            .Accent.Repeat(4, (cut, i) => cut.Taper(22, 3, $"{i * 50 - 76},190 ~{i * 56 - 100},270 {i * 50 - 66},340"));
}
