/*
 * Draws the mill, its water works, the dynamo and the bicycle as layered cut-outs. The methods
 * build new cuts in coordinates of their own, with y growing upwards, and a caller sets the result
 * in a scene. Calls on a Cut change it in place, so a discarded return value still counts, and
 * later shapes lie over earlier ones. The bicycle is spread over several methods that share one
 * set of coordinates: Bike draws the frame and wheels, while SpinningWheel and BikeChain are laid
 * over it at the same place and must move with it.
 */
namespace Lantern.Art;

/// <summary>The mill that drives the lord's toy, and what stands round it.</summary>
public static class Ep7Mill
{
    public static readonly Mood Willow = new(0x070E0C, 0x1D4240, 0x9DB672, 0xFAF4C4, 0xCC3A28, 0xFFC65E, 0xCBE8E2);

    /// <summary>
    /// The boards lie at y 22 to 322 in steps of 25, so the thirteenth ends just under the eaves at
    /// 330.
    /// </summary>
    public static Cut House() =>
        new Cut()
            .Shape("-220,0 -220,330 -256,330 -256,420 -290,420 0,670 290,420 256,420 256,330 220,330 220,0")
            .Lift.Repeat(13, (cut, i) => cut.Line(2, $"-216,{22 + i * 25} 216,{22 + i * 25}"))
            .Line(10, "-284,424 0,662 284,424")
            .Box(-256, 326, 512, 10)
            .Flame.Shape("-76,440 76,440 76,490 ~0,540 -76,490")
            .Accent.Shape("-76,440 -50,440 ~-56,476 -10,538 ~-50,522 -76,490")
            .Shape("76,440 50,440 ~56,476 10,538 ~50,522 76,490")
            .Body.Box(-3, 440, 6, 102)
            .Box(-76, 478, 152, 5);

    /// <summary>About its hub.</summary>
    public static Cut Wheel() =>
        new Cut()
            .Ring(0, 0, 284, 20)
            .Ring(0, 0, 232, 12)
            .Ring(0, 0, 96, 10)
            .Repeat(10, (cut, i) => cut.Put(new Cut().Box(-8, 0, 16, 284), turn: i * 36))
            .Repeat(30, (cut, i) => cut.Put(new Cut().Line(8, "0,232 0,292 22,320"), turn: i * 12))
            .Oval(0, 0, 42)
            .Flame.Ring(0, 0, 20, 5);

    /// <summary>
    /// The water comes first and reaches y 44, while the trough drawn over it stops at 36. That
    /// leaves 8 units of water above the rim, and the fall beyond the left end.
    /// </summary>
    public static Cut Flume() =>
        new Cut()
            .Sky.Shape("400,44 0,44 ~-34,30 ~-52,-20 -58,-70 -28,-70 ~-26,-20 ~-18,10 0,20")
            .Body.Box(0, 0, 400, 36)
            .Lift.Repeat(6, (cut, i) => cut.Box(20 + i * 64, -4, 9, 46));

    /// <summary>The walled channel that the wheel dips into.</summary>
    public static Cut Race() =>
        new Cut()
            .Sky.Repeat(12, (cut, i) => cut.Oval(i * 52 - 280, 92, 40, 16 + i * 5 % 14))
            .Body.Box(-320, 0, 660, 92, 8)
            .Lift.Repeat(8, (cut, i) => cut.Box(i * 82 - 316, 64, 76, 26, 6));

    public static Cut Dynamo(bool screwed)
    {
        // The drum is built round 0,0 so that it can be shifted and tilted as one piece at the
        // end. The dark disc of 56 over the coloured one of 68 leaves a rim 12 wide.
        var drum = new Cut().Box(50, -10, 70, 20).Box(-34, 56, 16, 26).Box(18, 56, 16, 26).Accent.Oval(0, 0, 68).Deep.Oval(0, 0, 56);
        // Eight windings stand 45 degrees apart, each of three bars that widen outwards: 18 wide
        // at y 28, 26 wide at y 46. The last ends at 52, inside the rim.
        drum.Repeat(8, (cut, i) =>
            cut.Put(new Cut().Flame.Repeat(3, (coil, turn) => coil.Box(-9 - turn * 2, 28 + turn * 9, 18 + turn * 4, 6, 2)), turn: i * 45)
        );
        drum.Pale.Oval(0, 0, 23).Deep.Oval(0, 0, 16);
        // Screwed on, a bright slotted head of 18 hides the dark hole of 16. Otherwise the hole
        // stays open and shows two bits of thread.
        if (screwed)
            drum.Flame.Oval(0, 0, 18).Deep.Line(5, "-12,-8 12,8");
        else
            drum.Pale.Line(2, "-13,2 13,7").Line(2, "-13,-7 13,-2");
        return new Cut()
            .Line(16, "-56,0 -36,110 36,110 56,0")
            .Tone(.4f)
            .Shape("-70,0 70,0 56,112 -56,112")
            .Put(drum, screwed ? 0 : -14, screwed ? 180 : 168, turn: screwed ? 0 : 24);
    }

    /// <summary>On its stand, the back wheel against a coil with two clips.</summary>
    public static Cut Bike(bool humming = false, bool charging = false)
    {
        // The back hub at -110,96 is 18 higher than the front one, which holds that wheel off the
        // ground. SpinningWheel and BikeChain repeat this hub's position as plain numbers.
        var bike = new Cut()
            .Put(SpokedWheel(), -110, 96)
            .Put(SpokedWheel(), 116, 78)
            .Line(9, "-110,96 -44,196 82,196 -6,84 -110,96")
            .Line(9, "116,78 76,236 ~50,248 30,236")
            .Line(9, "-6,84 -52,222")
            .Shape("-84,236 ~-78,220 -22,226 ~-50,234")
            .Oval(-6, 84, 23)
            .Line(6, "-22,116 12,50 30,50")
            .Line(10, "-156,0 -110,96 -64,0")
            .Box(-250, 0, 74, 22)
            .Box(-240, 20, 54, 84, 8)
            .Put(charging ? ClippedBattery() : BareClips())
            .Flame.Repeat(7, (cut, i) => cut.Box(-244, 28 + i * 10, 62, 5, 2));
        return humming ? bike.Lamp(-213, 64, 90, .5f) : bike;
    }

    /// <summary>
    /// The leads start at y 104, the top of the coil's case, at the same two points as in
    /// ClippedBattery, so either version fits the coil.
    /// </summary>
    static Cut BareClips() =>
        new Cut()
            .Line(3, "-226,104 ~-236,150 -266,150")
            .Line(3, "-200,104 ~-206,176 -244,186")
            .Pale.Shape("-262,156 -288,160 -274,150 -286,138 -262,144")
            .Accent.Shape("-240,192 -266,200 -252,188 -266,178 -240,180");

    /// <summary>
    /// The clips bite at x -322 and -278, 22 to each side of the battery's -300. If the battery is
    /// moved or resized, they have to follow.
    /// </summary>
    static Cut ClippedBattery() =>
        new Cut()
            .Put(Ep7HillItems.Battery(charged: false), -300, 52, 1.2f)
            .Line(3, "-226,104 ~-232,200 ~-322,200 -322,116")
            .Line(3, "-200,104 ~-206,160 ~-278,160 -278,116")
            .Pale.Shape("-330,122 -314,122 -312,96 -332,96")
            .Accent.Shape("-286,122 -270,122 -268,96 -288,96");

    /// <summary>One after another they turn it; each lies over the bicycle's own.</summary>
    public static Cut[] SpinningWheel() => [.. Enumerable.Range(0, 4).Select(step => new Cut().Put(SpokedWheel(), -110, 96, turn: -step * 22.5f / 4))];

    /// <summary>
    /// The loop passes 13 above and below the back hub at -110,96 and 24 above and below the
    /// chainring at -6,84, so it just clears a ring of radius 23.
    /// </summary>
    public static Cut BikeChain() => new Cut().Accent.Line(6, "-110,109 -6,108 ~18,84 -6,60 -110,83 ~-123,96 -110,109");

    /// <summary>From its bough downwards.</summary>
    public static Cut Swing(float drop) => new Cut().Line(4, $"-36,0 -36,{-drop}").Line(4, $"36,0 36,{-drop}").Accent.Box(-52, -drop - 12, 104, 14, 4);

    public static Cut WillowTree()
    {
        var tree = new Cut()
            .Taper(130, 50, "0,-20 ~30,200 ~10,420 -30,700")
            .Taper(56, 12, "20,380 ~110,520 ~280,552 ~460,610 640,600")
            .Taper(40, 10, "0,520 ~140,660 380,700");
        // The fixed seed gives the same tree at each drawing. One number is drawn per strand, so
        // adding a strand changes the ones after it.
        var random = new Random(4);
        for (var x = -100; x < 680; x += 24)
        {
            // Strands between x 170 and 380 are kept short, 60 to 149, which leaves an opening
            // under the bough. The others lose x / 8, so at x 668 they run from 27 to 246.
            var length = x is > 170 and < 380 ? random.Next(60, 150) : random.Next(110, 330) - x / 8;
            // Up to x 300 the strands hang from y 700; beyond it they start lower, at 608 for x
            // 668, to keep to the sinking bough.
            var top = 700 - Math.Max(0, x - 300) / 4;
            tree.Line(2, $"{x},{top} {x + 10},{top - length}");
            // An odd step of 17 makes down alternate between even and odd, and so the leaves
            // change sides: 10 goes right, 27 left. An even step would put them all on one side.
            for (var down = 10; down < length; down += 17)
                tree.Taper(7, 1, $"{x + 10 * down / length},{top - down} {x + (down % 2 == 0 ? 18 : -8)},{top - down - 26}");
        }
        return tree;
    }

    /// <summary>
    /// Remainders scatter the five without chance: the heights come out as 0, 7, 2, 9 and 4.
    /// </summary>
    public static Cut Scales() =>
        new Cut().Accent.Repeat(5, (cut, i) => cut.Put(new Cut().Accent.Shape("-11,6 11,6 ~8,-2 0,-6 ~-8,-2"), i * 34 - 70, i * 7 % 12, turn: i * 40));

    public static Cut Bill() =>
        new Cut()
            .Pale.Box(-260, 0, 520, 620)
            .Accent.Line(8, "-236,24 236,24 236,596 -236,596 -236,24")
            .Put(Ep7Villagers.DragonHead(), -50, 380, 1.55f)
            .Put(Pictures.Lettering("ARTISTES", 76, dark: true), 0, 150)
            .Put(Pictures.Lettering("ONLY", 76, dark: true), 0, 60);

    /// <summary>
    /// Each bar crosses the whole wheel, so eight of them 22.5 degrees apart make sixteen spokes,
    /// and a turn of 22.5 degrees looks like none. SpinningWheel's four steps of 5.625 degrees
    /// therefore run back into the first without a jump.
    /// </summary>
    static Cut SpokedWheel() => new Cut().Ring(0, 0, 72, 9).Repeat(8, (cut, i) => cut.Put(new Cut().Box(-1, -70, 2, 140), turn: i * 22.5f)).Oval(0, 0, 10);
}
