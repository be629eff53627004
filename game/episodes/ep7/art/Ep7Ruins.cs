/*
 * Builds the pictures of the gate, the rock and the chapel as Cut values, drawn in plain numbers
 * with y growing upwards. Larger pictures are put together from smaller ones: BoxOffice frames
 * Face, Passage sets Slab beside a lancet, Window arranges four panes from Light, and Traces
 * scatters copies of Trace. Within a chain the order matters, because a tone holds until the next
 * one is named and later shapes lie over earlier ones. Sign numbers run from 0 to 3 in Window and
 * choose both colour and shape in the helpers.
 */
namespace Lantern.Art;

/// <summary>The gate, the rock behind it and the chapel inside the rock.</summary>
public static class Ep7Ruins
{
    public static readonly Mood Thunder = new(0x090B0C, 0x28343C, 0x98A078, 0xFAF4C4, 0xC8341F, 0xF4B444);
    public static readonly Mood Basalt = new(0x06060C, 0x22223E, 0x84749C, 0xFCE6C8, 0xC02E2A, 0xFFDC96);
    /// <summary>
    /// Gives a seventh colour, which Thunder and Basalt leave to the constructor.
    /// </summary>
    public static readonly Mood Chapel = new(0x040909, 0x143438, 0x6CA494, 0xF4F4CC, 0xBC3028, 0xFFC462, 0x4C88C0);

    /// <summary>An arch with the stumps of its wall.</summary>
    public static Cut Gate() =>
        new Cut()
            .Shape(
                "-330,0 -320,70 -270,76 -262,190 -220,200 -214,400 -190,410 ~-176,560 ~-90,690 0,750 50,716 64,660 120,650 ~176,540 196,330 240,320 246,130 300,120 310,0 124,0 124,420 ~84,550 0,630 ~-84,550 -124,420 -124,0"
            )
            .Slit.Repeat(9, (cut, i) =>
                cut.Line(3, $"{-186 + i % 2 * 10},{40 + i * 46} -134,{40 + i * 46}").Line(3, $"134,{30 + i * 46} {180 - i % 2 * 14},{30 + i * 46}")
            )
            .Put(Crow(), -4, 744, .9f);

    /// <summary>
    /// Posts stand 170 apart with their middles at i * 170 - 424, so the rail runs from -424 to
    /// 426, from the first post to the last. Five swags fill the gaps between six posts, hence one
    /// fewer in the second Repeat. The crows perch at rail height near the middle of each gap, and
    /// those with an odd i sit 30 further right to break the rhythm. A change of spacing has to
    /// reach all four formulas.
    /// </summary>
    public static Cut QueueRail() =>
        new Cut()
            .Repeat(6, (cut, i) => cut.Box(i * 170 - 430, -30, 12, 200).Oval(i * 170 - 424, 180, 15))
            .Line(9, "-424,150 426,150")
            .Accent.Repeat(5, (cut, i) => cut.Line(8, $"{i * 170 - 424},130 ~{i * 170 - 339},76 {i * 170 - 254},130"))
            .Repeat(5, (cut, i) => cut.Put(Crow(), i * 170 - 350 + i % 2 * 30, 152, 1.1f, flip: true));

    /// <summary>A box-office window with a face in it, cut in stone; about the face's middle.</summary>
    public static Cut BoxOffice() =>
        new Cut()
            .Put(Carvings.Wreath(18, i => i is < 5 or > 13 ? new Cut().Tone(i % 2 * .07f - .12f).Shape("-40,230 40,230 56,330 -56,330") : new Cut()), 0, 40)
            .Pair(new Cut().Tone(-.12f).Box(226, -240, 70, 260).Tone(-.24f).Box(246, -226, 6, 230).Box(270, -226, 6, 230).Box(214, 6, 110, 24))
            .Tone(-.5f)
            .Shape("-226,-240 226,-240 226,40 ~160,200 ~0,266 ~-160,200 -226,40")
            .Tone(-.36f)
            .Pair(new Cut().Tone(-.36f).Shape("0,262 ~160,196 222,40 222,-240 180,-240 200,-90 ~150,100"))
            .Put(Face(), 0, -10, .62f)
            .Tone(.08f)
            .Box(-340, -270, 680, 34, 6)
            .Tone(-.3f)
            .Shape("-310,-270 310,-270 260,-320 -260,-320");

    /// <summary>Shut eyes, and a slot between its teeth at 0,-160.</summary>
    public static Cut Face(bool awake = false) => awake ? Sleeper().Pair(OpenEye()) : Sleeper();

    /// <summary>
    /// One eye, drawn for the right half; Face passes it through Pair to get the other. It must fit
    /// the socket in Sleeper, an oval of 62 by 36 about 96,104, since it is laid over the finished
    /// face and hides the closed one. Iris and pupil sit at 90, not 96, which turns both eyes
    /// slightly towards the nose.
    /// </summary>
    static Cut OpenEye() => new Cut().Pale.Oval(96, 100, 50, 27).Accent.Oval(90, 101, 20).Tone(-1).Oval(90, 101, 9);

    /// <summary>
    /// Works from back to front: ears, head, shading, curls, eyes, nose, mouth, and last the
    /// dragon's head on the brow. The nine curls follow a parabola, from 0,290 in the middle down
    /// to 200 either side at 178 (290 - 16 * 7), and overlap because they are 84 wide but 50 apart.
    /// The six teeth in a row span -73 to 73; the lower row ends at -176 and the upper begins at
    /// -146, which leaves the slot that Face promises at 0,-160. Keep that gap when moving teeth.
    /// </summary>
    static Cut Sleeper() =>
        new Cut()
            .Pair(new Cut().Tone(-.1f).Oval(226, 10, 30, 64))
            .Body.Shape("~0,310 ~170,260 ~226,70 ~196,-140 ~110,-280 ~0,-318 ~-110,-280 ~-196,-140 ~-226,70 ~-170,260")
            .Tone(-.1f)
            .Shape("0,310 ~-170,260 ~-226,70 ~-196,-140 ~-110,-280 0,-318 ~-110,-230 ~-166,-60 ~-160,170")
            .Tone(-.26f)
            .Repeat(9, (cut, i) =>
                cut.Put(new Cut().Tone(-.26f).Oval(0, 0, 42).Tone(-.06f).Ring(0, 0, 24, 6).Oval(0, 0, 7), (i - 4) * 50, 290 - (i - 4) * (i - 4) * 7)
            )
            .Pair(
                new Cut()
                    .Tone(-.14f)
                    .Oval(96, 104, 62, 36)
                    .Taper(3, 9, "70,-30 ~128,-110 130,-200")
                    .Tone(-.5f)
                    .Taper(15, 4, "30,150 ~96,178 170,146")
                    .Line(10, "38,98 ~96,68 156,98")
            )
            .Tone(-.24f)
            .Shape("-14,140 -48,30 -24,6 0,0 30,8 46,26 ~10,18 -14,32")
            .Tone(-.56f)
            .Shape("-112,-160 ~-60,-108 ~60,-108 112,-160 ~60,-216 ~-60,-216")
            .Pale.Repeat(6, (cut, i) => cut.Box(i * 25 - 73, -146, 21, 28, 4).Box(i * 25 - 73, -204, 21, 28, 4))
            .Tone(-.6f)
            .Oval(0, 200, 66, 48)
            .Put(Ep7Villagers.DragonHead().Darker(.4f), -12, 192, .38f);

    /// <summary>
    /// The ten petals reach out to 72 and the disc of 56 is laid over their inner parts, so a
    /// scalloped edge of 16 is left showing. The ring and the pale button must follow the disc or
    /// it would cover them.
    /// </summary>
    public static Cut BellPush() =>
        new Cut().Put(Carvings.Wreath(10, _ => new Cut().Oval(0, 52, 20))).Oval(0, 0, 56).Flame.Ring(0, 0, 42, 8).Pale.Oval(0, 0, 22);

    /// <summary>A way into the rock, and the slab that has run to the left of it.</summary>
    public static Cut Passage() => new Cut().Put(Lancet(270, 600)).Put(Slab(), -300).Deep.Box(-470, -4, 330, 8);

    /// <summary>On three rollers.</summary>
    public static Cut Slab() =>
        new Cut()
            .Tone(.24f)
            .Shape("-140,36 140,36 140,420 70,560 0,610 -80,540 -140,420")
            .Shade.Line(5, "-50,40 -50,560")
            .Line(5, "50,40 50,570")
            .Repeat(3, (cut, i) => cut.Deep.Oval(i * 100 - 100, 24, 22).Flame.Oval(i * 100 - 100, 24, 7));

    /// <summary>Three signs in old glass, and a fourth daubed on; about its middle.</summary>
    public static Cut Window() =>
        new Cut()
            .Oval(0, 0, 190)
            .Tone(.62f)
            .Oval(0, 0, 170)
            .Put(Tracery(166))
            .Repeat(4, (cut, sign) => cut.Put(Light(sign), 88 * float.CosPi(1 - sign / 2f), 88 * float.SinPi(1 - sign / 2f) * (sign is 1 or 3 ? 1 : 0)));

    /// <summary>An altar under its sign.</summary>
    public static Cut Altar(int sign) => new Cut().Put(Shrines.AltarStone(), size: .26f).Put(Shrines.Relief(sign), 0, 240, .52f);

    /// <summary>Steps that go down, under the canvas wall that has been rolled up over them.</summary>
    /// <param name="up">How far it has been, from 0 to 1.</param>
    public static Cut WayDown(float up = 1) =>
        new Cut()
            .Box(-96, 0, 192, 250)
            .Repeat(5, (cut, i) => cut.Tone(.12f + i * .18f).Box(i * 11 - 84, 0, 168 - i * 22, 226 - i * 36, 6))
            .Flame.Box(-30, 0, 60, 50, 6)
            .Accent.Shape("-62,-14 62,-14 40,14 -40,14")
            .Tone(.42f)
            .Box(-96, 226 * up, 192, 250 - 226 * up)
            .Pale.Box(-112, 226 * up, 224, 36, 16)
            .Deep.Line(4, $"-70,{224 * up} -70,300")
            .Line(4, $"70,{224 * up} 70,300")
            .Lamp(0, 40, 240, .6f * up);

    /// <summary>What lies or grows on an altar from close by, and tells what it waits for.</summary>
    public static Cut Traces(int sign) =>
        new Cut().Pair(new Cut().Repeat(3, (cut, i) => cut.Put(Trace(sign), 160 + i * 44, 10 + i % 2 * 56, 1 - i * .16f, turn: i * 14 - 12)));

    /// <summary>
    /// One small token about its own origin; Traces sets three of them in a shrinking row and
    /// mirrors the row. The last arm serves sign 3 and also takes any number outside 0 to 2, so a
    /// wrong sign shows a flame here and does not throw.
    /// </summary>
    static Cut Trace(int sign) =>
        sign switch
        {
            0 => new Cut().Pale.Shape("-26,20 ~0,36 26,20 ~0,4").Deep.Oval(-5, 20, 9),
            1 => new Cut().Pale.Shape("0,0 ~-10,26 8,62 ~14,26").Deep.Line(1.5f, "0,-8 ~2,26 7,56"),
            2 => new Cut().Sky.Shape("0,44 ~-13,10 ~0,-2 ~13,10"),
            _ => new Cut().Accent.Shape("0,0 ~-14,18 4,54 ~14,18").Flame.Oval(0, 14, 6, 11),
        };

    /// <summary>
    /// One pane for Window, about its own middle. Window steps a quarter turn for each sign, at 88
    /// from the centre: 0 is left, 1 top, 2 right and 3 bottom.
    /// </summary>
    static Cut Light(int sign)
    {
        // The dark disc of 66 goes in first so that the coloured one of 58 leaves a rim of 8. The
        // result of the coloured Oval is dropped on purpose: the calls change pane itself, which
        // is used again below.
        var pane = new Cut().Oval(0, 0, 66);
        (
            sign == 2 ? pane.Pale
            : sign == 3 ? pane.Accent
            : pane.Flame
        ).Oval(0, 0, 58);
        // Sign 2 has a Pale pane, so its figure is inlaid in Sky, while the others get a Deep one.
        // The size of .8 shrinks the figure to sit within the glass.
        return pane.Put((sign == 2 ? new Cut().Sky : new Cut().Deep).Inlay(Carvings.OldSign(sign)), size: .8f);
    }
}
