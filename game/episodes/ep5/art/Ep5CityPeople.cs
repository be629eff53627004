namespace Lantern.Art;

/// <summary>Whom the doctor meets in the city, and in its smoke.</summary>
public static class Ep5CityPeople
{
    public static readonly Figure PrayingWoman = new()
    {
        Height = 370,
        Girth = .8f,
        Skirt = 180,
        Flare = 34,
        Hat = Hat.Hood,
        Stoop = 14,
    };
    public static readonly Figure Wife = new()
    {
        Height = 365,
        Girth = 1.2f,
        Skirt = 170,
        Flare = 44,
        Hat = Hat.Veil,
    };
    public static readonly Figure DeadMan = new()
    {
        Height = 420,
        Girth = .8f,
        Hair = Hair.Bald,
        Marks = Marks.Collar | Marks.Moustache,
    };
    public static readonly Figure SinisterMan = new()
    {
        Height = 460,
        Girth = .8f,
        Skirt = 150,
        Hat = Hat.Top,
        Stoop = 18,
        Mask = new(() => new Cut().Deep.Oval(18, 6, 9)),
    };
    public static readonly Figure DeafMute = new()
    {
        Height = 430,
        Girth = 1.45f,
        Head = .9f,
        Hair = Hair.Bald,
        Marks = Marks.Sash,
        Stoop = 8,
    };
    public static readonly Held Slate = new(() => new Cut().Box(-10, -10, 90, 66).Deep.Box(-3, -3, 76, 52));
    public static readonly Figure Vulture = Beast(450, .75f, () =>
        new Cut().Taper(22, 14, "-6,-44 -14,-6 4,20").Oval(10, 22, 26, 22).Pale.Shape("28,32 62,24 70,-4 54,10 28,10").Oval(16, 28, 4)
    );
    public static readonly Figure Snake = Beast(400, .7f, () =>
        new Cut().Taper(26, 22, "0,-44 -16,-10 0,24").Oval(22, 26, 40, 18).Accent.Line(3, "60,22 84,16").Pale.Oval(30, 32, 4)
    );
    public static readonly Figure Wolf = Beast(430, 1.35f, () =>
        new Cut().Shape("-36,-36 -40,20 -30,66 -8,34 8,62 18,26 76,4 72,-14 24,-34").Pale.Oval(20, 12, 4)
    );

    static Figure Beast(float height, float girth, Func<Cut> head) =>
        new()
        {
            Height = height,
            Girth = girth,
            Marks = Marks.Collar | Marks.Buttons,
            Hat = new(head) { IsWholeHead = true },
        };
}
