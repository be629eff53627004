/*
 * Draws the fortune teller's table and the faces, back and edge of her cards. The card faces start
 * from Face, which lays a toned ground and a title on Blank, and then add their own picture; Back
 * starts from Blank directly. Blank and Edge stand on y 0 and are centred on x 0, so the views of
 * a card line up when put at the same spot. Later calls in a chain cover earlier ones, so the
 * order of drawing matters.
 */
namespace Lantern.Art;

/// <summary>The fortune teller's mat and her five cards.</summary>
public static class Ep3Tarot
{
    /// <summary>
    /// Back and Face inset their panels with plain numbers, such as 77 for a margin of 8 beside the
    /// half width of 85, so a change here must be carried over to them by hand.
    /// </summary>
    public const int CardWidth = 170;
    public const int CardHeight = 260;

    /// <summary>From above, with her hands on its far edge. 0,0 is the middle of the view.</summary>
    public static Cut Mat() =>
        new Cut()
            .Accent.Repeat(73, (fringe, i) => fringe.Line(5, (i * 20 - 720, -240), (i * 20 - 722 + i % 3 * 3, -282)))
            .Box(-730, -246, 1460, 690, 10)
            .Tone(.2f)
            .Box(-708, -224, 1416, 646, 6)
            .Flame.Line(2, "-692,-208 692,-208 692,406 -692,406 -692,-208")
            .Put(Carvings.Wreath(24, i => new Cut().Tone(.34f).Shape($"-9,150 9,150 0,{(i % 2 == 0 ? 186 : 168)}")), 0, 226)
            .Tone(.34f)
            .Ring(0, 226, 144, 4)
            .Repeat(30, (stars, i) => stars.Put(Spark(), i * 45 - 655, 130 + i * 89 % 250, .06f + i % 3 * .04f))
            .Put(Crescent(50), -590, 310)
            .Put(Crescent(50), 590, 310, flip: true)
            .Put(Hand(), -340, 400, 1.25f, 16)
            .Put(Hand(), 340, 400, 1.25f, -16, flip: true);

    /// <summary>
    /// The five lashes fan out below the lower lid: the first runs from -24,120 to -30,110, and the
    /// middle one straight down from 0,116 to 0,104.
    /// </summary>
    public static Cut Back() =>
        Blank()
            .Accent.Box(-77, 8, 154, 244, 6)
            .Put(Carvings.Wreath(16, _ => new Cut().Flame.Shape("-3,48 3,48 0,70")), 0, 130)
            .Flame.Line(2, "-69,16 69,16 69,244 -69,244 -69,16")
            .Line(4, "-38,130 ~0,140 38,130")
            .Line(4, "-38,130 ~0,114 38,130")
            .Repeat(5, (lashes, i) => lashes.Line(3, ((i - 2) * 12, 116 + Math.Abs(i - 2) * 2), ((i - 2) * 15, 104 + Math.Abs(i - 2) * 3)))
            .Put(Spark(), 0, 222, .15f)
            .Put(Spark(), 0, 38, .15f);

    public static Cut Edge() => new Cut().Pale.Box(-6, 0, 12, CardHeight, 3);

    /// <summary>
    /// Long and short rays alternate, and the dark disc of radius 28 comes after them to hide their
    /// feet, which begin at 24.
    /// </summary>
    public static Cut DeadStar() =>
        Face("DEAD STAR", .3f)
            .Put(Carvings.Wreath(12, i => new Cut().Flame.Shape($"-8,24 8,24 0,{(i % 2 == 0 ? 66 : 46)}")), 4, 176)
            .Body.Oval(4, 176, 28)
            .Shape("-76,40 -76,62 ~-20,66 76,48 76,40")
            .Put(People.Undertaker.Draw(Pose.Idle with { Nod = -24 }), -44, 62, .15f);

    public static Cut Mask() =>
        Face("THE MASK", .3f).Accent.Line(4, "-46,160 ~-64,120 ~-48,90 -60,56").Line(4, "46,160 ~64,120 ~48,90 60,56").Put(Items.Mask(), 0, 90, 1.2f);

    /// <summary>
    /// The strings are drawn over the clerk and end on the slanting bar: at x -8 it has risen from
    /// 221 to about 226, just where the first string stops.
    /// </summary>
    public static Cut Puppet() =>
        Face("THE PUPPET", .7f)
            .Put(People.Clerk.Draw(Pose.Reach with { Nod = 24 }), -10, 48, .38f)
            .Accent.Line(2, "-8,190 -8,226")
            .Line(2, "38,150 38,232")
            .Line(2, "-8,110 -40,222")
            .Line(7, "-46,221 46,233");

    /// <summary>
    /// The rings widen from 54 by 76 to 72 by 98, which still fits the ground of 76 to either side
    /// and 40 to 251 in height.
    /// </summary>
    public static Cut Scream() =>
        Face("THE SCREAM", .3f)
            .Accent.Repeat(3, (waves, i) => waves.Ring(0, 146, 54 + i * 9, 3, 76 + i * 11))
            .Pale.Shape("~0,212 ~44,176 ~30,110 ~0,78 ~-30,110 ~-44,176")
            .Body.Oval(0, 118, 14, 26)
            .Line(4, "-30,170 ~-20,164 -9,170")
            .Line(4, "30,170 ~20,164 9,170");

    /// <summary>
    /// The remainder scatters the rain without a random source: drops 0, 1, 2 and 3 are raised by
    /// 0, 53, 106 and 29. The figure comes after it and covers what falls behind.
    /// </summary>
    public static Cut Wanderer() =>
        Face("WANDERER", .7f)
            .Slit.Repeat(14, (rain, i) => rain.Line(2, (i * 10 - 62, 110 + i * 53 % 130), (i * 10 - 68, 90 + i * 53 % 130)))
            .Put(People.Zizuvuraz.Draw(Pose.Walk(.25f)), 0, 42, .44f);

    /// <summary>It comes from above, out of her sleeve.</summary>
    static Cut Hand() =>
        new Cut()
            .Pale.Shape("-22,30 22,30 ~38,-30 34,-64 -34,-64 ~-34,-20")
            .Repeat(4, (hand, i) => hand.Taper(18, 9, $"{i * 17 - 26},-56 ~{i * 24 - 38},-100 {i * 28 - 44},{-150 + Math.Abs(i * 2 - 4) * 7}"))
            .Taper(22, 10, "26,-14 ~58,-44 74,-84")
            .Flame.Line(6, "-22,-86 -4,-84")
            .Line(7, "-26,12 26,12")
            .Line(4, "-28,0 28,0")
            .Body.Shape("-62,170 62,170 44,26 ~0,36 -44,26")
            .Accent.Line(7, "-44,30 ~0,40 44,30");

    /// <summary>
    /// Its points reach 100 from the centre, so the size given to Put reads as a reach in
    /// hundredths: .15 gives 15.
    /// </summary>
    static Cut Spark() => new Cut().Flame.Shape("0,100 18,18 100,0 18,-18 0,-100 -18,-18 -100,0 -18,18");

    /// <summary>
    /// The ground begins at 40 to leave a strip below it for the title. Callers go on drawing in
    /// the Cut returned here and choose their own ink first.
    /// </summary>
    static Cut Face(string title, float ground) => Blank().Tone(ground).Box(-76, 40, 152, 211, 5).Put(Lettering(title, 19, dark: true), 0, 13);

    static Cut Blank() => new Cut().Pale.Box(-CardWidth / 2f, 0, CardWidth, CardHeight, 10);
}
