/*
 * Draws the bathroom's fittings, from the pipes to the mirror. Curtain does the most: it lays out
 * ten folds by how far it is drawn, then puts over them the shadows of TableGramophone and
 * BaldDoll for as long as the cloth reaches far enough. Its rings sit at 526 and CurtainRail's bar
 * at 530, so the two meet only when drawn from the same origin. TableGramophone includes a Horn at
 * rest, which can also be drawn alone and louder.
 */
namespace Lantern.Art;

/// <summary>The bathroom of the house beyond the fog.</summary>
public static class Ep3Bathroom
{
    /// <summary>Water pipes, ranked like those of an organ.</summary>
    public static Cut Pipes(int count = 15) => new Cut().Repeat(count, (cut, i) =>
        {
            // Dividing by 2f keeps the half for an even count: 15 pipes run from -7 to 7, but 4
            // from -1.5 to 1.5.
            var aside = i - (count - 1) / 2f;
            // The square makes the row rise towards both ends: of 15 pipes the middle one is 300
            // high and the outermost, at 392 to either side, 574.4.
            var (x, top) = (aside * 56, 300 + aside * aside * 5.6f);
            cut.Body.Box(x - 17, 0, 34, top).Box(x - 22, top - 10, 44, 14, 4).Box(x - 21, top * .45f, 42, 9);
            cut.Slit.Shape($"{x - 10},{top - 90} {x + 10},{top - 90} {x},{top - 62}");
        });

    /// <summary>The rail and its two posts.</summary>
    public static Cut CurtainRail() =>
        new Cut()
            .Pair(new Cut().Box(326, 0, 12, 560).Oval(332, 570, 15).Taper(9, 4, "332,540 ~220,560 ~110,610 ~40,600 ~36,574 58,578"))
            .Line(10, "-332,530 332,530")
            .Put(Ironwork.Palmette(30, 6), 0, 590);

    /// <param name="drawn">From 0, shut, to 1, gathered at the left. Shut, it shows the shadow of what seems a lady in her bath.</param>
    public static Cut Curtain(float drawn = 0)
    {
        const int folds = 10;
        // A fold is 64 wide when shut and 9 when fully drawn; the left end stays at -320.
        var fold = (640 - 550 * drawn) / folds;
        var curtain = new Cut().Repeat(folds, (cut, i) =>
        {
            var x = -320 + i * fold;
            // Each fold reaches one unit past both its sides, so neighbours overlap and no gap
            // shows between them.
            cut.Pale.Shape($"{x - 1},518 ~{x + fold / 2},508 {x + fold + 1},518 {x + fold + 1},112 ~{x + fold / 2},98 {x - 1},112");
        });
        curtain.Fuse().Accent.Box(-321, 126, fold * folds + 2, 14);
        curtain.Repeat(folds, (cut, i) => cut.Shade.Taper(1, 6, $"{-318 + i * fold},512 {-316 + i * fold},112").Flame.Ring(-320 + i * fold, 526, 10, 3));

        // each shadow stays until the curtain has passed it
        var edge = 320 - 550 * drawn;
        // The edge is the right end of the last fold, as -320 + 10 * fold comes to the same. It
        // falls below 0 at a drawn of about .58, and from there no shadow is added.
        if (edge < 0)
            return curtain;
        var inTheBath = new Cut().Put(TableGramophone(), -112, 140, 1.2f);
        // The doll sits further right, so it goes first, at a drawn of about .145; after that only
        // the gramophone is left.
        if (edge > 240)
            inTheBath.Put(BaldDoll().Put(Ep3Items.Wig(), 0, 76, 1.4f), 150, 140, 1.55f);
        return curtain.Put(new Cut().Tone(.5f).Inlay(inTheBath).Fuse());
    }

    public static Cut Tub() =>
        new Cut()
            .Pair(new Cut().Flame.Taper(26, 10, "170,50 ~200,24 214,0"))
            .Shape("-296,186 ~-170,152 ~150,150 296,176 ~250,80 ~170,32 ~0,26 ~-170,32 ~-254,86")
            .Pale.Line(15, "-298,186 ~-170,154 ~150,152 298,176");

    /// <summary>
    /// The arm ends at -24,172, which is also where Horn puts its origin, so the horn grows from
    /// the arm's tip. Move both together.
    /// </summary>
    public static Cut TableGramophone() =>
        new Cut()
            .Box(-70, 0, 140, 70, 5)
            .Oval(0, 78, 62, 8)
            .Accent.Oval(0, 80, 18, 3)
            .Body.Line(6, "70,44 96,44 96,62")
            .Taper(9, 15, "-60,70 ~-84,120 ~-60,164 -24,172")
            .Put(Horn());

    /// <summary>Its horn, swelling with what the record plays.</summary>
    public static Cut Horn(float loudness = 0) =>
        new Cut().Put(
            new Cut()
                .Accent.Shape("-10,-10 ~44,-6 94,-56 ~148,-2 ~152,78 108,128 ~54,42 -12,10")
                .Deep.Shape("94,-56 ~148,-2 ~152,78 108,128 ~94,68 ~84,-2")
                .Flame.Line(4, "94,-56 ~148,-2 ~152,78 108,128"),
            -24,
            172,
            1 + loudness * .14f
        );

    /// <summary>
    /// It has no hair of its own because Curtain puts the wig on it.
    /// </summary>
    public static Cut BaldDoll() =>
        new Cut()
            .Shape("-24,128 24,128 ~20,90 ~52,40 62,0 -62,0 ~-52,40 ~-20,90")
            .Pale.Taper(15, 10, "-24,118 ~-54,100 -82,124")
            .Taper(15, 10, "24,118 ~52,90 64,58")
            .Oval(0, 128, 28, 8)
            .Oval(0, 168, 35, 37)
            .Body.Oval(-13, 168, 7)
            .Oval(13, 168, 7, 2)
            .Shade.Line(2, "-14,194 -6,198 0,193 14,197")
            .Accent.Oval(0, 147, 5, 4)
            .Oval(-22, 154, 5)
            .Oval(22, 154, 5);

    /// <summary>A round mirror, all steam, over a basin.</summary>
    public static Cut MirrorAndBasin() =>
        new Cut()
            .Oval(0, 390, 104, 124)
            .Put(Ironwork.Palmette(24, 6), 0, 508)
            .Tone(.68f)
            .Oval(0, 390, 90, 110)
            .Tone(.8f)
            .Shape("~-70,400 ~-40,466 ~30,476 ~74,420 ~60,350 ~0,330 ~-56,344")
            .Tone(.5f)
            .Taper(2, 6, "-30,380 -31,306")
            .Taper(2, 6, "14,400 15,330")
            .Taper(2, 5, "44,370 44,322")
            .Body.Shape("-44,0 44,0 ~18,40 ~16,110 30,140 -30,140 ~-16,110 ~-18,40")
            .Line(8, "0,190 ~0,234 ~22,240 28,222")
            .Pale.Shape("-100,196 100,196 ~70,150 ~0,132 ~-70,150");
}
