/*
 * Draws the props of the town, each call building a new Cut. The whole medal and its two halves
 * share their pieces: HalfStamp gives the relief and Words the lettering, so the three drawings
 * agree. Lily and Sailor are the units that Flowers and ShipsCompany repeat.
 */
namespace Lantern.Art;

/// <summary>What changes hands in the town.</summary>
public static class Ep6TownItems
{
    /// <summary>
    /// Stems 0 to 4 turn by 36, 18, 0, -18 and -36, a fan about the point 22 up, where the wrapping
    /// goes over them. The odd ones are larger, which staggers the heads.
    /// </summary>
    public static Cut Flowers() =>
        new Cut()
            .Repeat(5, (bunch, stem) => bunch.Put(Lily(), 0, 22, stem % 2 == 0 ? .9f : 1.05f, turn: 36 - stem * 18))
            .Accent.Shape("-9,16 9,16 9,27 -9,27")
            .Line(3, "6,20 ~20,14 22,2");

    /// <summary>
    /// The tube is drawn level, each section overlapping the next by 4, and only then lifted and
    /// turned as one piece.
    /// </summary>
    public static Cut Telescope() =>
        new Cut().Put(new Cut().Flame.Box(-58, -6, 36, 12).Box(-26, -9, 36, 18).Accent.Box(6, -12, 44, 24).Flame.Box(46, -15, 10, 30, 2), 0, 48, turn: 35);

    public static Cut Necklace() =>
        new Cut()
            .Pale.Line(3.5f, "-16,98 ~-38,74 ~-28,44 ~0,30 ~28,44 ~38,74 22,96")
            .Accent.Shape("0,0 ~-16,16 ~-11,30 0,25 ~11,30 ~16,16")
            .Pale.Oval(-6, 21, 2.5f);

    /// <summary>The half that fits <see cref="Ep6Items.HalfMedal"/>.</summary>
    public static Cut OtherHalf() =>
        new Cut()
            .Flame.Shape("0,96 ~-24,90 ~-42,72 ~-48,48 ~-42,24 ~-24,6 0,0 8,20 -6,36 8,54 -6,74")
            .Put(HalfStamp(), flip: true)
            .Put(Words().Within(-55, 70, 50.5f, 20))
            .Put(Words().Within(-50, 5, 55, 20));

    /// <summary>
    /// The crack runs through the same points as the broken edge in OtherHalf, so change both
    /// together.
    /// </summary>
    public static Cut Ornament() =>
        new Cut()
            .Flame.Oval(0, 48, 48)
            .Pair(HalfStamp())
            .Shade.Shape("-13,38 ~0,34 13,38 ~8,29 0,27 ~-8,29")
            .Shape("0,54 -3,43 3,43")
            .Line(.8f, "0,96 -6,74 8,54 -6,36 8,20 0,0")
            .Put(Words());

    /// <summary>What is struck on the right half: a beaded rim, one side of a player's mask, and the end of each word.</summary>
    public static Cut RightHalf() => HalfStamp().Put(Words().Within(-2.8f, 70, 50, 20)).Put(Words().Within(5, 5, 50, 20));

    /// <summary>
    /// The halves crop this along the break: on the left ADMIT ends at -55 + 50.5 = -4.5, and ONE
    /// is parted at x 5.
    /// </summary>
    static Cut Words() => new Cut().Put(Lettering("ADMIT", 10, dark: true), 0, 77).Put(Lettering("ONE", 10, dark: true), 0, 10);

    /// <summary>
    /// Only the right side is drawn, for callers to flip or pair. The beads stand 15 to 165 degrees
    /// from the top, so none lies on the middle line to be doubled by its mirror image.
    /// </summary>
    static Cut HalfStamp() =>
        new Cut()
            .Shade.Repeat(11, (rim, i) => rim.Oval(43 * MathF.Sin((i + 1) * MathF.PI / 12), 48 + 43 * MathF.Cos((i + 1) * MathF.PI / 12), 1.8f))
            .Line(2, "3,70 ~14,70 24,74 ~25,50 ~17,30 7,22")
            .Shape("8,53 ~13,59 20,54 ~14,55")
            .Line(1.4f, "8,61 ~14,65 20,62");

    /// <summary>Forty men in four rows, the first on a bench; and under the bench a pair of boots too many.</summary>
    public static Cut ShipsCompany() =>
        new Cut()
            .Pale.Box(-58, 2, 116, 94, 2)
            .Tone(.5f)
            .Box(-51, 10, 102, 78)
            .Body.Repeat(10, (legs, i) => legs.Box(i * 10 - 48, 12, 2.4f, 18).Box(i * 10 - 44, 12, 2.4f, 18))
            .Put(new Cut().Pair(new Cut().Accent.Shape("1,12 8,12 8,15 5,16 5,23 1,23")), 13)
            .Body.Repeat(40, (crew, i) => crew.Put(Sailor(), i % 10 * 9.8f - 46 + i / 10 % 2 * 3.6f, 74 - i / 10 * 11 + i * 37 % 5))
            .Tone(.75f)
            .Box(-51, 27, 102, 2.4f);

    static Cut Sailor() => new Cut().Shape("-4.6,-18 -4.2,-4 4.2,-4 4.6,-18").Box(-3.6f, 1, 7.2f, 3.4f, 1).Pale.Oval(0, -1, 2.3f, 2.8f);

    static Cut Lily() => new Cut().Lift.Line(3, "0,-22 0,52").Pale.Shape("0,46 -12,70 -4,65 0,76 4,65 12,70").Flame.Oval(0, 62, 2.5f);
}
