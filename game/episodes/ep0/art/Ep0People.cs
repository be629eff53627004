namespace Lantern.Art;

/// <summary>Those who keep the custom. All are hooded but the master.</summary>
public static class Ep0People
{
    /// <summary>Nothing may show that he is Rirevezer, but that he is tall.</summary>
    public static readonly Figure Unknown = new()
    {
        Height = 435,
        Girth = .95f,
        Skirt = 182,
        Flare = 20,
        Hat = Hat.Hood,
        Marks = Marks.Sash,
        Brow = -1,
    };

    public static readonly Figure Master = new()
    {
        Height = 370,
        Skirt = 182,
        Flare = 30,
        Hair = Hair.Bald,
        Held = Held.Cane,
        Mask = new(() => new Cut().Pale.Shape("-12,-12 ~4,-26 24,-24 ~30,-56 22,-112 ~2,-70").Shade.Line(1.5f, "8,-34 ~16,-60 20,-94")),
        Marks = Marks.White,
        Features = new(Noses.Bulb, Jaw.Gaunt, Eyes.Shut, Lips.Level, Wrinkled: true),
        Stoop = 18,
    };

    static readonly Figure singer = new()
    {
        Height = 380,
        Skirt = 182,
        Flare = 26,
        Hat = Hat.Hood,
    };

    /// <summary>Five in a row who do everything together, facing left.</summary>
    public static Cut Chorus(Pose pose) =>
        new Cut().Repeat(5, (row, i) => row.Put((singer with { Stoop = i * 7 % 12 }).Draw(pose), 220 - i * 110, 0, 1 - i % 2 * .09f, flip: true));

    /// <summary>The five as a low fire throws them up a wall: fanned out, and the nearest the largest.</summary>
    public static Cut Shadows(Pose pose)
    {
        var shadow = singer.Draw(pose).Silhouette();
        return new Cut().Repeat(5, (fan, i) => fan.Put(shadow.Leaning(.42f - i * .14f), -230 + i * 170, 0, 1.42f - MathF.Abs(i - 1.4f) * .11f, flip: true));
    }
}
