/*
 * Draws the props of the passage under the lake as Cut pictures: coffins, theatre boxes, a burrow
 * and the stairs that go down in a coffin. The methods keep no state and hand their Cut to the
 * caller to place. Calls on a Cut add to it and give it back, and what is added later lies over
 * what came before, so the order of a chain is the order of its layers. Coffin fills itself from
 * Hat, Cloaks hangs a row made by Cloak, and Inside paints Face and a hand over StairsInside.
 */
namespace Lantern.Art;

/// <summary>The passage under the lake, and the shaft that it leads to.</summary>
public static class Ep7Depths
{
    /// <summary>
    /// The path is left open. StairsInside repeats the first corner to bring its line back to the
    /// start, so the two must change together.
    /// </summary>
    const string Rim = "-190,-500 190,-500 370,230 220,500 -220,500 -370,230";
    const string CoffinShape = "-40,0 40,0 70,290 42,380 -42,380 -70,290";

    public static Cut Nearly() => new Cut().Pale.Line(7, "-110,70 ~0,78 110,74").Line(7, "66,108 112,74 70,40").Put(Lettering("Nearly", 64), -10, -20, turn: 3);

    public static Cut Cloaks(int count, bool tie = false)
    {
        // The posts stand 70 beyond the first and last cloaks: with 3, the cloaks hang at 0, 84
        // and 168, and the right post is at 238.
        var rail = new Cut().Line(9, $"-70,0 -70,430 {count * 84 - 14},430 {count * 84 - 14},0");
        for (var i = 0; i < count; i++)
            rail.Put(Cloak(110 + i * 47 % 60), i * 84);
        return tie ? rail.Accent.Shape("96,262 112,264 118,200 106,180 94,198").Lift.Box(84, 258, 42, 8) : rail;
    }

    public static Cut Coffin(int number, bool open)
    {
        var box = new Cut().Shape(CoffinShape);
        // The number shows in a different way in each state: closed, as 37 + number on the plate
        // (1 gives 38); open, as the hat inside.
        return open
            ? box.Shape("-70,290 -104,296 -76,-8 -40,0")
                .Shape("-70,290 -104,296 -76,392 -42,380")
                .Accent.Shape("-30,14 30,14 57,288 34,366 -34,366 -57,288")
                .Put(Hat(number), 0, 16)
            : box
                .Lift.Line(3, "-30,14 30,14 57,288 34,366 -34,366 -57,288 -30,14")
                .Pale.Oval(0, 286, 26)
                .Put(Lettering($"{37 + number}", 32, dark: true), 0, 275);
    }

    /// <summary>It lies on a step, with its head to the right. Light shows round the lid, or comes up from below.</summary>
    /// <param name="lifted">Degrees by which the foot of the lid is up.</param>
    public static Cut Trap(bool open, float lifted = 0)
    {
        var casket = new Cut().Box(-230, 0, 460, 24);
        if (open)
            casket.Accent.Shape("150,100 196,104 300,226 276,244 244,236").Lamp(0, 110, 300, .8f);
        casket.Body.Shape("-196,24 200,24 208,104 -204,96").Repeat(3, (cut, i) => cut.Flame.Ring(i * 120 - 120, 62, 15, 3));
        if (open)
            return casket.Flame.Shape("-200,97 204,105 150,118 -150,110");
        // The tip of the lid is worked out 410 from its hinge, by the same angle that turns the
        // lid, so that the wedge of light ends where the lid does. At 30 degrees the tip is at
        // about -139,311.
        var (sin, cos) = MathF.SinCos(lifted * MathF.PI / 180);
        return casket
            .Flame.Line(4, "-200,99 204,107")
            .Shape($"-200,99 204,107 {216 - 410 * cos},{106 + 410 * sin}")
            .Put(new Cut().Accent.Shape("-428,-8 0,0 -20,30 -116,42 -412,12"), 216, 110, turn: -lifted);
    }

    /// <summary>The doctor, so many seconds after he has looked into the open one: what its front hides of him is cut off.</summary>
    public static Cut IntoTrap(float time)
    {
        // If each Between runs from 0 to 1, he goes back 132 by .9, is at 0 again by 2.8 and 330
        // ahead by 4.8.
        var ahead = -132 * Easing.Between(time, 0, .9f) + 132 * Easing.Between(time, 2, 2.8f) + 330 * Easing.Between(time, 2.8f, 4.8f);
        var rise = 70 * Easing.Between(time, 2.8f, 3.5f) - 400 * Easing.Between(time, 3.5f, 4.9f);
        // The step follows the distance, so his legs stop when he does. The + 1 is needed because
        // % keeps the sign, and ahead is negative at first.
        var stride = Pose.Walk((ahead / (4 * Pose.Stride) + 1) % 1);
        var doctor = People.Zizuvuraz.Draw(stride with { Back = Easing.Between(time, .9f, 1.2f) - Easing.Between(time, 1.7f, 2) });
        var seen = new Cut().Put(doctor, ahead, rise);
        // Both tests are needed: rise is also under 30 while he still stands in front of the box,
        // where he must be seen whole.
        return rise < 30 && ahead > 150 ? seen.Within(-400, 50, 1400, 600) : seen;
    }

    /// <summary>A circle of boxes, with a coffin in most of them.</summary>
    /// <param name="sag">How much higher its middle is than its ends.</param>
    public static Cut Boxes(float w, float sag, int seed)
    {
        const int Count = 9;
        var tier = new Cut();
        var coffin = new Cut().Tone(-.3f).Shape(CoffinShape).Pale.Oval(0, 286, 14);
        for (var i = 0; i < Count; i++)
        {
            var (left, right) = (Edge(i), Edge(i + 1));
            var (x, half) = ((left.X + right.X) / 2, (right.X - left.X) / 2);
            var y = (left.Y + right.Y) / 2;
            tier.Tone(.34f + (i + seed) % 3 * .05f)
                .Shape($"{left.X + 10},{left.Y} {right.X - 10},{right.Y} {right.X - 10},{right.Y + 180} ~{x},{y + 226} {left.X + 10},{left.Y + 180}");
            // A fixed pattern leaves some boxes empty: with seed 0, these are 0, 3 and 7. The
            // coffin goes in before the front of the box, which then hides its foot.
            if ((i * 5 + seed * 3) % 7 > 1)
                tier.Put(coffin, x, y + 20, .42f, (i + seed) % 3 * 5 - 5);
            tier.Lift.Shape($"{left.X},{left.Y - 14} ~{x},{y - 26} {right.X},{right.Y - 14} {right.X},{right.Y + 56} {left.X},{left.Y + 56}")
                .Put(
                    Theatre.Dimmed(
                        new Cut().Accent.Shape($"{left.X + 6},{left.Y + 56} {right.X - 6},{right.Y + 56} ~{x + half / 2},{y + 24} ~{x - half / 2},{y + 24}")
                    )
                );
        }
        return tier;

        (float X, float Y) Edge(int i)
        {
            // Without the cast this would be an integer division, and 0 for each i below 9. The
            // angle runs from -1.15 to 1.15 radians, which puts the outer edges about half of w to
            // each side.
            var angle = (i / (float)Count - .5f) * 2.3f;
            return (w * .55f * MathF.Sin(angle), sag * MathF.Cos(angle));
        }
    }

    /// <summary>
    /// The marked seat lies on the second ring: 20,-21 is 29 from the middle, and so is 12 + 17.
    /// </summary>
    public static Cut SeatingPlan() => new Cut().Oval(0, 0, 74).Repeat(4, (cut, i) => cut.Slit.Ring(0, 0, 12 + i * 17, 3)).Accent.Oval(20, -21, 8);

    public static Cut SunFromMemory() =>
        Carvings
            .Wreath(7, ray => new Cut().Pale.Taper(8, 2, $"0,40 ~{ray % 3 * 8 - 8},58 4,{70 + ray * 17 % 30}"))
            .Pale.Line(7, "4,34 ~-26,6 ~-14,-26 ~20,-22 ~24,6 4,34");

    /// <summary>Scratched wider three times.</summary>
    public static Cut Burrow() =>
        new Cut()
            .Tone(.2f)
            .Shape("-96,0 ~-100,200 ~-50,370 ~30,390 ~88,230 96,0")
            .Tone(.08f)
            .Shape("-74,0 ~-72,160 ~0,280 ~70,160 76,0")
            .Tone(-1)
            .Shape("-50,0 ~-46,100 ~0,156 ~48,96 52,0")
            .Put(Ep7Playhouse.Chalk(), 10, 0, .7f);

    public static Cut Slab() => new Cut().Shape("-300,0 300,0 310,30 296,70 -300,70").Ring(-240, -14, 18, 6).Slit.Line(2, "-60,70 -40,40 -56,22 -30,0");

    /// <summary>Round its middle.</summary>
    public static Cut LidFromAbove() => new Cut().Shape(Rim);

    /// <summary>Round its middle: the open coffin from above. Stairs go down in it.</summary>
    public static Cut StairsInside()
    {
        var view = new Cut().Accent.Line(44, Rim + " -190,-500").Tone(.1f).Shape(Rim);
        for (var step = 0; step < 9; step++)
        {
            // Each gap is .84 of the one before, so the steps close up as they go down: y is -490,
            // then about -391, -307 and, for the ninth, -24.
            var (y, half) = (-490 + 620 * (1 - MathF.Pow(.84f, step)), 184 - step * 6);
            view.Tone(.86f - step * .075f).Box(-half, y, half * 2, 70 * MathF.Pow(.84f, step));
        }
        return view;
    }

    /// <summary>The same, when the prompter waits there and asks for quiet.</summary>
    public static Cut Inside()
    {
        var finger = new Cut().Pale.Taper(24, 15, "0,0 ~-50,20 -104,-4");
        // The wider dark strokes under the light ones outline the hand, which would otherwise run
        // into the pale face.
        return StairsInside()
            .Tone(.02f)
            .Shape("-220,-40 ~-190,130 0,200 ~190,130 220,-40")
            .Put(Face(), 0, 220, 1.1f, -9)
            .Tone(.02f)
            .Taper(38, 24, "-44,-20 ~-30,70 -2,166")
            .Tone(.88f)
            .Taper(26, 14, "-44,-20 ~-30,70 -2,166")
            .Oval(-8, -52, 46, 38)
            .Repeat(3, (cut, i) => cut.Tone(.02f).Oval(-14 + i * 22, -12 - i * 10, 18, 32).Tone(.88f).Oval(-14 + i * 22, -12 - i * 10, 14, 28))
            .Repeat(4, (cut, i) => cut.Put(finger, -250 - i * 9, 10 + i * 38));
    }

    static Cut Face() =>
        new Cut()
            .Pale.Shape("~-104,60 ~-90,-50 ~-40,-140 ~40,-140 ~90,-50 ~104,60 ~0,130")
            .Tone(.02f)
            .Oval(-44, 6, 31, 38)
            .Oval(44, 6, 31, 38)
            .Oval(0, -92, 20, 7)
            .Tone(.3f)
            .Shape("-124,20 ~-120,110 ~0,176 ~120,110 124,20 100,62 40,58 30,76 20,58 -100,62")
            .Flame.Oval(-40, 14, 6)
            .Oval(48, 14, 6);

    /// <summary>
    /// The sleeves end 110 above the hem, so hem must stay well below 266 to keep them under the
    /// shoulders at 376.
    /// </summary>
    static Cut Cloak(float hem) =>
        new Cut()
            .Line(3, "0,430 0,396")
            .Shape($"-10,400 10,400 ~34,376 46,{hem + 110} 34,{hem + 106} 38,{hem} -38,{hem} -34,{hem + 106} -46,{hem + 110} ~-34,376")
            .Lift.Line(2, $"-12,394 0,340 12,394")
            .Pale.Box(-6, 352, 12, 16);

    static Cut Hat(int number) =>
        number switch
        {
            1 => new Cut().Box(-32, 0, 64, 7, 3).Shape("-19,4 19,4 23,62 -23,62"),
            2 => new Cut().Box(-32, 0, 64, 7, 3).Oval(0, 16, 22, 16).Pale.Taper(8, 1, "12,20 ~24,50 10,80"),
            _ => new Cut().Shape("-26,0 34,0 20,10 ~10,28 ~-20,26").Flame.Ring(30, 120, 11, 4),
        };
}
