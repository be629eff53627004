using SkiaSharp;

namespace Lantern.Art;

/// <summary>What is seen in the film.</summary>
public static class Ms2Aberdeem
{
    public static readonly Mood Nitrate = new(0x060504, 0x3C352C, 0xAEA28A, 0xFBF4E0, 0x4A463E, 0xFFFBEA);

    public static readonly Figure YoungZuduzev = People.Zuduzev with { Hat = Hat.Cap, Skirt = 44, Stoop = 2, Marks = Marks.Apron };

    /// <summary>They look as they always did, but in linen and with their eyes shut.</summary>
    public static readonly Figure[] Dead = [.. new[] { People.Clerk, People.Housekeeper, People.Butcher, People.OldLady, People.Fisherman }.Select(Deceased)];

    public static readonly Held Spoon = new(() => new Cut().Line(3, "0,0 30,4").Oval(36, 5, 9, 5));
    public static readonly Held Notice = new(() =>
        new Cut().Box(0, -10, 62, 84).Pale.Box(6, -4, 50, 72).Deep.Box(29, 26, 5, 36).Box(19, 46, 25, 5).Box(14, 12, 34, 2).Box(14, 4, 34, 2)
    );
    public static readonly Held Saw = new(() =>
        new Cut().Put(
            new Cut()
                .Ring(0, 0, 14, 7)
                .Shape("10,16 170,2 170,-12 10,-20")
                .Repeat(13, (saw, i) => saw.Shape($"{12 + i * 12},-10 {18 + i * 12},{-27 + i * .6f} {24 + i * 12},-10")),
            turn: -38
        )
    );
    public static readonly Held Mallet = new(() => new Cut().Line(7, "-8,0 70,0").Box(56, -26, 34, 52, 4)) { Swings = true };
    public static readonly Held Rule = new(() =>
        new Cut().Box(8, -250, 14, 440).Box(8, 150, 130, 8).Pale.Repeat(14, (rule, i) => rule.Box(11, -240 + i * 30, 8, 14))
    );

    public static readonly Held Cushion = new(() =>
        new Cut()
            .Tone(.66f)
            .Shape("-10,-20 ~40,-12 90,-20 ~82,20 90,60 ~40,52 -10,60 ~-2,20")
            .Repeat(4, (tassels, i) => tassels.Oval(i % 2 * 108 - 14, i / 2 * 88 - 24, 7))
            .Pale.Ring(40, 20, 17, 3)
            .Oval(40, 20, 6)
    )
    {
        Carriage = new(70, -64),
    };

    public static Cut Coffin() =>
        new Cut()
            .Shape("-200,0 200,0 212,88 -212,88")
            .Slit.Line(1.5f, "-200,30 200,30")
            .Line(1.5f, "-204,60 204,60")
            .Pale.Repeat(3, (box, i) => box.Line(3, $"{i * 130 - 148},52 ~{i * 130 - 130},36 {i * 130 - 112},52"));

    public static Cut Lid() => new Cut().Tone(.08f).Shape("-218,0 218,0 218,8 190,30 -190,30 -218,8");

    /// <summary>One of the four hundred, from far off.</summary>
    public static Cut Stacked() => new Cut().Shape("-60,8 -30,0 60,8 60,30 -30,38 -60,30").Pale.Box(-44, 18, 40, 3).Box(-32, 11, 3, 17);

    public static Cut SupperTable() =>
        new Cut()
            .Box(-190, 0, 20, 200)
            .Box(170, 0, 20, 200)
            .Tone(.3f)
            .Shape("-214,240 214,240 226,130 ~110,120 ~0,132 ~-110,120 -226,130")
            .Body.Shape("-200,276 -100,276 ~-116,248 -130,240 -170,240 ~-184,248")
            .Shape("-60,300 40,300 ~44,268 20,240 -40,240 ~-64,268")
            .Shape("-64,302 ~-10,326 44,302")
            .Oval(-10, 330, 7);

    /// <summary>Head and shoulders, as much as the iris shows.</summary>
    public static Cut InCloseUp(Pose pose)
    {
        using var iris = new Cut().Oval(0, 400, 360).Scraps[0].Path;
        var bust = new Cut();
        foreach (var scrap in new Cut().Put(YoungZuduzev.Draw(pose), -90, 440 - YoungZuduzev.Height * .9f * 3.6f, 3.6f).Scraps)
        {
            if (scrap.Path.Op(iris, SKPathOp.Intersect) is { IsEmpty: false } seen)
                bust.Scraps.Add(scrap with { Path = seen });
        }
        return bust;
    }

    /// <summary>The hole that the lamp melts into a film that stands still.</summary>
    public static Cut Burn()
    {
        var blister = new Cut().Shape("~-260,20 ~-190,170 ~-60,190 ~40,270 ~190,180 ~270,30 ~200,-90 ~170,-220 ~0,-230 ~-130,-250 ~-190,-110");
        return new Cut().Put(blister, size: 1.12f).Put(blister.Silhouette(.45f), size: 1.05f, turn: 4).Put(blister.Silhouette(1));
    }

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
