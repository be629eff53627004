/*
 * Draws both sides of the postcard at full size. Each side gathers everything on one card, whose
 * calls change it in place even where their result is dropped, and only then puts it into a new
 * Cut, so that picture, writing and stamp tilt together. The writing is computed from a line
 * number and is the same on every call.
 */
namespace Lantern.Art;

public static partial class Ep2Items
{
    /// <summary>The postcard held before the eye: the pier while it still had something on it.</summary>
    public static Cut PostcardView()
    {
        var card = new Cut().Pale.Box(-440, 0, 880, 580, 14).Tone(.62f).Box(-410, 30, 820, 520).Tone(.7f).Box(-410, 200, 820, 190).Flame.Oval(170, 290, 130);
        // The sea reaches y 200 and is painted after the sun, whose lower edge is at 160, so the
        // sun seems to sink into it. The glints narrow from 110 to 44 as they come nearer.
        card.Tone(.42f).Box(-410, 30, 820, 170).Flame.Repeat(7, (glints, i) => glints.Oval(170 + i % 2 * 30 - 15, 188 - i * 20, 110 - i * 11, 3));
        card.Put(Pier(), 0, 140).Pale.Repeat(3, (gulls, i) => gulls.Put(new Cut().Line(3, "-18,4 ~-9,9 0,0 ~9,9 18,4"), 290 + i * 36, 450 + i * 47 % 60));
        return new Cut().Put(card.Put(new Cut().Accent.Inlay(Lettering("Wish you were here", 40)), -136, 476), turn: 3);
    }

    /// <summary>Written small, to the edge, as by somebody who has given up on envelopes.</summary>
    public static Cut PostcardBack()
    {
        var card = new Cut().Pale.Box(-440, 0, 880, 580, 14).Tone(.8f).Box(-424, 16, 848, 548, 8).Tone(.34f).Line(3, "30,60 30,500");
        card.Repeat(11, (lines, i) => lines.Put(Handwriting(i), -396, 466 - i * 38))
            .Repeat(3, (address, i) => address.Line(2, $"80,{270 - i * 60} 396,{270 - i * 60}"));
        // The address stands 12 above the rules at 270 and 210; the third rule stays empty.
        card.Put(Handwriting(12).Sized(.62f), 96, 282).Put(Handwriting(5).Sized(.56f), 96, 222);
        card.Accent.Box(290, 396, 110, 132).Pale.Line(2, "298,404 392,404 392,520 298,520 298,404").Put(Animals.Crow().Sized(.9f), 342, 424);
        // The postmark follows the stamp because it must lie on it: the outer ring reaches x 318
        // and the stamp begins at 290.
        card.Tone(.4f)
            .Repeat(2, (mark, i) => mark.Ring(268, 452, 50 - i * 14, 3))
            .Repeat(3, (waves, i) => waves.Line(3, $"90,{480 - i * 20} ~130,{490 - i * 20} 170,{480 - i * 20} ~196,{472 - i * 20} 222,{480 - i * 20}"));
        return new Cut().Put(card, 0, 0, turn: -2);
    }

    /// <summary>One line of it, seen too briefly to be read.</summary>
    static Cut Handwriting(int line)
    {
        var points = Enumerable
            .Range(0, 66 - line * 7 % 9)
            .Where(i => (i + line * 3) % 7 != 0)
            .Select(i => (X: i * 6f, Y: i % 2 * 9f + (i * 5 + line) % 4 * 2.5f))
            .ToArray();
        return new Cut()
            .Tone(.12f)
            .Repeat(points.Length - 1, (ink, i) =>
            {
                // Neighbours within a word are 6 apart and those across a gap 12, so 7 tells them
                // apart and no stroke joins two words.
                if (points[i + 1].X - points[i].X < 7)
                    ink.Line(2.2f, points[i], points[i + 1]);
            });
    }

    /// <summary>
    /// Ten piles leave nine gaps; each brace runs from the middle of one pile to the middle of the
    /// next, such as -400 to -320.
    /// </summary>
    static Cut Pier() =>
        new Cut()
            .Box(-410, 110, 740, 12)
            .Box(-410, 144, 740, 3)
            .Repeat(49, (rail, i) => rail.Box(i * 15 - 408, 120, 2, 26))
            .Repeat(10, (piles, i) => piles.Box(i * 80 - 404, 0, 8, 112))
            .Repeat(9, (braces, i) => braces.Line(2.5f, $"{i * 80 - 400},24 {i * 80 - 320},108").Line(2.5f, $"{i * 80 - 400},108 {i * 80 - 320},24"))
            .Repeat(6, (pavilion, i) => pavilion.Box(82 + i * 34, 120, 7, 80))
            .Shape("62,196 278,196 244,218 ~226,262 ~184,288 170,322 ~156,288 ~114,262 96,218")
            .Line(3, "170,320 170,364")
            .Repeat(3, (lamps, i) => lamps.Box(i * 150 - 350, 120, 4, 100).Oval(i * 150 - 348, 226, 9))
            .Put(People.LadyInTheRain.Draw(Pose.Idle).Silhouette(), -120, 120, .22f)
            .Accent.Shape("171,364 212,354 171,342");
}
