/*
 * Builds a giant crow from one kind of feather: Vane is the bare blade, Plume adds a shaft and an
 * eye to it, and wings, tail, crest and ruffled places are laid out by turning such pieces about
 * their quills. Whole joins the wings to Body at Shoulder, while Eye is a separate close view.
 */
namespace Lantern.Art;

/// <summary>The oldest spectator: a crow as large as a house, in a white ruff, with an eyeglass.</summary>
public static class Ep8GreatBird
{
    /// <summary>Where the right wing joins the body.</summary>
    public static readonly (float X, float Y) Shoulder = (90, 330);

    /// <summary>
    /// The body goes on last, to cover the roots of both wings.
    /// </summary>
    public static Cut Whole() => new Cut().Put(Wing(left: true), -Shoulder.X, Shoulder.Y).Put(Wing(left: false), Shoulder.X, Shoulder.Y).Put(Body());

    /// <summary>From the front, with its head to the left; 0,0 lies between its feet.</summary>
    public static Cut Body() =>
        new Cut()
            .Repeat(7, (cut, i) => cut.Put(Plume(250 - Math.Abs(i - 3) * 14), 0, 190, 1, 156 + i * 8))
            .Pair(Leg())
            .Body.Shape("0,70 ~110,130 ~160,290 ~120,420 ~70,520 -70,520 ~-120,420 ~-160,290 ~-110,130")
            .Repeat(4, (cut, row) => cut.Repeat(5 - row, (_, i) => cut.Flame.Line(2.2f, Scale((i - (4 - row) / 2f) * 46, 330 - row * 52))))
            .Repeat(9, (cut, i) => cut.Put(new Cut().Pale.Shape("0,0 ~-17,70 0,124 ~17,70").Shade.Line(2, "0,30 0,104"), (i - 4) * 11, 478, 1, 128 + i * 13))
            .Put(Head(), 0, 540);

    /// <summary>0,0 is the shoulder. The left one lacks the feather that was borrowed.</summary>
    public static Cut Wing(bool left)
    {
        // Both wings are built towards the right; the left one is mirrored only at the end.
        var wing = new Cut();
        for (var row = 0; row < 2; row++)
        for (var i = 0; i < 14; i++)
        {
            // Runs from 0 at the shoulder to 1 at the tip. Feathers grow from 250 to 490 and swing
            // from -172, almost straight down, to -60, up and outwards.
            var part = i / 13f;
            var length = 250 + 240 * part;
            // Neighbours of the missing feather turn 8 degrees away on either side, which widens
            // the gap by 16.
            var parted = left && row == 0 ? Math.Sign(i - 10) * 8 : 0;
            // Only the long row has the gap; the short row over it keeps all 14.
            if (!left || i != 10 || row > 0)
                wing.Put(row == 0 ? Plume(length) : Vane(length * .48f, .09f), 370 * part, 170 * part, 1, -172 + 56 * part * (1 + part) + parted);
        }
        return new Cut().Put(wing.Body.Taper(110, 20, "0,0 ~150,110 ~330,176 470,240"), flip: left);
    }

    /// <summary>
    /// Shaft and eye move with the length, but the eye keeps its size: at 250 it sits at 205.
    /// </summary>
    public static Cut Plume(float length) =>
        Vane(length, 0).Flame.Taper(3.4f, 1, $"0,{length * .2f} 0,{length * .74f}").Oval(0, length * .82f, 12, 20).Accent.Oval(0, length * .81f, 6.5f, 11);

    /// <summary>From very near. The pupil holds what it has been watching: a lantern.</summary>
    public static Cut Eye() =>
        new Cut()
            .Oval(0, 0, 520)
            .Put(Carvings.Wreath(26, _ => new Cut().Put(Vane(300, .07f), 0, 400)))
            .Flame.Oval(0, 0, 330)
            .Put(Carvings.Wreath(44, i => new Cut().Shade.Taper(16, 2, $"0,190 0,{280 + i % 3 * 22}")))
            .Deep.Oval(0, 0, 200)
            .Shape("-390,90 ~-200,230 ~100,280 380,150 ~300,290 ~0,410 ~-290,290")
            .Flame.Ring(0, 0, 420, 22)
            .Put(Ep8Child.Lantern().Unlit().Darker(-.5f), 0, 110, 1.6f);

    /// <summary>
    /// The crest goes under the skull, which hides its quills. The last dark shape is a lid over
    /// the top of the eye.
    /// </summary>
    static Cut Head() =>
        new Cut()
            .Repeat(4, (cut, i) => cut.Put(Plume(230 - i * 18), 20, 30, .72f, -26 - i * 21))
            .Body.Shape("-70,-70 ~-76,-20 ~-84,40 ~-30,84 ~50,70 ~84,0 76,-70 ~0,-88")
            .Tone(.16f)
            .Shape("-70,50 ~-160,42 ~-236,6 -268,-44 ~-200,-14 -66,-4")
            .Tone(.08f)
            .Shape("-66,-10 -226,-34 ~-150,-50 -62,-44")
            .Flame.Oval(-24, 22, 20)
            .Ring(-24, 22, 32, 4)
            .Line(2.4f, "2,2 ~40,-110 ~96,-190 ~126,-170 122,-130")
            .Deep.Oval(-28, 22, 10)
            .Shape("-48,34 -2,38 -8,47 -40,46");

    /// <summary>
    /// The right leg only; Body pairs it and then covers the top of the thigh.
    /// </summary>
    static Cut Leg() =>
        new Cut()
            .Taper(96, 26, "70,200 ~128,110 150,60")
            .Flame.Taper(20, 15, "148,64 160,10")
            .Repeat(3, (cut, i) => cut.Taper(15, 2, $"160,14 ~{160 + (i - 1) * 36},4 {160 + (i - 1) * 42},-36"));

    /// <summary>
    /// The quill is at 0,0, so a turn swings the feather about its root. Only the height follows
    /// the length, not the breadth.
    /// </summary>
    static Cut Vane(float length, float tone) =>
        new Cut().Tone(tone).Shape($"0,0 ~-25,{length * .3f} ~-32,{length * .8f} 0,{length} ~30,{length * .8f} ~24,{length * .3f}");

    /// <summary>
    /// An open arch, 38 wide, that hangs 34 below y.
    /// </summary>
    static string Scale(float x, float y) => $"{x - 19},{y} ~{x - 12},{y - 22} {x},{y - 34} ~{x + 12},{y - 22} {x + 19},{y}";
}
