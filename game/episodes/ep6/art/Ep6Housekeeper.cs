namespace Lantern.Art;

/// <summary>Mrs Vurez: long, straight and jawed like her spade, with the keys of the house at her waist.</summary>
public static class Ep6Housekeeper
{
    public static readonly Figure Vurez = new()
    {
        Height = 410,
        Girth = .92f,
        Skirt = 172,
        Flare = 40,
        Neck = 8,
        Stoop = -3,
        Brow = .2f,
        Hair = Hair.Bun,
        Marks = Marks.Apron | Marks.Collar,
        Features = new(Noses.Needle, Jaw.Jutting, Eyes.Narrow, Lips.Grim, Wrinkled: true),
        Behind = () => new Cut().Pale.Taper(9, 3, "-18,14 ~-48,26 -76,12").Taper(9, 3, "-18,12 ~-44,-6 -70,-16"),
        Before = () => new Cut().Flame.Ring(22, -4, 9, 3).Line(3, "19,-12 15,-38 20,-38").Line(3, "25,-12 30,-34 35,-33"),
    };
}
