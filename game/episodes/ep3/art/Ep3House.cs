/*
 * Draws the doors and furnishings of the house. Door, StairHead and FoggyDoor all begin with
 * Surround, whose last shape is solid from side to side; each then paints its own view over the
 * opening, which is 200 wide and 430 high from -100,0. A change to that size has to be made in all
 * three.
 */
namespace Lantern.Art;

/// <summary>The doors, the hall and the corridor of the house beyond the fog.</summary>
public static class Ep3House
{
    /// <summary>Every door of the house has a shell over it, and a star as in a theatre.</summary>
    public static Cut Door(bool open = false, bool knob = true)
    {
        var door = Surround();
        // The leaf is painted last, over the light, and is seen almost edge-on from its hinge at x
        // 100 to 54. The knob parameter has no effect here.
        if (open)
            return door.Flame.Box(-100, 0, 200, 430).Shade.Box(-100, 0, 200, 40).Tone(.14f).Shape("100,0 54,-14 54,414 100,430");
        // The lower panel ends at 170 and the upper begins at 262, which leaves a band with its
        // middle at 216, the height of the knob.
        door.Tone(.26f).Box(-100, 0, 200, 430).Tone(.15f).Box(-72, 30, 144, 140, 8).Box(-72, 262, 144, 142, 8).Put(Star(), 0, 330, .9f);
        return knob ? door.Flame.Oval(-68, 216, 14) : door.Pale.Oval(-62, 216, 29).Deep.Box(-74, 204, 24, 24);
    }

    /// <summary>It has no leaf: the stairs go on behind it, between red curtains.</summary>
    public static Cut StairHead() =>
        Surround()
            .Flame.Box(-100, 0, 200, 430)
            .Shade.Repeat(6, (steps, i) => steps.Box(-100, 0, 200 - i * 30, 26 + i * 26))
            .Put(Drapery.Drape(84, 426), -98, 430)
            .Put(Drapery.Pelmet(200, 2), 0, 432);

    /// <summary>
    /// The leaf comes last, so that it covers the left ends of the fog and the bough, which both
    /// start at x -100.
    /// </summary>
    public static Cut FoggyDoor() =>
        Surround()
            .Sky.Box(-100, 0, 200, 430)
            .Tone(.8f)
            .Shape("-100,0 100,0 100,120 ~30,100 ~-40,130 -100,110")
            .Put(Woods.Bough(130, 2).Darker(-.55f), -100, 320)
            .Tone(.16f)
            .Shape("-100,0 -62,-14 -62,414 -100,430");

    /// <summary>
    /// Three strokes joined end to end. The first two meet at -50,240 with the same width of 22, so
    /// no step shows there.
    /// </summary>
    public static Cut Clef() =>
        new Cut()
            .Taper(5, 22, "14,118 ~-22,140 ~-12,196 ~50,200 ~84,146 ~44,84 ~-40,84 ~-86,156 -50,240")
            .Taper(22, 7, "-50,240 ~0,290 ~44,360 ~34,430 14,452")
            .Taper(12, 8, "14,452 ~-14,400 ~-6,300 ~30,40 ~14,-14 -30,-10")
            .Oval(-28, 10, 23);

    /// <summary>It hangs from its peg; no two seeds in a row are cut alike.</summary>
    public static Cut Overcoat(int seed = 0, bool red = false)
    {
        // The remainders keep the length within 118 to 163 and the half width within 28 to 43 for
        // ordinary seeds from 0 up. Seed 0 gives 118 and 28, seed 1 gives 155 and 41.
        var (drop, hem) = (118 + seed * 37 % 46, 28 + seed * 13 % 16);
        var coat = new Cut().Oval(0, 2, 6);
        (red ? coat.Accent : coat.Body)
            .Shape($"-9,-4 9,-4 14,-16 27,-24 22,-70 {hem},{-drop} ~0,{-drop - 5} {-hem},{-drop} -22,-70 -27,-24 -14,-16")
            .Taper(15, 11, "-24,-28 ~-35,-60 -37,-100")
            .Taper(15, 11, "24,-28 ~35,-60 38,-98");
        coat.Slit.Line(1.6f, $"-11,-12 0,-48 1,{-drop}").Line(1.6f, "11,-12 0,-48");
        return seed % 4 == 1 ? coat.Body.Box(-24, 2, 48, 5).Box(-14, 4, 28, 28, 3) : coat;
    }

    /// <summary>
    /// The track climbs 4 with each print, and odd prints lie 17 higher as the other foot: 0, 21,
    /// 8, 29.
    /// </summary>
    public static Cut Footprints() =>
        new Cut().Repeat(15, (cut, i) => cut.Put(new Cut().Oval(8, 0, 15, 5.5f).Oval(-17, 0, 7, 4.5f), -520 + i * 76, i * 4 + i % 2 * 17));

    /// <summary>A small stove; its pipe goes up into the stairs.</summary>
    public static Cut HallStove() =>
        new Cut()
            .Pair(new Cut().Taper(16, 8, "40,44 ~62,24 66,0"))
            .Shape("-48,36 48,36 ~66,100 50,170 -50,170 ~-66,100")
            .Box(-76, 168, 152, 14, 4)
            .Line(24, "40,110 ~120,116 ~140,170 140,490")
            .Flame.Repeat(4, (cut, i) => cut.Box(-27 + i * 15, 76, 8, 48, 4));

    public static Cut HouseRules() =>
        new Cut()
            .Line(3, "-44,150 0,196 44,150")
            .Box(-62, 0, 124, 156, 6)
            .Pale.Box(-53, 9, 106, 138)
            .Accent.Box(-34, 118, 68, 11)
            .Body.Repeat(6, (cut, i) => cut.Box(-40, 98 - i * 14, 80 - i * 17 % 26, 4));

    /// <summary>A ladder to a hatch in which the moon stands.</summary>
    public static Cut AtticLadder() =>
        new Cut()
            .Shape("-74,690 154,690 194,790 -114,790")
            .Sky.Shape("-54,702 134,702 166,778 -86,778")
            .Body.Line(15, "-110,0 0,760")
            .Line(15, "20,0 104,760")
            .Repeat(11, (cut, i) => cut.Line(10, $"{-102 + i * 9.4f},{55 + i * 65} {26 + i * 7.2f},{55 + i * 65}"));

    /// <summary>
    /// The nine rays turn about 0,452 in steps of 20, from -80 to 80. The door case reaches 462 and
    /// is painted last, so it hides the point where they meet.
    /// </summary>
    static Cut Surround() =>
        new Cut()
            .Repeat(9, (shell, i) => shell.Put(new Cut().Shape("0,0 -17,86 ~0,102 17,86").Slit.Taper(1, 9, "0,26 0,86"), 0, 452, turn: i * 20 - 80))
            .Pair(new Cut().Put(Ironwork.Volute(16, 6), 118, 484))
            .Shape("-134,0 ~-120,60 ~-118,380 -142,440 -142,462 142,462 142,440 ~118,380 ~120,60 134,0");

    static Cut Star() => new Cut().Pale.Shape("0,46 11,15 44,14 18,-6 27,-37 0,-19 -27,-37 -18,-6 -44,14 -11,15");
}
