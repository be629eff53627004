namespace Lantern.Art;

public enum Glass
{
    Whole,
    Cracked,
    Broken,
}

/// <summary>The house on the hill with its one round window, and the country on the way there.</summary>
public static class Hilltop
{
    /// <summary>How high the round window lies.</summary>
    const float Gable = 404;

    const int Panes = 8;

    /// <summary>From afar: all is dark but the lantern under the roof.</summary>
    public static Cut Manor() =>
        new Cut()
            .Deep.Shape("-232,300 -200,300 -204,470 -238,474")
            .Shape("150,320 178,320 184,452 154,448")
            .Shape("-310,226 310,226 ~270,300 250,372 -246,378 ~-268,300")
            .Body.Shape("-284,-60 284,-60 280,230 -288,230")
            .Shape("252,-60 364,-60 372,380 262,384")
            .Deep.Shape("244,372 392,368 ~340,450 326,600 ~298,450")
            .Line(3, "326,590 328,650")
            .Body.Shape("-112,-60 112,-60 108,400 -4,540 -116,400")
            .Deep.Line(18, "-140,378 -4,548 132,378")
            .Repeat(8, (cut, i) => cut.Put(Shutters(), (i % 4 - 1.5f) * 66 + (i % 4 < 2 ? -130 : 112), 30 + i / 4 * 104))
            .Put(Shutters(), 316, 260)
            .Put(Shutters(), -46, 216)
            .Put(Shutters(), 42, 216)
            .Deep.Shape("-38,0 38,0 38,100 ~0,140 -38,100")
            .Oval(-4, Gable, 50)
            .Flame.Oval(-4, Gable, 40)
            .Put(Bars(40, 3), -4, Gable)
            .Lamp(-4, Gable, 330, 1);

    /// <summary>From within: the moon, and the road.</summary>
    public static Cut AtticWindow(Glass glass = Glass.Whole)
    {
        const float radius = 190;
        var cut = new Cut()
            .Oval(0, 0, radius + 20)
            .Sky.Oval(0, 0, radius)
            .Pale.Oval(92, 92, 25)
            .Shade.Shape("-184,-48 ~-90,-20 ~10,-60 ~110,-40 180,-60 ~150,-132 ~70,-186 ~-70,-186 ~-150,-132")
            .Shape("-160,-104 ~-60,-120 ~60,-84 160,-104 ~80,-184 ~-80,-184")
            .Sky.Taper(26, 2, "-30,-184 ~30,-140 ~-50,-104 ~-20,-70 -70,-38");
        if (glass == Glass.Broken)
            cut.Repeat(Panes * 2, (edge, i) => edge.Put(Shard(34 + i * 37 % 62), radius * Cos(i / 2f), radius * Sin(i / 2f), turn: 90 + i * 180f / Panes));
        else
            cut.Put(Bars(radius, 6));
        if (glass == Glass.Cracked)
            cut.Repeat(13, (pane, i) => pane.Put(Crack(i), 14, -8, turn: i * 28));
        return cut.Body.Ring(0, 0, radius + 9, 22);
    }

    public static Cut Shard(float length = 50) => new Cut().Pale.Shape($"-22,0 22,0 8,{length * .5f} -4,{length}");

    /// <summary>A long low hill, cut off level at its foot.</summary>
    public static Cut Knoll(float w = 1200, float h = 160) =>
        new Cut().Shape($"{-w / 2},0 ~{-w * .32f},{h * .3f} ~{-w * .16f},{h} ~{w * .14f},{h * 1.04f} ~{w * .33f},{h * .34f} {w / 2},0");

    /// <summary>Its sails turn round 0,<paramref name="h"/>.</summary>
    public static Cut Windmill(float h = 300) =>
        new Cut().Shape($"-84,0 84,0 48,{h - 20} ~30,{h + 30} ~-30,{h + 30} -48,{h - 20}").Lift.Box(-18, 0, 36, 70).Box(-10, h * .5f, 20, 32);

    public static Cut Sails(float length = 200) => new Cut().Oval(0, 0, 13).Repeat(4, (cut, i) => cut.Put(Sail(length), turn: i * 90)).Fuse();

    static Cut Sail(float length) =>
        new Cut().Line(7, (0, 0), (length, 0)).Line(3, (50, 40), (length, 46)).Repeat(8, (cut, i) => cut.Box(48 + i * (length - 56) / 7, 0, 9, 43));

    static Cut Crack(int seed) => new Cut().Pale.Line(2.6f, $"8,0 60,{seed % 3 * 9 - 9} 96,{8 - seed % 4 * 6} {130 + seed % 5 * 10},4");

    static Cut Shutters() => new Cut().Lift.Box(-20, 0, 40, 66).Deep.Box(-15, 5, 13, 56).Box(2, 5, 13, 56);

    static Cut Bars(float radius, float thickness) =>
        new Cut()
            .Repeat(Panes, (cut, i) => cut.Put(new Cut().Line(thickness, (radius / 2, 0), (radius, 0)), turn: (i + .5f) * 360 / Panes))
            .Ring(0, 0, radius * .5f, thickness);

    static float Cos(float pane) => MathF.Cos(pane * MathF.Tau / Panes);

    static float Sin(float pane) => MathF.Sin(pane * MathF.Tau / Panes);
}
