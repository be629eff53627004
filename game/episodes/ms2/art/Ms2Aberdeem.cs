namespace Lantern.Art;

/// <summary>What is seen in the film.</summary>
public static class Ms2Aberdeem
{
    public static readonly Mood Nitrate = new(0x060605, 0x38352F, 0xA39D8C, 0xF4F0E2, 0x4A463E, 0xFFFBEA);

    public static readonly Figure YoungZuduzev = People.Zuduzev with { Hat = Hat.Cap, Skirt = 44, Stoop = 2, Marks = Marks.Apron };

    /// <summary>They look as they always did, but in linen and with their eyes shut.</summary>
    public static readonly Figure[] Dead = [.. new[] { People.Clerk, People.Housekeeper, People.Butcher, People.OldLady, People.Fisherman }.Select(Deceased)];

    public static Cut Coffin() => new Cut().Shape("-210,10 -110,0 210,14 210,84 -110,100 -210,84").Slit.Line(2, "-204,48 204,48");

    public static Cut Lid() => new Cut().Tone(.15f).Shape("-216,0 216,0 206,16 -110,30 -206,16");

    public static Cut Cushion() => new Cut().Lift.Shape("-50,0 ~0,6 50,0 ~44,26 50,52 ~0,46 -50,52 ~-44,26");

    /// <summary>Scratches and dust on one frame.</summary>
    public static Cut Grain(float w, float h, int frame)
    {
        var chance = new Random(frame);
        return new Cut()
            .Deep.Repeat(4, (grain, _) => grain.Box(Across(), 0, 1 + chance.Next(3), h))
            .Repeat(40, (grain, _) => grain.Oval(Across(), chance.NextSingle() * h, 1 + chance.Next(5), 1 + chance.Next(7)));

        float Across() => (chance.NextSingle() - .5f) * w;
    }

    static Figure Deceased(Figure living) =>
        living with
        {
            Marks = living.Marks | Marks.White,
            Held = Held.None,
            Features = living.Features with { Eyes = Eyes.Shut },
        };
}
