namespace Lantern.Art;

/// <summary>What the servants left behind.</summary>
public static class Ep1Servants
{
    public static readonly Mood Linen = new(0x070910, 0x20304E, 0xB49A7C, 0xFFEFC8, 0xC23A2C, 0xFFC56A, 0xB4D6EA);

    /// <summary>How far the lower sash goes up.</summary>
    const float Gap = 170;

    /// <summary>On the middle of its sill. The glass is plain; at night it wants AtNight.</summary>
    /// <param name="open">From 0 to 1.</param>
    public static Cut Window(float open = 0) =>
        new Cut().Box(-176, -14, 352, 412).Shape("-200,-34 200,-34 190,-10 -190,-10").Sky.Box(-156, 0, 312, 380).Put(Sash(), 0, 190).Put(Sash(), 0, open * Gap);

    public static Cut NightWindow(float open = 0) => Window(open).AtNight().Put(new Cut().Oval(0, 0, 26).Silhouette(1), 0, 316);

    /// <summary>Pulled straight on its wire and wedged between sill and sash.</summary>
    public static Cut RosaryAsProp() =>
        new Cut()
            .Pale.Line(3, (0, 0), (16, Gap))
            .Repeat(8, (cut, i) => cut.Flame.Oval(i * 1.3f, 8 + i * 14, 7.5f).Oval(22 + i * .2f - i * i * .2f, 8 + i * 14, 6))
            .Accent.Line(11, (11, 112), (16, Gap - 4))
            .Line(11, (-8, 148), (36, 144));

    /// <summary>Four uniforms on a line, which passes through 0,0.</summary>
    public static Cut Uniforms() =>
        new Cut()
            .Line(3, "-330,26 ~0,0 330,26")
            .Pair(new Cut().Oval(330, 26, 9).Line(3, "330,26 338,-10 330,-40"))
            .Repeat(4, (cut, i) => cut.Put(Uniform(), i * 136 - 204, i is 0 or 3 ? 10 : 1, 1 - i * 3 % 4 * .06f, i * 2 - 3));

    /// <summary>Dark enamel, to be seen in the moonlight.</summary>
    public static Cut CatsBowl() =>
        new Cut().Shape("-66,32 66,32 ~56,6 ~28,0 -28,0 ~-56,6").Oval(0, 32, 66, 11).Pale.Oval(0, 32, 57, 7).Accent.Box(-16, 9, 32, 7);

    static Cut Sash() =>
        new Cut().Box(-156, 0, 312, 18).Box(-156, 180, 312, 10).Box(-55, 0, 6, 190).Box(49, 0, 6, 190).Slit.Line(2, "-136,60 -92,150").Line(2, "76,44 126,140");

    static Cut Uniform() =>
        new Cut()
            .Line(3, "0,0 0,-22")
            .Shape(
                "-9,-18 9,-18 12,-30 ~40,-40 ~50,-70 48,-150 36,-152 32,-80 22,-112 ~46,-190 60,-290 ~0,-298 -60,-290 ~-46,-190 -22,-112 -32,-80 -36,-152 -48,-150 ~-50,-70 ~-40,-40 -12,-30"
            )
            .Pale.Shape("-16,-62 16,-62 14,-112 ~30,-170 36,-250 ~0,-260 -36,-250 ~-30,-170 -14,-112")
            .Line(4, "-14,-62 -22,-34")
            .Line(4, "14,-62 22,-34")
            .Shade.Line(4, "-16,-112 16,-112")
            .Taper(1, 5, "-6,-120 -14,-250")
            .Taper(1, 5, "6,-120 16,-250");
}
