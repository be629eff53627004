/*
 * Builds the props of a laboratory and its surroundings as vector drawings, each public method
 * taking no arguments and returning a finished Cut. A chain is painted in order: a colour such as
 * Body or Flame holds for the shapes after it until another is named, and later shapes cover
 * earlier ones, so links cannot be reordered freely. Cures fills its shelves with bottles from
 * Cure, and Angel passes the single Wing to Pair.
 */
namespace Lantern.Art;

/// <summary>All that a father tried.</summary>
public static class Ep4Laboratory
{
    /// <summary>Shelves that narrow upwards like an organ, full of medicine.</summary>
    public static Cut Cures()
    {
        // The fixed seed gives the same bottles on each call; one more or one fewer draw anywhere
        // in the loop changes all that follow it.
        var (shelves, random) = (new Cut(), new Random(4));
        foreach (var (row, half) in new[] { 440, 430, 400, 340, 250, 120 }.Index())
        {
            // The board's top edge is at row * 72, which is the height the bottles stand on, and
            // it overhangs the row by 16 at either end.
            shelves.Body.Box(-half - 16, row * 72 - 7, 2 * half + 32, 7);
            // Steps of 23 to 30 leave a gap of at least 3 between bodies 20 wide. The tallest
            // bottle is 43 and its stopper adds 21, so it ends at 64, just under the next board's
            // underside at 65.
            for (var x = -half + 8f; x < half; x += random.Next(23, 31))
                shelves.Put(Cure(random.Next(9), random.Next(24, 44)), x, row * 72);
        }
        return shelves;
    }

    /// <summary>A bench with a retort that is far too large, and its worm.</summary>
    public static Cut Still() =>
        Table(440)
            .Body.Line(6, "-170,160 -150,226 -70,226 -50,160")
            .Oval(-110, 290, 74)
            .Taper(52, 9, "-110,340 ~-92,410 ~-20,420 70,350")
            .Repeat(5, (cut, i) => cut.Ring(74, 336 - i * 22, 26, 5, 10))
            .Shape("64,240 84,240 84,210 112,162 36,162 64,210")
            .Accent.Shape("-170,286 -50,286 ~-68,246 ~-110,230 ~-152,246")
            .Slit.Line(4, "-164,310 ~-152,334 -130,346");

    /// <summary>On its stand, empty, and still padlocked.</summary>
    public static Cut CrowCage() =>
        new Cut()
            .Line(9, "0,20 0,200")
            .Pair(new Cut().Line(8, "0,50 ~34,34 52,0").Repeat(4, (cut, i) => cut.Line(3.4f, $"{8 + i * 19},206 ~{8 + i * 19},330 0,396")))
            .Box(-74, 196, 148, 14, 5)
            .Line(4, "-66,320 66,320")
            .Line(5, "-30,260 30,260")
            .Ring(0, 410, 14, 5)
            .Put(Feather(), -20, 210, .7f)
            .Put(Padlock(), 62, 226, .3f);

    /// <summary>Flat as the door that it is: every shelf shows the same books.</summary>
    public static Cut PaintedBookcase() =>
        new Cut()
            .Box(-140, 0, 280, 540)
            .Tone(.16f)
            .Box(-122, 20, 244, 500)
            .Repeat(50, (cut, i) =>
                (i % 10 == 3 ? cut.Accent : cut.Tone(.3f + i % 10 % 3 * .11f)).Box(i % 10 * 24 - 119, i / 10 * 100 + 26, 21, 62 + i % 10 * 7 % 20)
            )
            .Deep.Box(-2, 20, 4, 500);

    /// <summary>Steps that wind up into starlight.</summary>
    public static Cut TowerStair() =>
        new Cut()
            .Box(-136, 0, 272, 536)
            .Tone(.7f)
            .Box(-118, 0, 236, 518)
            .Repeat(11, (cut, i) => cut.Tone(.6f - i % 2 * .12f).Box(i * i * 1.7f - 118, i * 34, 236 - i * i * 1.7f, 34));

    /// <summary>The mark of Rirevezer's ring.</summary>
    public static Cut RingMark() => new Cut().Oval(0, 44, 50).Flame.Ring(0, 44, 34, 7).Ring(0, 44, 12, 5);

    /// <summary>A stage angel of lath and paper, on a wire that ends in the air.</summary>
    public static Cut Angel() =>
        new Cut()
            .Slit.Line(1.6f, "0,290 0,430 ~5,446 14,440")
            .Pair(Wing())
            .Pale.Shape("-20,214 20,214 ~30,120 58,0 30,12 14,-6 -8,10 -30,-4 -54,6 ~-30,120")
            .Oval(-5, 238, 20, 26)
            .Shade.Shape("4,206 18,206 ~28,120 54,4 30,12")
            .Line(3, "-8,130 -18,14")
            .Body.Line(2.4f, "-22,196 -20,156 0,182 20,156 22,196")
            .Oval(-13, 240, 3.4f, 5)
            .Oval(2, 241, 3.4f, 5)
            .Oval(-5, 224, 3, 5)
            .Flame.Ring(-6, 278, 26, 3.4f, 7);

    /// <summary>
    /// Seven feathers, from 90 to 132 long, fan out from a turn of 6 degrees to one of 72. The arm
    /// is drawn last so that it lies over their roots.
    /// </summary>
    static Cut Wing() =>
        new Cut()
            .Repeat(7, (cut, i) =>
                cut.Put(
                    new Cut().Pale.Shape($"0,0 ~13,-40 0,{-90 - i * 7} ~-13,-40").Shade.Line(1.6f, "0,0 0,-84"),
                    26 + i * 13,
                    204 + i * 15,
                    turn: 6 + i * 11
                )
            )
            .Body.Line(4, "14,194 ~60,236 108,300");

    static Cut Cure(int kind, float height)
    {
        // Kinds 0 to 2 take a named colour and the rest a tone that rises with the number: 3 gives
        // .24 and 8 gives .44.
        var glass = kind switch
        {
            0 => new Cut().Accent,
            1 => new Cut().Flame,
            2 => new Cut().Sky,
            _ => new Cut().Tone(.12f + kind * .04f),
        };
        // The last argument of the first Box cycles through 2, 5 and 8 with the kind. The stopper
        // starts 1 below the top of the neck, which leaves no seam, and the label ends at 17,
        // inside even the shortest bottle of 24.
        return glass.Box(-10, 0, 20, height, kind % 3 * 3 + 2).Box(-3.5f, 0, 7, height + 12).Body.Box(-5, height + 11, 10, 5).Tone(.8f).Box(-6, 7, 12, 10);
    }
}
