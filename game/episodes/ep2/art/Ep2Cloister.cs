/*
 * Draws the corridor's windows, doors and furniture as Cuts; RoundHead writes the arched outline
 * that windows, splay, portal and cell door share. A window is made in two steps: Opening gives
 * the frame and the sky, then Leaded adds the bars to that same Cut. What is to be seen through
 * the glass has to come between the two, as in WindowOnRoad, or it would cover the bars.
 */
namespace Lantern.Art;

/// <summary>The corridor to the monsignor's cell.</summary>
public static class Ep2Cloister
{
    /// <summary>
    /// Half the width of a window's opening, and also the radius of the half circle above it.
    /// </summary>
    const float Half = 170;
    /// <summary>
    /// The height at which the arch begins; its crown is at Spring + Half, which is 570.
    /// </summary>
    const float Spring = 400;

    /// <summary>Round-headed, with a sunburst of lead above and one clear casement below.</summary>
    public static Cut Window() => Leaded(Opening());

    /// <summary>The same by day: fields, and the road that leads away through them.</summary>
    public static Cut WindowOnRoad() =>
        Leaded(
            Opening()
                .Tone(.66f)
                .Shape("-170,0 -170,230 ~-70,262 ~60,226 170,250 170,0")
                .Tone(.54f)
                .Shape("-170,0 -170,130 ~-40,170 ~80,140 170,170 170,0")
                .Sky.Taper(70, 3, "-40,34 ~50,96 ~-30,160 ~20,206 -20,250")
                .Put(Nature.Tree(130, 4, forks: 3).Silhouette(.36f), -110, 120)
        );

    /// <summary>The hollow in the wall in which a window sits.</summary>
    public static Cut Splay() => new Cut().Shape(RoundHead(Half + 62, Spring)).Put(Masonry.Voussoirs(Half + 62, 34, 15).Darker(.14f), 0, Spring);

    /// <summary>Arch within arch, each paler than the last, round a door.</summary>
    public static Cut Portal() =>
        new Cut().Repeat(5, (portal, i) =>
            portal.Tone(i * .13f).Shape(RoundHead(350 - i * 48, 450 - i * 10)).Shade.Box(i * 48 - 350, 430 - i * 10, 700 - i * 96, 12)
        );

    public static Cut CellDoor(bool open = false)
    {
        // The frame's 112 and the opening's 98 share the height 390, so a rim of 14 runs evenly
        // round sides and arch.
        var frame = new Cut().Shape(RoundHead(112, 390));
        if (open)
            return frame.Flame.Shape(RoundHead(98, 390)).Tone(.08f).Shape("98,0 60,16 60,440 ~84,436 98,390");
        // The boards end at 460 because the arch over the outer ones, at -60 and 60, is only about
        // 467 high.
        return frame
            .Lift.Shape(RoundHead(98, 390))
            .Shade.Repeat(4, (boards, i) => boards.Line(3, $"{i * 40 - 60},6 {i * 40 - 60},460"))
            .Deep.Repeat(2, (hinges, i) => hinges.Taper(16, 5, $"-98,{90 + i * 220} 50,{90 + i * 220}"))
            .Flame.Box(-4, 350, 8, 84)
            .Box(-26, 400, 52, 8)
            .Box(-96, 0, 192, 5)
            .Ring(68, 236, 12, 4);
    }

    /// <summary>Its front edge is worn in pairs.</summary>
    public static Cut Bench() =>
        new Cut()
            .Repeat(2, (legs, i) => legs.Put(new Cut().Shape("-32,0 -12,0 0,22 12,0 32,0 ~16,50 24,92 -24,92 ~-16,50"), i * 260 - 130))
            .Box(-130, 42, 260, 10)
            .Box(-184, 88, 368, 24, 5)
            .Pale.Repeat(6, (hands, i) => hands.Oval(-138 + i / 2 * 116 + i % 2 * 44, 107, 10, 4));

    public static Cut SupperTray() =>
        new Cut()
            .Shape("-84,16 -74,0 74,0 84,16 78,16 72,8 -72,8 -78,16")
            .Line(4, "-20,40 14,80")
            .Pale.Shape("-44,8 -14,8 ~4,22 12,46 -70,46 ~-62,22")
            .Accent.Box(-67, 34, 76, 4)
            .Body.Shape("34,8 62,8 66,58 30,58")
            .Tone(.4f)
            .Repeat(4, (mould, i) => mould.Oval(-58 + i * 9, 48, 6 + i % 2 * 3));

    /// <summary>
    /// The larger outline is lowered by the same 12 that its Spring gains, so both arches have one
    /// centre and the rim is 12 wide.
    /// </summary>
    static Cut Opening() => new Cut().Put(new Cut().Shape(RoundHead(Half + 12, Spring + 12)), 0, -12).Sky.Shape(RoundHead(Half, Spring));

    /// <summary>
    /// The bars leave the middle clear from -104 to 104 below 286. The seven rays of the sunburst
    /// turn about 0,Spring in steps of 22.5, from -67.5 to 67.5.
    /// </summary>
    static Cut Leaded(Cut opening) =>
        opening
            .Body.Box(-Half, Spring - 6, 2 * Half, 12)
            .Box(-Half, 286, 2 * Half, 7)
            .Repeat(2, (bars, i) => bars.Box(i * 216 - 112, 0, 8, Spring))
            .Repeat(6, (bars, i) => bars.Box(i % 2 * 278 - Half, 70 + i / 2 * 72, 62, 3))
            .Repeat(3, (panes, i) => panes.Line(3, $"{i * 72 - 108},343 {i * 72 - 72},396 {i * 72 - 36},343 {i * 72 - 72},290 {i * 72 - 108},343"))
            .Repeat(7, (burst, i) => burst.Put(new Cut().Box(-2, 40, 4, Half - 36), 0, Spring, turn: (i - 3) * 22.5f))
            .Shape($"-48,{Spring} ~-34,{Spring + 36} ~0,{Spring + 50} ~34,{Spring + 36} 48,{Spring}")
            .Box(-Half - 30, -22, 2 * Half + 60, 24);

    /// <summary>The outline of a round-headed opening that stands on 0,0.</summary>
    static string RoundHead(float half, float spring) =>
        $"{-half},0 {half},0 "
        + string.Join(
            ' ',
            Enumerable.Range(0, 25).Select(i => $"{half * MathF.Cos(i * MathF.PI / 24):0.#},{spring + half * MathF.Sin(i * MathF.PI / 24):0.#}")
        );
}
