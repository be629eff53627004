/*
 * Holds two people and the furniture for two places, the consulting room and the funeral. The
 * figures are built from nothing with new(), not copied from another figure, so what they leave
 * out has Figure's own defaults. Things that move or change are kept apart from what they belong
 * to: MetronomeArm from Metronome, and WreathRibbon from FuneralWreath, so that the caller can
 * turn the one or choose the words of the other.
 */
namespace Lantern.Art;

/// <summary>Before he takes the train: the doctor's consulting room, and the funeral.</summary>
public static class Ep2Town
{
    public static readonly Figure Vicar = new()
    {
        Height = 350,
        Girth = 1.3f,
        Belly = 20,
        Skirt = 176,
        Hair = Hair.Bald,
        Marks = Marks.Collar | Marks.Cross | Marks.Glasses,
        Features = new(Noses.Snub, Jaw.Jowls, Eyes.Shut, Lips.Level),
    };

    /// <summary>
    /// The spade is drawn from 14 above its own 0,0 down to 236 below, so that point lies close
    /// under the grip. The lambda makes a new drawing whenever it is called.
    /// </summary>
    public static readonly Figure Sexton = new()
    {
        Skirt = 36,
        Stoop = 14,
        Girth = 1.15f,
        Hat = Hat.Cap,
        Held = new(() => new Cut().Box(-4, -170, 8, 180).Box(-16, 6, 32, 8).Shape("-24,-160 24,-160 22,-222 0,-236 -22,-222")) { Carriage = new(70, -66) },
        Features = new(Noses.Bulb, Jaw.Square, Eyes.Narrow, Lips.Grim),
    };

    /// <summary>Its head is on the left.</summary>
    public static Cut Couch() =>
        new Cut()
            .Repeat(2, (legs, i) => legs.Taper(26, 10, $"{i * 430 - 190},60 {i * 450 - 200},0"))
            .Shape("-220,50 270,50 276,104 -110,110 ~-170,230 ~-240,276 ~-290,236 ~-250,190")
            .Accent.Shape("-206,84 266,84 ~268,118 230,128 -96,128 ~-150,226 ~-220,264 ~-252,232 ~-222,180")
            .Shade.Repeat(8, (buttons, i) => buttons.Oval(i * 50 - 120, 104, 4))
            .Repeat(3, (buttons, i) => buttons.Oval(-166 - i * 20, 142 + i * 40, 4))
            .Flame.Repeat(24, (fringe, i) => fringe.Line(2, $"{i * 20 - 204},52 {i * 20 - 204},38"));

    /// <summary>Seen from the side; whoever sits in it looks left.</summary>
    public static Cut WingChair() =>
        new Cut()
            .Taper(20, 9, "-70,60 -80,0")
            .Taper(20, 9, "70,60 92,0")
            .Tone(.2f)
            .Shape("-90,50 90,50 ~110,220 ~130,390 ~80,410 ~30,370 ~44,290 40,120 -90,116")
            .Flame.Repeat(9, (nails, i) => nails.Oval(78 + i * 4, 70 + i * 36, 2.5f));

    /// <summary>
    /// Only the case. MetronomeArm has to be put over it separately, and at 116 long it is a little
    /// shorter than the case, which is 126 high.
    /// </summary>
    public static Cut Metronome() => new Cut().Shape("-36,0 36,0 11,116 0,126 -11,116").Tone(.4f).Shape("-17,34 17,34 6,108 -6,108");

    /// <summary>Swings round 0,0.</summary>
    public static Cut MetronomeArm() => new Cut().Line(4, "0,0 0,116").Flame.Shape("-10,94 10,94 6,76 -6,76");

    /// <summary>The bars of a wide window with leaded top lights.</summary>
    public static Cut BayBars(float w, float h) =>
        new Cut()
            .Line(22, $"{-w / 2},0 {-w / 2},{h} {w / 2},{h} {w / 2},0")
            .Box(-w / 2 - 40, -26, w + 80, 30)
            .Box(-w / 2, h * .72f, w, 14)
            .Repeat(2, (bars, i) => bars.Box((i * 2 - 1) * w * .26f - 5, 0, 10, h))
            .Repeat(5, (leads, i) => leads.Ring((i - 2) * w / 5, h * .87f, w / 10, 4));

    /// <summary>
    /// All but the border, the thickness of the lines and the seal's size grows with w. At w = 100
    /// the frame is 100 by 76, the sheet 84 by 60, and the lines are at 30, 41 and 52. The border
    /// takes 16 from both measures, so w must be above about 21 for any sheet to be left.
    /// </summary>
    public static Cut Diploma(float w) =>
        new Cut()
            .Box(-w / 2, 0, w, w * .76f)
            .Tone(.5f)
            .Box(-w / 2 + 8, 8, w - 16, w * .76f - 16)
            .Tone(.2f)
            .Repeat(3, (lines, i) => lines.Box(-w * .3f, w * (.3f + i * .11f), w * .6f, 3))
            .Accent.Oval(w * .22f, w * .18f, 8);

    /// <summary>On its stand.</summary>
    public static Cut FuneralWreath() =>
        new Cut()
            .Line(7, "-110,0 0,430 110,0")
            .Put(
                Carvings.Wreath(30, i =>
                    new Cut().Put(new Cut().Tone(i % 3 * .07f).Pair(new Cut().Tone(i % 3 * .07f).Shape("0,0 ~24,14 36,52 ~6,32")), 0, 104, 1, 80)
                ),
                0,
                300
            )
            .Put(Carvings.Wreath(7, _ => new Cut().Pale.Oval(0, 106, 10).Oval(13, 114, 7).Oval(-11, 116, 7)), 0, 300);

    /// <summary>Its ribbon, from behind or with the words that it asks.</summary>
    public static Cut WreathRibbon(string words)
    {
        // The band is drawn round its own 0,0, and the words are put on this same cut, so that
        // both are moved and turned as one.
        var ribbon = new Cut().Accent.Shape("-190,-34 190,-34 166,0 190,34 -190,34 -166,0");
        if (words != "")
            ribbon.Put(Lettering(words, 54), 0, -18);
        // The wreath's middle is at 300, so 214 lays the ribbon across its lower half. It must be
        // placed at the same point as FuneralWreath to fit.
        return new Cut().Put(ribbon, 0, 214, 1, 9);
    }
}
