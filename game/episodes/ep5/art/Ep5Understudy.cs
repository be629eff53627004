/*
 * Draws a seated straw figure, close views of it, and the parts of a machine with a drum and
 * bellows. Straw holds the figure's build, and its hat is a function that calls Head, so the hood
 * takes the place of the whole head. Seated draws Straw as it is or a copy with the masked hood.
 * Remembered reuses Drum and Seated inside a pale oval, and Wisp supplies the loose straw
 * throughout.
 */
namespace Lantern.Art;

/// <summary>The straw figure behind the safe, and the machine that keeps it breathing.</summary>
public static class Ep5Understudy
{
    /// <summary>
    /// Height of the trestle's hub. Drum is drawn round its own 0,0, so it has to be placed at this
    /// height to line up; its paddles reach 342 and clear the ground by 58.
    /// </summary>
    public const int Axle = 400;

    /// <summary>
    /// Shared by every call to Seated, which must therefore vary it through a copy made with
    /// "with", not by changing it.
    /// </summary>
    static readonly Figure Straw = new()
    {
        Height = 440,
        Girth = 1.3f,
        Skirt = 170,
        Stoop = 6,
        Hat = new(() => Head(masked: false)) { IsWholeHead = true },
    };

    /// <summary>
    /// The offset and the size of .7 fit the mask to the hood in Head, whose face lies around 0,0.
    /// </summary>
    public static Cut WornMask() => new Cut().Put(Items.Mask(), 8, -36, .7f);

    /// <summary>
    /// The mask changes the pose too: without it the figure leans by 14 and nods by 26. The figure
    /// follows the chair in the chain so that it sits in front of it.
    /// </summary>
    public static Cut Seated(bool masked) =>
        new Cut()
            .Box(-78, 0, 16, 400)
            .Oval(-70, 408, 14)
            .Box(-78, 96, 150, 18)
            .Box(56, 0, 14, 100)
            .Put(
                masked
                    ? (Straw with { Hat = new(() => Head(masked: true)) { IsWholeHead = true } }).Draw(Pose.Seated)
                    : Straw.Draw(Pose.Seated with { Lean = 14, Nod = 26 })
            )
            .Put(Wisp(), 96, 16, .5f, -100);

    /// <summary>The trestle and the gauge; the drum turns behind it.</summary>
    public static Cut Trestle() =>
        new Cut()
            .Line(26, $"-230,12 0,{Axle} 230,12")
            .Line(16, "-140,160 140,160")
            .Box(-270, 0, 540, 26)
            .Oval(0, Axle, 52)
            .Flame.Ring(0, Axle, 32, 5)
            .Oval(0, Axle, 10)
            .Body.Oval(0, 160, 46)
            .Pale.Oval(0, 160, 36)
            .Put(Pictures.Lettering("16", 36, dark: true), 0, 148);

    public static Cut Drum() =>
        Carvings
            .Wreath(24, _ => new Cut().Box(-11, 270, 22, 72))
            .Ring(0, 0, 304, 22)
            .Ring(0, 0, 250, 8)
            .Ring(0, 0, 110, 12)
            .Put(Carvings.Wreath(8, _ => new Cut().Taper(22, 12, "0,0 ~34,150 0,300").Accent.Shape("30,118 ~96,170 120,212 ~70,236 24,244 ~40,170")));

    /// <param name="full">From 0 to 1. The nozzle is at 0,0, and points left.</param>
    public static Cut Bellows(float full)
    {
        // Runs from 24 when empty to 124 when full, so the bellows never close flat. The argument
        // is not clamped.
        var rise = 24 + 100 * full;
        // The pleated edge climbs in sixths of the rise. Shade lines go to the inner folds at one,
        // three and five sixths: half full, the rise is 74 and they end at about 12, 37 and 62.
        // The upper board ends at 1.12 times the rise, just above the pleats.
        return new Cut()
            .Accent.Shape($"20,0 230,0 208,{rise / 6} 232,{rise / 3} 206,{rise / 2} 228,{rise * 2 / 3} 202,{rise * 5 / 6} 222,{rise}")
            .Shade.Repeat(3, (cut, i) => cut.Line(4, (24, 2), (206, rise * (1 + 2 * i) / 6)))
            .Body.Line(12, "0,0 250,0")
            .Line(12, (14, 4), (250, rise * 1.12f))
            .Flame.Box(-14, -9, 36, 22, 4);
    }

    /// <summary>The same room years ago, in a pale oval.</summary>
    public static Cut Remembered(bool masked = true) =>
        new Cut()
            .Tone(.8f)
            .Oval(0, 0, 820, 470)
            .Tone(.7f)
            .Oval(0, 0, 760, 430)
            .Tone(.58f)
            .Oval(0, 0, 700, 390)
            .Put(Drum().Silhouette(.74f), 340, 10, .8f)
            .Tone(.4f)
            .Oval(0, -286, 470, 36)
            .Put(Seated(masked), 150, -280, flip: true);

    public static Cut Footprint(bool left) =>
        new Cut().Put(
            new Cut().Pale.Oval(-22, 0, 11, 6).Oval(2, 1, 17, 8).Repeat(5, (toes, i) => toes.Oval(25 - i * 1.6f, 6 - i * 3, 4.6f - i * .5f, 2.4f)),
            turn: 160,
            flip: left
        );

    /// <summary>
    /// The course is stroked twice, the second time a fifth as thick, as a highlight along the
    /// middle: 4 on a hose of 20.
    /// </summary>
    public static Cut Hose(string course, float thickness) => new Cut().Line(thickness, course).Lift.Line(thickness / 5, course);

    /// <summary>From close by: the hood with nothing in it, 0,0 where the face would be.</summary>
    public static Cut Hood() =>
        new Cut()
            .Shape("-250,-330 ~-250,-60 ~-200,170 ~-80,300 20,370 ~110,280 ~210,150 ~250,-70 250,-330 0,-400")
            .Lift.Shape("0,-300 ~-150,-170 ~-180,20 ~-110,190 6,256 ~116,186 ~180,20 ~150,-170")
            .Repeat(14, (cut, i) => cut.Put(new Cut().Put(Wisp(), 0, 128 + i % 2 * 20), 0, -20, .9f, 70 + i * 17))
            .Deep.Shape("0,-250 ~-120,-150 ~-154,20 ~-96,170 6,226 ~100,166 ~154,20 ~120,-150");

    /// <summary>
    /// The laces cross in five pairs from y 120 to 360 and reach 10 past the oval on both sides, so
    /// they seem to hold it shut.
    /// </summary>
    public static Cut Chest() =>
        new Cut()
            .Shape("-560,0 ~-500,300 ~-380,450 -180,520 180,520 ~380,450 ~500,300 560,0")
            .Lift.Taper(4, 22, "-250,460 ~-330,280 -350,0")
            .Taper(4, 22, "250,460 ~330,280 350,0")
            .Put(Wisp(), -400, 410, 1.2f, 40)
            .Put(Wisp(), 440, 370, 1, -50)
            .Accent.Oval(0, 230, 110, 140)
            .Body.Repeat(5, (cut, i) => cut.Line(9, (-120, 120 + i * 50), (120, 160 + i * 50)).Line(9, (120, 120 + i * 50), (-120, 160 + i * 50)));

    static Cut Head(bool masked)
    {
        var hood = new Cut().Shape("-46,-60 ~-46,10 ~-26,50 -6,72 ~26,46 ~44,0 40,-56").Put(Wisp(), 26, -44, .4f, -140);
        // Without the mask, a dark oval inside a slightly larger light one leaves a rimmed, empty
        // opening.
        return masked ? hood.Put(WornMask()) : hood.Lift.Oval(10, -2, 27, 38).Deep.Oval(12, -2, 22, 33);
    }

    /// <summary>
    /// Lengths alternate between 50 and 67, since i * 17 % 34 gives only 0 and 17. The straws fan
    /// out from 26 to -26 about a base 16 wide.
    /// </summary>
    static Cut Wisp() =>
        new Cut().Flame.Repeat(5, (cut, i) => cut.Put(new Cut().Flame.Taper(4, 1, $"0,0 ~3,30 -2,{50 + i * 17 % 34}"), i * 4 - 8, turn: 26 - i * 13));
}
