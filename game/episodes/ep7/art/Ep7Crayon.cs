/*
 * Composes a child's crayon picture from small scenes, each drawn around its own origin and put in
 * place by Drawing. The paper's outline leaves out its upper right part, where the torn piece is
 * laid. Crayon and Scribble supply the shaky lines and the shading; both seed their chance from
 * their arguments, so the picture comes out the same each time.
 */
namespace Lantern.Art;

/// <summary>Wren's picture of everywhere.</summary>
public static class Ep7Crayon
{
    /// <summary>Fills the view from its middle.</summary>
    public static Cut Drawing() =>
        new Cut()
            .Pale.Shape("-760,-290 760,-280 762,76 684,98 632,80 564,119 486,96 424,136 342,128 330,210 288,262 311,340 270,408 273,486 -750,480")
            .Sky.Scribble(-720, 430, 940, 36)
            .Tone(.68f)
            .Crayon(7, "-280,130 -120,150 60,120 290,160")
            .Crayon(7, "-440,110 -470,60 -430,20")
            .Put(Manor(), -440, 130)
            .Put(Graveyard(), -470, -200)
            .Put(Lake(), 20, -70)
            .Put(Children(), 500, -200)
            .Put(Ep7VillageItems.TornDrawing(), 522, 84, .86f)
            .Put(Pictures.Lettering("Wren", 34, dark: true), 700, 440, turn: 6)
            .Put(Carvings.Arrow(), -876, -200);

    /// <summary>
    /// All from the first ring on sits inside the window, -20 to 130 across and 40 to 150 up, and
    /// must move with it.
    /// </summary>
    static Cut Manor() =>
        new Cut()
            .Tone(.45f)
            .Scribble(-150, 180, 300, 56)
            .Body.Crayon(7, "-160,0 160,0 160,176 -160,176 -160,0")
            .Crayon(7, "-180,176 -110,250 120,250 180,176")
            .Crayon(6, "-120,0 -120,100 -66,100 -66,0")
            .Crayon(6, "-20,40 130,40 130,150 -20,150 -20,40")
            .Ring(28, 104, 22, 5)
            .Repeat(3, (cut, i) => cut.Ring(2, 116 - i * 18, 8, 3))
            .Crayon(5, "28,82 28,44")
            .Crayon(5, "28,66 70,84")
            .Oval(36, 108, 3)
            .Flame.Oval(96, 76, 14, 19)
            .Accent.Box(82, 44, 28, 20);

    /// <summary>
    /// The middle cross is 30 shorter than its neighbours, through i % 2.
    /// </summary>
    static Cut Graveyard() =>
        new Cut()
            .Repeat(3, (cut, i) =>
                cut.Crayon(7, $"{i * 74 - 210},60 {i * 70 - 206},{190 - i % 2 * 30}")
                    .Crayon(7, $"{i * 72 - 236},{150 - i % 2 * 30} {i * 72 - 180},{154 - i % 2 * 30}")
            )
            .Scribble(10, 100, 130, 56)
            .Repeat(4, (cut, i) => cut.Crayon(7, $"{20 + i * 36},110 {16 + i * 38},58"))
            .Crayon(7, "14,150 -14,196")
            .Shape("124,140 128,216 148,186 166,210 170,174 216,150 206,130")
            .Tone(.64f)
            .Scribble(-250, 40, 480, 20)
            .Flame.Repeat(8, (cut, i) => cut.Put(new Cut().Flame.Line(6, "0,36 0,54"), 90, -16, turn: i * 45))
            .Sky.Oval(90, -16, 20, 26)
            .Body.Ring(90, -16, 22, 5, 28);

    /// <summary>
    /// Each ray is a Cut of its own, so that it turns about 0,0 before it is put at the centre. Ten
    /// rays at 36 degrees close the circle, and starting at 46 they stay clear of the disc of 36.
    /// </summary>
    static Cut Lake() =>
        new Cut()
            .Sky.Scribble(-180, 60, 360, 80)
            .Scribble(-210, -10, 420, 80)
            .Scribble(-160, -80, 320, 80)
            .Flame.Oval(0, -20, 36)
            .Repeat(10, (cut, i) => cut.Put(new Cut().Flame.Line(8, "0,46 0,72"), 0, -20, turn: i * 36))
            .Accent.Ring(0, -20, 36, 5)
            .Body.Crayon(6, "-200,140 0,152 200,136 232,40 180,-80 0,-106 -180,-84 -232,30 -200,140");

    /// <summary>
    /// The two figures stand at -40 and 50. The accent shape is centred on -40, so only the first
    /// wears it.
    /// </summary>
    static Cut Children() =>
        new Cut()
            .Tone(.64f)
            .Crayon(9, "-170,-30 -90,24 10,40 120,20 200,-30")
            .Repeat(2, (cut, i) =>
                cut.Put(new Cut().Ring(0, 110, 20, 5).Crayon(5, "-20,0 0,40 20,0").Crayon(5, "0,40 0,90").Crayon(5, "-44,80 0,68 44,80"), i * 90 - 40, 38)
            )
            .Accent.Shape("-70,66 -10,66 -40,122");

    /// <summary>A line drawn twice, by an unsteady hand.</summary>
    static Cut Crayon(this Cut cut, float thickness, string outline)
    {
        // Seeded by the length of the text, so even an added space changes the wobble.
        var (random, knots) = (new Random(outline.Length), Outline.Parse(outline));
        // The second pass is half as thick and draws new offsets of -5 to 5, so the two lines part
        // slightly. A closed outline's first and last knots shift separately and need not meet.
        for (var pass = 1; pass <= 2; pass++)
            cut.Line(thickness / pass, [.. knots.Select(knot => (knot.X + random.Next(-5, 6), knot.Y + random.Next(-5, 6)))]);
        return cut;
    }

    /// <summary>
    /// Fills an area with one zigzag line; a width below 7 gives it no points.
    /// </summary>
    static Cut Scribble(this Cut cut, float x, float y, float width, float height)
    {
        var random = new Random((int)width);
        // Even points lie at the bottom and odd ones at the top, pushed 14 to the right, so the
        // strokes slant. A width of 130 gives 18 points, the last at 17 * 7 + 14 = 133, slightly
        // past the edge.
        return cut.Line(7, [.. Enumerable.Range(0, (int)width / 7).Select(i => (x + i * 7 + i % 2 * 14, y + i % 2 * height + random.Next(-9, 10)))]);
    }
}
