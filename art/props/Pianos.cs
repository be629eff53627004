using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>A piano, for whoever sits at it. Keys hang down from the middle of their far end.</summary>
public static class Pianos
{
    public const float KeyWidth = 108;
    public const float KeyLength = 270;
    public const float SharpWidth = 64;
    public const float SharpLength = 165;

    static readonly string[] names = ["Do", "Re", "Mi", "Fa", "Sol", "La", "Si"];

    /// <summary>0,0 lies where the keys begin.</summary>
    public static Cut PianoCase() =>
        new Cut()
            .Box(-800, -480, 1600, 1000)
            .Lift.Box(-836, 506, 1672, 34, 8)
            .Deep.Box(-812, 488, 1624, 18)
            .Box(-320, 130, 640, 336, 10)
            .Pair(Fretwork())
            .Pair(new Cut().Lift.Box(742, 110, 44, 372).Slit.Line(2, "756,124 756,470").Line(2, "772,124 772,470"))
            .Tone(.05f)
            .Box(-760, 10, 1520, 92, 6)
            .Lift.Box(-360, 104, 720, 18, 5)
            .Put(Gilt("Orrel & Daughter", 34), 0, 56)
            .Pair(new Cut().Put(new Cut().Flame.Inlay(Tendril()), 200, 52, .5f))
            .Tone(-.16f)
            .Box(-708, -KeyLength - 14, 1416, KeyLength + 20)
            .Accent.Box(-708, 0, 1416, 9)
            .Pair(new Cut().Lift.Shape("708,30 ~760,44 812,30 ~822,-140 ~836,-290 800,-330 708,-330").Put(Rosette(38), 766, -250))
            .Tone(.04f)
            .Box(-708, -350, 1416, 64)
            .Slit.Line(2, "-690,-304 690,-304")
            .Flame.Oval(0, -322, 11)
            .Deep.Oval(0, -319, 3.5f)
            .Box(-1.5f, -329, 3, 10);

    /// <summary>A candle on its arm, which comes from the left.</summary>
    public static Cut CandleArm() =>
        new Cut().Put(Lights.Candle(46), 0, 8, 2.1f).Flame.Line(7, "-84,-30 ~-60,-62 ~-14,-52 0,0").Oval(-88, -22, 13, 26).Shape("-34,12 34,12 ~18,-2 -18,-2");

    public static Cut WhiteKey(bool pressed = false) =>
        pressed
            ? new Cut()
                .Pale.Box(-KeyWidth / 2 + 3, -KeyLength - 10, KeyWidth - 6, KeyLength + 8, 8)
                .Shade.Box(-KeyWidth / 2 + 3, -KeyLength - 10, KeyWidth - 6, KeyLength + 8, 8)
            : new Cut()
                .Pale.Box(-KeyWidth / 2 + 2, -KeyLength - 8, KeyWidth - 4, KeyLength + 6, 8)
                .Shade.Box(-KeyWidth / 2 + 2, -KeyLength - 8, KeyWidth - 4, 16, 6)
                .Box(-KeyWidth / 2 + 2, -16, KeyWidth - 4, 14);

    public static Cut BlackKey(bool pressed = false) =>
        new Cut()
            .Shade.Box(-SharpWidth / 2 - 3, -SharpLength - (pressed ? 2 : 12), SharpWidth + (pressed ? 6 : 12), SharpLength, 6)
            .Tone(-.14f)
            .Box(-SharpWidth / 2, -SharpLength, SharpWidth, SharpLength, 5)
            .Tone(pressed ? -.1f : .03f)
            .Box(-SharpWidth / 2 + 9, -SharpLength + (pressed ? 8 : 24), SharpWidth - 18, SharpLength - 28, 5);

    /// <summary>Its ivory has come off, and it lies sunk.</summary>
    public static Cut DeadKey(int seed = 0) =>
        new Cut()
            .Tone(.1f + seed % 3 * .04f)
            .Box(-KeyWidth / 2 + 3, -KeyLength + seed % 2 * 26, KeyWidth - 6, KeyLength - 2 - seed % 2 * 26, 5)
            .Shade.Line(2, "-20,-20 ~-26,-120 -16,-226")
            .Line(2, "18,-60 ~24,-150 20,-210");

    /// <summary>An exercise: the first note has its name, and the pupil was to write in the others.</summary>
    /// <param name="notes">Steps of the scale above middle C, and whether each is raised.</param>
    public static Cut Score(params (int Step, bool Sharp)[] notes)
    {
        const float gap = 22;
        var cut = new Cut()
            .Pale.Shape("-280,0 280,0 ~284,150 276,300 ~120,306 0,298 ~-130,306 -278,300 ~-284,150")
            .Shade.Line(2, "0,8 0,20")
            .Put(Pictures.Lettering("For one hand", 30, dark: true), 0, 246)
            .Deep.Repeat(5, (staff, i) => staff.Box(-250, 109 + i * gap, 500, 2))
            .Box(246, 109, 6, 4 * gap + 2)
            .Line(4.5f, "-226,82 ~-212,80 ~-212,120 ~-224,200 ~-212,226 ~-206,196 ~-238,146 ~-222,112 ~-198,124 ~-206,150 -224,136");
        for (var i = 0; i < notes.Length; i++)
        {
            var (x, y) = (Along(i, notes.Length), 110 + (notes[i].Step - 2) * gap / 2);
            cut.Put(new Cut().Deep.Oval(0, 0, 13, 9), x, y, turn: 20)
                .Box(x + 10, y + 2, 3, 68)
                .Put(i == 0 ? Pictures.Lettering(names[notes[i].Step], 26, dark: true) : new Cut().Shade.Line(3, "-15,8 15,8"), x, 34, turn: 3 - i * 5 % 7);
            if (notes[i].Step == 0)
                cut.Box(x - 20, y - 1, 40, 2);
            if (notes[i].Sharp)
                cut.Put(new Cut().Deep.Line(2, "-4,-18 -4,16").Line(2, "4,-16 4,18").Line(3.5f, "-9,-8 9,-4").Line(3.5f, "-9,4 9,8"), x - 32, y);
        }
        return cut;
    }

    /// <summary>The name that belongs on one of its lines.</summary>
    public static Cut WrittenIn(int line, params (int Step, bool Sharp)[] notes) =>
        new Cut().Put(
            Pictures.Lettering(names[notes[line].Step] + (notes[line].Sharp ? "#" : ""), 21, dark: true),
            Along(line, notes.Length),
            44,
            turn: 3 - line * 5 % 7
        );

    static float Along(int note, int count) => -140 + note * 350f / (count - 1);

    static Cut Fretwork() =>
        new Cut()
            .Deep.Box(350, 130, 370, 336, 10)
            .Accent.Box(366, 146, 338, 304, 6)
            .Shade.Box(366, 146, 338, 304, 6)
            .Put(Wreath(4, _ => new Cut().Put(Tendril(), 10, 0, 1.02f, 12).Put(Tendril(), 10, 10, 1.15f, 52)), 535, 298)
            .Put(Rosette(44), 535, 298);
}
