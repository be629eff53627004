/*
 * Draws small things to be carried, built up from back to front, so the order of the calls decides
 * what covers what. A colour holds until the next one is named, and nested cuts keep their own.
 * Letter writes its lines downwards from 68 in steps of 17, with five words in each of the first
 * three and two in the last. Cloth is a reduced copy of the aviary's night picture and changes
 * with it.
 */
namespace Lantern.Art;

/// <summary>What is carried about the manor.</summary>
public static class Ep6ManorItems
{
    /// <summary>
    /// Built from the stand upwards, with overlaps that hide the joints: the boots reach 18 over
    /// legs that begin at 14, and the hat starts at about 82 over a head that ends at 88. Cheeks,
    /// eyes and moustache are drawn for one side and mirrored by Pair.
    /// </summary>
    public static Cut TinSoldier() =>
        new Cut()
            .Flame.Box(-24, 0, 48, 6, 3)
            .Pale.Shape("-11,42 -9,14 -2,14 0,36 2,14 9,14 11,42")
            .Body.Box(-12, 6, 11, 12, 2)
            .Box(1, 6, 12, 12, 2)
            .Accent.Shape("-16,32 -11,46 ~-15,68 0,73 ~15,68 11,46 16,32 0,42")
            .Line(6, "-15,67 -17,46")
            .Line(6, "15,67 20,50")
            .Pale.Line(2.6f, "-11,69 10,45")
            .Line(2.6f, "11,69 -10,45")
            .Oval(0, 79, 8, 9)
            .Pair(new Cut().Accent.Oval(5, 76.4f, 1.7f))
            .Pair(new Cut().Oval(3, 80, .9f).Taper(1.6f, .5f, "0,75.6 ~3,74.2 6,75"))
            .Body.Shape("-8,83 14,82 8,87 10,102 -10,102")
            .Line(3.4f, "22,8 22,84")
            .Flame.Line(1.6f, "22,84 22,102")
            .Oval(0, 93, 3)
            .Oval(-14, 70, 5, 2.4f)
            .Oval(14, 70, 5, 2.4f)
            .Accent.Oval(0, 106, 3.4f, 6);

    /// <summary>
    /// The rules lie at 28, 43 and 58, and the two lines of writing at 59 and 44, one above a rule
    /// each; a change to the spacing of 15 must move the writing too.
    /// </summary>
    public static Cut Envelope() =>
        new Cut()
            .Pale.Box(-52, 16, 104, 68, 3)
            .Shade.Repeat(3, (rules, i) => rules.Box(-44, 28 + i * 15, 88, .6f))
            .Tone(.34f)
            .Inlay(new Cut().Put(Pictures.Scrawl("To the Stout", 9), -1, 59))
            .Inlay(new Cut().Put(Pictures.Scrawl("Gentleman", 9), 2, 44, turn: -2))
            .Accent.Oval(38, 27, 6, 5)
            .Oval(30, 23, 2);

    /// <summary>A leaf from a copybook, whose last line is never finished.</summary>
    public static Cut Letter() =>
        new Cut().Put(
            new Cut()
                .Pale.Shape("-36,0 36,0 36,80 22,94 -36,94")
                .Shade.Shape("22,94 22,80 36,80")
                .Accent.Box(-27, 0, 1.6f, 94)
                .Tone(.2f)
                .Repeat(4, (lines, i) =>
                    lines.Put(
                        new Cut().Repeat(i == 3 ? 2 : 5, (words, j) =>
                            words.Line(1.8f, $"{j * 10},0 ~{j * 10 + 3},{5 + (i + j) % 3 * 2} ~{j * 10 + 6},0 {j * 10 + 9},2")
                        ),
                        -21,
                        68 - i * 17
                    )
                ),
            4,
            2,
            turn: 6
        );

    public static Cut Cloth() => new Cut().Put(Ep6Aviary.Night(), 0, 8, .48f);

    /// <summary>
    /// Each pass stitches one cross from two strokes, at 30, 42, 54 and 66; the last ends at 73,
    /// still inside the cloth.
    /// </summary>
    public static Cut NightCloth() =>
        new Cut()
            .Accent.Shape("-54,18 ~-47,50 -54,84 ~0,77 54,84 ~47,50 54,18 ~0,25")
            .Shade.Taper(1, 6, "-10,76 -22,28")
            .Pale.Repeat(4, (hem, i) => hem.Line(2, (30, 30 + i * 12), (38, 37 + i * 12)).Line(2, (38, 30 + i * 12), (30, 37 + i * 12)));
}
