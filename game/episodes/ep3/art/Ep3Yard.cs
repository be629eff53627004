/*
 * Draws the yard, the tomb and the broken wall, and what grows over them. Where an opening needs a
 * frame, one outline string is used twice, first enlarged as the rim and then at its own size, so
 * the two stay matched. Willow and Roots build a Cut in loops, and Willow hands its Cut to Twig,
 * which draws straight into it. Leaf and Fermata are small signs reused by several of the larger
 * drawings. Irregular shapes come from a fixed seed or from remainders, so a drawing comes out
 * alike each time.
 */
namespace Lantern.Art;

/// <summary>The yard of the house beyond the fog, and the singer's tomb from without and within.</summary>
public static class Ep3Yard
{
    /// <summary>
    /// Window draws it at 1.14 and lowered by 14 for the frame, about 12 wider on either side, and
    /// again at full size for the lit glass.
    /// </summary>
    const string Pane = "-84,0 -84,200 ~-50,236 0,260 ~50,236 84,200 84,0";

    /// <summary>The violinist's window, with him in it: at his violin, or bent over his last bar.</summary>
    public static Cut Window(bool writing = false)
    {
        // Ends on Body so that both figures below begin in the dark ink and not in the light of
        // the pane.
        var window = new Cut().Put(new Cut().Shape(Pane), 0, -14, 1.14f).Flame.Shape(Pane).Body;
        if (writing)
            window
                .Shape("-66,0 ~-60,70 ~-20,100 ~14,60 10,0")
                .Shape("-26,80 ~-18,128 ~12,142 32,120 30,110 40,90 26,94 16,80")
                .Line(12, "-10,60 44,34")
                .Taper(3, 11, "48,24 ~54,56 68,84");
        else
            window
                .Shape("-66,0 ~-62,90 ~-32,122 ~-4,90 -6,0")
                .Shape("-62,110 ~-58,164 ~-30,182 -8,166 -6,156 8,142 -6,140 -10,124 -30,116")
                .Oval(2, 116, 20, 12)
                .Oval(28, 116, 14, 10)
                .Line(6, "30,116 70,118")
                .Line(11, "-20,84 30,70 60,110")
                .Line(3, "0,70 40,200");
        // The glazing bar comes after the figure, which therefore stands behind the window.
        return window.Line(5, "-84,200 84,200").Box(-110, -22, 220, 18).Lamp(0, 130, 240, .5f);
    }

    /// <summary>They come from the left and end with two side by side.</summary>
    public static Cut LastFootprints()
    {
        // One print lying along x with the toe to the right; the same Cut is put down eight times.
        var sole = new Cut().Oval(8, 0, 15, 5.5f).Oval(-17, 0, 7, 4.5f);
        // Min holds the last step back: prints 0 to 6 go from x -480 to -36, and print 7 stays at
        // -36. The remainder sets it 18 higher, so the final two stand side by side.
        return new Cut().Repeat(8, (cut, i) => cut.Put(sole, Math.Min(i, 6) * 74 - 480, i % 2 * 18));
    }

    /// <summary>A willow that leans to the right and lets its twigs hang.</summary>
    public static Cut Willow()
    {
        var tree = new Cut().Shape("-110,0 ~-56,50 ~-44,200 ~-56,340 ~-10,480 40,470 ~24,350 ~50,200 ~56,60 120,0");
        // The seed is fixed, and one number is drawn for each twig in turn, so a bough added in
        // the middle changes the lengths of those after it.
        var random = new Random(4);
        // The sign of reach gives the side a bough grows to, and top is the height of its bend.
        foreach (var (reach, top) in new[] { (-330f, 590f), (-200, 680), (-40, 720), (170, 720), (380, 670), (520, 570) })
        {
            tree.Taper(44, 4, $"0,420 ~{reach * .22f},{top - 90} ~{reach * .62f},{top} {reach},{top - 36}");
            // Seven twigs hang from half the reach out to .998 of it. Their starting points are
            // highest at twig 2 and sink to top - 34 at twig 6, close to the bough's end at top -
            // 36. Lengths run from 130 to 319.
            for (var twig = 0; twig < 7; twig++)
                Twig(tree, reach * (.5f + twig * .083f), top - MathF.Abs(twig - 2) * 8 - 2, 130 + random.Next(190), MathF.Sign(reach));
        }
        return tree;
    }

    public static Cut Resin() =>
        new Cut()
            .Shape("-52,112 ~-6,150 54,158 ~10,112")
            .Flame.Shape("-44,115 ~-4,141 46,153 ~6,120")
            .Taper(5, 13, "-26,120 ~-30,96 -27,70")
            .Taper(7, 19, "0,130 ~5,80 ~-1,44 2,10")
            .Taper(5, 11, "26,140 ~29,120 27,100")
            .Oval(2, -24, 8, 12)
            .Lamp(0, 80, 150, .5f);

    /// <summary>A small domed temple; its door is cut apart.</summary>
    public static Cut Tomb() =>
        new Cut()
            .Tone(.14f)
            .Box(-230, 0, 460, 540)
            .Body.Shape("-240,590 ~-200,720 ~-90,810 ~0,828 ~90,810 ~200,720 240,590")
            .Box(-290, 530, 580, 34)
            .Box(-270, 560, 540, 34)
            .Box(-310, -16, 620, 34)
            .Pair(new Cut().Box(236, 0, 36, 540).Box(166, 0, 36, 540).Box(158, 500, 122, 18).Put(Ornaments.Urn().Muted(), 266, 592, .6f))
            .Slit.Pair(new Cut().Slit.Line(2, "70,596 ~56,720 14,820").Line(2, "160,596 ~130,720 44,812"))
            .Body.Box(-8, 820, 16, 50)
            .Put(Fermata(), 0, 880, .8f);

    /// <summary>
    /// Frame and opening are shared by both states. The frame is enlarged from 0,0, so it widens by
    /// 10 on either side and rises by 45 but keeps the same threshold. When closed, the lock plate
    /// follows the bars so as to lie over them, and the keyhole follows the plate.
    /// </summary>
    public static Cut TombDoor(bool open = false)
    {
        const string arch = "-100,0 -100,340 ~-70,420 ~0,450 ~70,420 100,340 100,0";
        var door = new Cut().Put(new Cut().Shape(arch), size: 1.1f).Tone(open ? .8f : .42f).Shape(arch).Body;
        return open
            ? door.Tone(.56f).Box(-100, 0, 200, 70)
            : door.Repeat(7, (bars, i) => bars.Box(-78 + i * 25, 0, 6, 440))
                .Box(-100, 0, 200, 150)
                .Box(-100, 320, 200, 10)
                .Flame.Box(-70, 190, 36, 50, 5)
                .Deep.Oval(-52, 216, 6, 10);
    }

    /// <summary>The sign for holding a note.</summary>
    public static Cut Fermata() => new Cut().Shape("-70,0 ~-50,56 ~0,80 ~50,56 70,0 64,0 ~44,44 ~0,62 ~-44,44 -64,0").Oval(0, 14, 13);

    public static Cut Plaque() => new Cut().Box(-96, 0, 192, 140, 10).Pale.Box(-84, 12, 168, 116, 4).Put(Fermata(), 0, 34, .9f);

    /// <summary>A stone table with nothing on it but leaves.</summary>
    public static Cut Bier() =>
        new Cut()
            .Box(-290, 0, 580, 26)
            .Shape("-250,24 250,24 ~226,80 250,140 -250,140 ~-226,80")
            .Box(-280, 136, 560, 26, 5)
            .Slit.Repeat(4, (cut, i) => cut.Line(3, $"{-200 + i * 100},116 ~{-150 + i * 100},76 {-100 + i * 100},116"))
            .Pale.Shape("-280,162 280,162 250,184 -250,184")
            .Repeat(7, (cut, i) => cut.Put(Leaf(), -200 + i * 9, 172, 1.1f + i % 3 * .3f, 75 - i * 25))
            .Put(Leaf(), 60, 172, 1, -80);

    /// <summary>The breach in the wall; the night and the bookshop are seen through it.</summary>
    public static Cut Breach()
    {
        // Used for the rim and for the view, so the broken edge keeps one thickness in proportion
        // when the outline changes.
        const string gap =
            "-170,0 -170,70 -200,70 -200,190 -160,190 -160,310 -120,310 -120,420 -50,420 -50,490 60,490 60,440 130,440 130,330 180,330 180,180 150,180 150,0";
        // Kept in a variable because RemoveAll returns a count and would end the chain of drawing
        // calls.
        var night = new Cut().Sky.Shape(gap).AtNight();
        night.Scraps.RemoveAll(star => star.Mark == Mark.Sky); // they would be as green as the leaves
        // Layers run from back to front: rim, night, rooftops, the lit shop front with its dark
        // door, and the roof.
        return new Cut()
            .Put(new Cut().Shape(gap), size: 1.07f)
            .Put(night)
            .Tone(.2f)
            .Shape("-168,0 -168,150 -120,230 -76,150 -76,110 -30,110 -30,60 148,60 148,0")
            .Flame.Box(-10, 8, 130, 120)
            .Body.Box(10, 8, 34, 84)
            .Put(Ep3Bookstore.BookRoof(), 55, 176, .19f);
    }

    /// <summary>Roots that have come up at the right and taken hold of the wall.</summary>
    public static Cut Roots()
    {
        var roots = new Cut()
            .Taper(130, 14, "290,-40 ~250,200 ~230,400 ~80,520 ~-120,560 ~-300,660 -480,650")
            .Taper(70, 8, "300,200 ~330,460 ~200,640 ~40,700 -60,780")
            .Taper(44, 5, "40,530 ~-120,440 ~-200,330 ~-196,170 ~-240,60 -330,-10")
            .Taper(26, 3, "-140,566 ~-260,520 ~-320,420 -400,400")
            .Taper(50, 5, "260,40 ~190,-10 ~100,-30 20,-24");
        // The hairs hang along the first root: their starts sink by 11 for every 46 to the right.
        // The remainder varies the length, 92 for hair 0, 129 for hair 1 and 96 for hair 2.
        for (var hair = 0; hair < 12; hair++)
            roots.Taper(
                7,
                1,
                $"{-400 + hair * 46},{652 - hair * 11} ~{-412 + hair * 46},{600 - hair * 12} {-396 + hair * 46},{560 - hair * 11 - hair * 37 % 70}"
            );
        foreach (
            var (x, y, turn) in new[] { (-478, 650, 70), (-420, 660, 10), (-398, 400, 110), (-330, 430, 40), (-200, 250, 60), (-250, 636, -20), (-260, 40, 30) }
        )
            roots.Put(Leaf(), x, y, 1, turn);
        return roots;
    }

    /// <summary>
    /// Integer division makes the rows: stones 0 to 3 lie at height 16, while 4 and 5 lie at 52,
    /// shifted right by 50. The turns run -20, 3, -14, 9, -8 and 15.
    /// </summary>
    public static Cut FallenStones() =>
        new Cut().Repeat(6, (heap, i) =>
            heap.Put(new Cut().Tone(i % 3 * .09f).Box(-36, -18, 72, 36, 3), i % 4 * 62 + i / 4 * 50, 16 + i / 4 * 36, turn: i * 23 % 40 - 20)
        );

    /// <summary>
    /// The stalk is at 0,0, so a turn swings the leaf about the point where it is attached.
    /// </summary>
    public static Cut Leaf() => new Cut().Sky.Shape("0,0 ~-11,20 0,46 ~11,20").Shade.Line(1.4f, "0,2 0,38");

    /// <summary>
    /// Draws into the given tree and returns nothing; x,y is the upper end, and side is 1 or -1 for
    /// the way it bends.
    /// </summary>
    static void Twig(Cut tree, float x, float y, float length, int side)
    {
        tree.Taper(3.4f, 1.2f, $"{x},{y} ~{x + side * 14},{y - 50} {x + side * 18},{y - length}");
        // Leaves alternate because 52 is twice the step and 44 the start: 44 and 96 go right, 70
        // and 122 left. A length of 130 gives these four, and one of 44 or less gives none.
        for (var down = 44; down < length; down += 26)
            tree.Taper(6, 1, $"{x + side * 16},{y - down} {x + side * 16 + (down % 52 == 44 ? 11 : -11)},{y - down - 24}");
    }
}
