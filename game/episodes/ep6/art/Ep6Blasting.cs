namespace Lantern.Art;

/// <summary>What Rururi takes down to the passage, and the man he was then.</summary>
public static class Ep6Blasting
{
    public static readonly Figure Surgeon = People.Rururi with
    {
        Height = 372,
        Skirt = 104,
        Flare = 20,
        Stoop = -3,
        Marks = Marks.Buttons | Marks.Epaulettes | Marks.Collar,
        Features = People.Rururi.Features with { Wrinkled = false },
    };

    public static Cut Sticks() =>
        new Cut()
            .Repeat(6, (bundle, i) => bundle.Accent.Box(i * 15 - 44, i % 2 * 5, 13, 92, 4))
            .Pale.Box(-46, 24, 92, 6)
            .Box(-46, 64, 92, 6)
            .Line(3, "0,94 ~6,116 22,122");

    public static Cut Pillar() =>
        new Cut()
            .Shape("-84,0 84,0 80,34 52,52 44,300 50,610 110,680 116,730 -116,730 -110,680 -52,610 -42,330 -52,52 -80,34")
            .Lift.Repeat(7, (pillar, i) => pillar.Line(3, $"-42,{110 + i * 80} 42,{113 + i * 80}"))
            .Slit.Line(2, "10,728 -8,670 14,630 -4,570 6,540");

    /// <summary>From its loose end at 0,0 to the charge, far up on the right.</summary>
    public static Cut Fuse() => new Cut().Accent.Line(8, "-90,10 ~-40,-6 ~30,30 ~-10,44 ~-10,10 ~120,10 ~260,50 ~350,80 396,230").Pale.Oval(-92, 11, 9);

    /// <summary>The outline of the passage, which is repeated into the distance.</summary>
    public static Cut Throat() => new Cut().Shape("-600,0 -560,210 -500,270 -470,420 -330,520 -200,540 -60,600 130,570 280,500 340,380 420,300 470,130 460,0");
}
