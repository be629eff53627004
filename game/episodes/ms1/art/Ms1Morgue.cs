namespace Lantern.Art;

/// <summary>The table and who lies on it. What is done to him is told by the sheet alone.</summary>
public static class Ms1Morgue
{
    const float Top = 150;

    static readonly Figure zavavir = People.Zavavir with { Stoop = 0, Features = People.Zavavir.Features with { Eyes = Eyes.Shut } };

    public static Cut Slab() => new Cut().Box(-270, Top - 22, 540, 22, 6).Box(-220, 0, 26, Top - 20).Box(194, 0, 26, Top - 20).Box(-200, 40, 400, 10);

    public static Cut Covered() => Sheet("-252,-40 ~-246,30 ~-205,66 ~-160,44 ~-90,72 ~40,54 ~130,50 ~190,96 ~236,50 256,-40");

    /// <summary>The sheet is turned back to his chest.</summary>
    public static Cut Uncovered() =>
        new Cut().Put(zavavir.Draw(Pose.Idle with { Fall = 90 }), 190, Top - 6).Put(Sheet("-130,-40 ~-128,56 ~-80,76 ~40,54 ~130,50 ~190,96 ~236,50 256,-40"));

    /// <summary>A cloth on two rods hides the work from the room.</summary>
    public static Cut Screened() =>
        Uncovered()
            .Body.Line(5, $"-124,{Top} -124,{Top + 112}")
            .Line(5, $"44,{Top} 44,{Top + 112}")
            .Lift.Shape($"-124,{Top + 104} ~-40,{Top + 92} 44,{Top + 104} 44,{Top - 10} -124,{Top - 10}");

    /// <summary>A corner of paper shows over the cloth.</summary>
    public static Cut WithPaper() => new Cut().Flame.Shape($"-64,{Top + 80} -44,{Top + 128} -14,{Top + 80}").Put(Screened());

    public static Cut Drawers() =>
        new Cut()
            .Box(-200, 0, 400, 420)
            .Repeat(9, (wall, i) => wall.Lift.Box(-186 + i % 3 * 126, 16 + i / 3 * 134, 118, 122, 4).Pale.Box(-147 + i % 3 * 126, 84 + i / 3 * 134, 40, 18));

    static Cut Sheet(string outline) => new Cut().Pale.Shape(outline).Shade.Taper(2, 8, "-70,50 -84,-36").Taper(2, 8, "70,36 84,-36").Raised(Top);
}
