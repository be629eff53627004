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
        Marks = Marks.Beard | Marks.White,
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
    public static Cut Chorus(Pose pose) => new Cut().Repeat(5, (row, i) => row.Put(singer.Draw(pose), 170 - i * 85, 0, 1 - i % 2 * .07f, flip: true));
}
