/*
 * Draws gravestones, an opened grave and views of them as Cuts, and keeps no state between calls
 * apart from nothing but its fixed coordinates. The stones stand on y 0; those with initials pass
 * through Lettered, each giving the height at which its letters go. Close takes such a finished
 * stone, sets it before Evening and lays grasses over its foot. Close, OpenGrave and the two views
 * from below are laid out about 0,0 as the middle of the picture instead.
 */
namespace Lantern.Art;

/// <summary>The graveyard above the town.</summary>
public static class Ep6Graves
{
    /// <summary>A thorn that the wind has combed to the left for a century.</summary>
    public static Cut Thorn() =>
        new Cut()
            .Taper(110, 40, "0,-20 ~-20,130 ~-110,290 -300,400")
            .Taper(42, 6, "-290,396 ~-560,470 ~-860,470 -1160,510")
            .Taper(40, 5, "-70,240 ~-90,400 ~-260,540 ~-540,590 -800,600")
            .Taper(24, 4, "-250,376 ~-430,372 ~-620,392 -820,372")
            .Taper(40, 4, "0,30 ~50,-4 120,-14")
            .Repeat(9, (cut, i) =>
                cut.Put(Bough(300 - i * 8, i + 2), -300 - i * 98, 404 + MathF.Min(i * 27, 62) + i * i * .3f, turn: i % 2 * 26 - 20, flip: true)
            )
            .Repeat(4, (cut, i) => cut.Put(Bough(280, i + 20), -130 - i * 150, 450 + MathF.Min(i * 86, 128), turn: -14, flip: true));

    /// <summary>
    /// A cask: the sides swell from 58 at the foot to about 74 halfway up, and the two boxes are
    /// its hoops. The initials go in at 88, between the lower hoop, which ends at 43, and the
    /// upper, which begins at 164.
    /// </summary>
    public static Cut Cooper(string initials = "T.M.") =>
        Lettered(initials, new Cut().Shape("-58,0 58,0 ~74,100 58,200 -58,200 ~-74,100").Tone(.1f).Box(-66, 34, 132, 9).Box(-64, 164, 128, 9), 88);

    /// <summary>
    /// The sides narrow slowly up to 250 and then run to a point at 310. The ring, 18 about 232,
    /// just reaches that shoulder, and the initials at 140 stay well below it.
    /// </summary>
    public static Cut Widow(string initials = "E.B.") =>
        Lettered(initials, new Cut().Shape("-66,0 66,0 66,30 54,36 46,250 0,310 -46,250 -54,36 -66,30").Tone(.1f).Ring(0, 232, 18, 5), 140);

    /// <summary>A lamb lies on it, asleep.</summary>
    public static Cut Infant(string initials = "J.") =>
        Lettered(
            initials,
            new Cut()
                .Box(-48, 0, 96, 100, 10)
                .Shape("-46,96 ~-52,106 ~-42,120 ~-26,119 ~-12,130 ~12,137 ~36,129 ~46,112 42,96")
                .Tone(.1f)
                .Line(1.6f, "-45,109 ~-41,107 -37,109")
                .Shape("-30,116 ~-18,112 ~-15,103 ~-25,106"),
            34
        );

    /// <summary>Dressed on one side, and still rough on the other.</summary>
    public static Cut Edda(string initials = "E.") =>
        Lettered(
            initials,
            new Cut()
                .Shape("-66,0 84,0 92,60 76,96 94,150 80,196 90,246 44,262 14,250 0,236 ~-44,222 -66,170")
                .Tone(.1f)
                .Line(4, "-52,14 -52,166 ~-34,208 -4,220"),
            120
        );

    /// <summary>
    /// Arms, disc and rays share the centre 0,275, so they must move together. Long rays of 58 and
    /// short ones of 36 alternate inside the disc of 66; the count has to stay even, or two long
    /// ones would meet where the wreath closes.
    /// </summary>
    public static Cut Cross() =>
        new Cut()
            .Shape("-70,0 70,0 60,40 30,46 22,380 -22,380 -30,46 -60,40")
            .Box(-104, 252, 208, 46)
            .Oval(0, 275, 66)
            .Put(Carvings.Wreath(8, i => new Cut().Tone(.7f).Shape($"0,0 -9,14 0,{(i % 2 == 0 ? 58 : 36)} 9,14")), 0, 275)
            .Accent.Oval(0, 275, 7);

    /// <summary>The evening as it is seen from where one lies, through a hole that somebody digs.</summary>
    public static Cut HoleFromBelow() => new Cut().Repeat(4, (hole, i) => hole.Tone(.3f + i * .2f).Shape(Ragged(760 - i * 56, 480 - i * 40, i)));

    /// <summary>He looks in from above, under the thorn.</summary>
    public static Cut DiggerFromBelow() =>
        new Cut()
            .Put(People.Zizuvuraz.Draw(Pose.Reach with { Lean = 30, Nod = 20 }).Silhouette(), -480, -1060, 3.1f)
            .Put(Bough(460, 3), 640, 300, 1.3f, flip: true)
            .Put(Bough(400, 7), 520, 470, 1.2f, turn: 30, flip: true)
            .Within(-960, -540, 1920, 1080);

    /// <summary>
    /// Sets 22 points round an ellipse and pulls each in by 0 to 20 per cent, in a fixed pattern
    /// that the ring number shifts, so neighbouring rings differ but each comes out the same every
    /// time. For ring 0 at 760 by 480, point 1 is pulled in to .9 and becomes 656,122. Rounding to
    /// whole units keeps decimal signs away from the comma between x and y.
    /// </summary>
    static string Ragged(float width, float height, int ring) =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, 22)
                .Select(i => (Angle: i * MathF.Tau / 22, Away: 1 - (i * 7 + ring) % 5 * .05f))
                .Select(point => $"{MathF.Cos(point.Angle) * width * point.Away:0},{MathF.Sin(point.Angle) * height * point.Away:0}")
        );

    /// <summary>The slab before the cross.</summary>
    public static Cut Slab() => new Cut().Shape("-110,0 110,0 110,16 84,44 -84,44 -110,16").Tone(.3f).Shape("-106,18 106,18 82,42 -82,42");

    /// <summary>
    /// The slab is pushed to the right and tilted, yet its near end still lies over the pit, whose
    /// foot reaches x 100. It must therefore be painted after the pit.
    /// </summary>
    public static Cut Pit() =>
        new Cut().Tone(-.3f).Shape("-100,4 100,4 80,40 -80,40").Put(Slab(), 160, 10, turn: 16).Put(Ep6Items.CompassPointing(4), -20, 8, .5f);

    /// <summary>A stone from close by, about the middle of the view. One over which words are written comes without its initials.</summary>
    public static Cut Close(Cut stone, float size, float x, float y) =>
        Evening()
            .Put(new Cut().Put(stone).Darker(-.12f), x, y, size)
            .Tone(.04f)
            .Shape("-980,-560 980,-560 980,-500 ~400,-450 ~-300,-440 -980,-480")
            .Put(Grasses(1900, 230, 4, -.5f), 0, -520);

    /// <summary>The grave from above, about the middle of the view.</summary>
    public static Cut OpenGrave() =>
        new Cut()
            .Repeat(4, (cut, i) =>
                cut.Tone(.5f - i * .12f)
                    .Shape($"{-760 + i * 70},{-270 + i * 36} {740 - i * 64},{-290 + i * 36} {700 - i * 60},{460 - i * 44} {-700 + i * 60},{480 - i * 44}")
            )
            .Repeat(6, (cut, i) => cut.Put(Bough(240, i).Darker(-.05f), i % 2 * 1440 - 720, i / 2 * 230 - 150, flip: i % 2 == 1))
            .Tone(.4f)
            .Shape("-230,150 230,150 260,330 -260,330")
            .Tone(.28f)
            .Shape("-200,166 200,166 222,310 -222,310")
            .Tone(.46f)
            .Box(-240, -130, 480, 280, 8)
            .Accent.Box(-212, -104, 424, 228, 14)
            .Flame.Box(-170, 136, 50, 30)
            .Box(120, 136, 50, 30)
            .Shade.Oval(0, 10, 100)
            .Put(Ep6Items.HalfMedal(), 0, -82, 1.9f);

    /// <summary>
    /// Sixty bands share one foot and each is 15 shorter than the last, so a strip of every band
    /// stays visible and the tone runs from .5 at the top to about .88 below. Painted the other way
    /// round, the tallest would hide the rest. It overlaps a view of 1920 by 1080 by 20 on each
    /// side.
    /// </summary>
    static Cut Evening() => new Cut().Repeat(60, (cut, i) => cut.Tone(.5f + i * .0065f).Box(-980, -560, 1960, 1120 - i * 15));

    /// <summary>
    /// Adds the letters to the stone it is given and returns that, so each caller hands over a
    /// newly made Cut. They go on last, over the carving, at the height the caller picks to suit
    /// its outline.
    /// </summary>
    static Cut Lettered(string initials, Cut stone, float up) => stone.Put(new Cut().Tone(.7f).Inlay(Lettering(initials, 50)), 0, up);
}
