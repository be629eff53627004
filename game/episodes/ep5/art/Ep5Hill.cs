/*
 * Draws the asylum's outside, its doors and windows, and the smaller things in its grounds. Arch
 * supplies outlines as text, which the windows, doors and Fanlight use here and Ep5LockedRoom uses
 * for its cell window; Fanlight in turn fills the heads of both kinds of door. A Cut is changed in
 * place by its calls, so a method can draw what its states share first and then add the open or
 * shut version to the same Cut. Later layers cover earlier ones.
 */
namespace Lantern.Art;

/// <summary>The asylum from outside, and what stands in its grounds.</summary>
public static class Ep5Hill
{
    /// <summary>The outline of an opening with a round head.</summary>
    public static string Arch(float w, float h) =>
        $"{-w / 2},0 {string.Join(' ', Enumerable.Range(0, 25).Select(i => $"{-w / 2 * MathF.Cos(i * MathF.PI / 24):0.#},{h - w / 2 + w / 2 * MathF.Sin(i * MathF.PI / 24):0.#}"))} {w / 2},0";

    /// <summary>Two long wings and a water tower with a clock, 1500 wide.</summary>
    public static Cut Asylum() =>
        new Cut()
            .Shape("-640,0 -640,230 -600,290 600,290 640,230 640,0")
            .Repeat(2, (cut, i) =>
                cut.Put(new Cut().Shape("560,0 560,310 545,310 655,430 765,310 750,310 750,0").Box(250, 280, 30, 80).Box(420, 280, 30, 80), flip: i == 1)
            )
            .Shape("-105,0 -85,520 -135,580 -135,730 -155,730 0,850 155,730 135,730 135,580 85,520 105,0")
            .Line(6, "0,840 0,920")
            .Fuse()
            .Tone(.3f)
            .Repeat(36, (cut, i) => cut.Box((i % 2 * 2 - 1) * (150 + i / 4 * 68) - 13, 50 + i / 2 % 2 * 105, 26, 66, 12))
            .Box(-14, 330, 28, 130, 14)
            .Put(Dial(2, 0), 0, 655, .62f);

    /// <summary>
    /// A negative turn is clockwise. The hour hand adds half a degree for each minute by itself, so
    /// hour should be a whole number: at 3:30 it turns -90 - 15 = -105 and the minute hand -180.
    /// </summary>
    public static Cut Dial(float hour, float minute) =>
        new Cut()
            .Oval(0, 0, 100)
            .Flame.Oval(0, 0, 88)
            .Deep.Repeat(12, (cut, i) => cut.Put(new Cut().Deep.Box(-3, 66, 6, 16), turn: i * 30))
            .Put(new Cut().Deep.Taper(12, 4, "0,-10 0,50"), turn: -30 * hour - minute / 2)
            .Put(new Cut().Deep.Taper(9, 3, "0,-14 0,76"), turn: -6 * minute);

    /// <summary>A barred window, with or without somebody who looks out.</summary>
    public static Cut WardWindow(bool watched)
    {
        // The pane is 104 by 198 inside 124 by 216 and is lifted by 8, which leaves a dark frame
        // of 10 at the sides and top. The tone is .66 behind a watcher, and .16 without one.
        var window = new Cut().Deep.Shape(Arch(124, 216)).Put(new Cut().Tone(watched ? .66f : .16f).Shape(Arch(104, 198)), 0, 8);
        if (watched)
            window.Deep.Shape("-38,8 ~-32,56 -9,72 ~-20,96 ~-12,122 ~10,124 21,104 30,92 20,89 ~16,76 9,72 ~30,54 36,8");
        // The bars come after the head and shoulders, so that the watcher stands behind them.
        return window.Deep.Repeat(4, (cut, i) => cut.Box(-33 + i * 21, 0, 3, 200)).Box(-56, 150, 112, 4).Tone(.22f).Box(-72, -12, 144, 14);
    }

    public static Cut IronDoors(bool open = false)
    {
        // The hub at 470 is the centre of the arch's round head, 620 - 300 / 2, so the frame is
        // 150 - 128 = 22 wide all round the glass. If the arch changes, the hub must move with it.
        var door = new Cut().Shape(Arch(300, 620)).Put(Fanlight(128, 8), 0, 470);
        // Open, the leaves are slivers 44 wide at either side of the light. Shut, they are 125
        // wide each, with a gap of 6 between them, and a ring on either side of it.
        return open
            ? door.Flame.Box(-128, 0, 256, 450).Deep.Shape("-128,0 -84,16 -84,436 -128,450").Shape("128,0 84,16 84,436 128,450")
            : door.Tone(.16f)
                .Box(-128, 0, 125, 450)
                .Box(3, 0, 125, 450)
                .Deep.Repeat(3, (cut, i) => cut.Box(-128, 50 + i * 170, 256, 12))
                .Flame.Ring(-24, 250, 13, 4)
                .Ring(24, 250, 13, 4);
    }

    /// <summary>Half a wheel of glass; 0,0 is its hub.</summary>
    public static Cut Fanlight(float radius, int panes)
    {
        // With a height of half its width, Arch has no upright sides and gives a plain half
        // circle.
        var fan = new Cut().Sky.Shape(Arch(2 * radius, radius)).Body;
        var bar = 3 + radius / 90;
        // Both ends count, so 8 panes take 9 bars, the first and last lying along the base. There
        // must be at least one pane: with 0 the angle would be 0 / 0.
        for (var i = 0; i <= panes; i++)
            fan.Line(bar, (0, 0), (radius * MathF.Cos(i * MathF.PI / panes), radius * MathF.Sin(i * MathF.PI / panes)));
        // Three half circles cross the bars; for a radius of 128 they lie at about 38, 100 and
        // 128, the last being the rim.
        foreach (var part in new[] { .3f, .78f, 1 })
            fan.Line(bar * 1.5f, Arch(2 * radius * part, radius * part));
        return fan;
    }

    /// <summary>
    /// h is the top of the post and not of the lamp: the globe is centred 34 above it and ends at h
    /// + 70, so 490 by default. The cup is drawn after the globe to cover its foot.
    /// </summary>
    public static Cut GasGlobe(float h = 420) =>
        new Cut()
            .Taper(16, 7, $"0,0 0,{h}")
            .Shape("-26,0 26,0 12,60 -12,60")
            .Flame.Oval(0, h + 34, 36)
            .Body.Shape($"-20,{h + 6} 0,{h - 24} 20,{h + 6}")
            .Lamp(0, h + 34, 170, .5f);

    public static Cut BrassPlate() =>
        new Cut()
            .Box(-84, 0, 168, 150, 8)
            .Flame.Box(-76, 8, 152, 134, 6)
            .Put(Pictures.Lettering("VISITING", 25, dark: true), 0, 110)
            .Put(Pictures.Lettering("HOURS", 25, dark: true), 0, 82)
            .Put(Pictures.Lettering("from two", 22, dark: true), 0, 54);

    /// <summary>
    /// The lines of print are 68 and 50 wide by turns.
    /// </summary>
    public static Cut NewsBoard() =>
        new Cut()
            .Line(6, "-56,0 -40,190 40,190 56,0")
            .Pale.Shape("-48,36 48,36 38,180 -38,180")
            .Accent.Box(-32, 150, 64, 18)
            .Body.Repeat(4, (cut, i) => cut.Box(-34, 54 + i * 23, 68 - i % 2 * 18, 10));

    /// <summary>
    /// Six uprights, 98 apart, bound five seats, and each number sits midway between two: the first
    /// at -196, between -245 and -147.
    /// </summary>
    public static Cut NumberedBench() =>
        new Cut()
            .Box(-250, 100, 500, 16)
            .Box(-250, 150, 500, 66, 8)
            .Repeat(6, (cut, i) => cut.Box(-250 + i * 98, 0, 10, 230).Oval(-245 + i * 98, 234, 9))
            .Repeat(5, (cut, i) => cut.Pale.Oval(-196 + i * 98, 183, 26).Put(Pictures.Lettering($"{i + 1}", 42, dark: true), -196 + i * 98, 169));

    /// <summary>A coat keeps the seat, and the wheels have struck root.</summary>
    public static Cut KeptWheelchair() =>
        Machines
            .Wheelchair()
            .Accent.Shape("-74,232 ~-48,246 -26,226 ~-14,160 ~20,120 66,112 72,60 40,70 ~20,96 -34,104 ~-50,150 -62,110 -82,114")
            .Shade.Line(3, "-44,232 ~-32,170 -10,120")
            .Body.Repeat(6, (cut, i) => cut.Taper(9, 1, $"{i * 22 - 56},26 ~{i * 30 - 76},2 ~{i * 44 - 110},-8 {i * 62 - 150},{-14 - i % 2 * 16}"));

    /// <summary>Iron stairs with their rail, rising to the right from 0,0.</summary>
    public static Cut IronStairs(int steps, float run, float rise) =>
        new Cut()
            .Line(16, (0, -8), (steps * run, steps * rise - 8))
            .Line(6, (0, 96), (steps * run, steps * rise + 96))
            .Repeat(steps, (cut, i) =>
                cut.Box(i * run, (i + 1) * rise - 6, run, 6).Box(i * run, i * rise, 4, 96).Ring((i + .55f) * run, (i + .55f) * rise + 66, run * .32f, 3)
            );

    /// <summary>
    /// The board and the letter size of 34 are fixed, whatever the length of the way.
    /// </summary>
    public static Cut Fingerpost(string way) =>
        new Cut()
            .Box(-8, 0, 16, 352)
            .Oval(0, 356, 13)
            .Shape("-30,246 196,246 240,284 196,322 -30,322")
            .Pale.Shape("-22,254 192,254 228,284 192,314 -22,314")
            .Put(Pictures.Lettering(way, 34, dark: true), 92, 272);

    /// <summary>A barred gate in a wall, with the open country behind it.</summary>
    public static Cut Wicket(bool open = false) =>
        new Cut()
            .Tone(.9f)
            .Box(-96, 0, 192, 430)
            .Body.Box(-110, 0, 22, 470)
            .Box(88, 0, 22, 470)
            .Repeat(open ? 5 : 9, (cut, i) => cut.Box(-86 + i * (open ? 9 : 20), 8, 5, 400))
            .Box(-88, 70, open ? 46 : 176, 9)
            .Box(-88, 340, open ? 46 : 176, 9)
            .Box(-118, 430, 236, 78, 8)
            .Pale.Box(-110, 438, 220, 62, 6)
            .Put(Pictures.Lettering("CITY", 42, dark: true), 0, 454);

    /// <summary>
    /// The cast comes before the division, so the count is in whole steps of 40: a width of 200
    /// gives 6 bars and 190 gives 5, the last at 160. The points hang down, to h - 184, while the
    /// bars end at h - 20.
    /// </summary>
    public static Cut Bars(float w, float h) =>
        new Cut()
            .Box(0, h - 150, w, 8)
            .Box(0, h - 100, w, 8)
            .Repeat((int)w / 40 + 1, (cut, i) =>
                cut.Box(i * 40, h - 150, 5, 130).Shape($"{i * 40 - 6},{h - 150} {i * 40 + 2},{h - 184} {i * 40 + 11},{h - 150}")
            );

    /// <summary>
    /// The name hangs above the arch, from 590 against its top at 570, so it is read whether the
    /// door is open or not. Open, the single leaf is a sliver at the left; shut, it has two panels,
    /// a round window and a knob.
    /// </summary>
    public static Cut NamedDoor(string name, bool open = false)
    {
        var door = new Cut()
            .Shape(Arch(230, 570))
            .Put(Fanlight(98, 6), 0, 456)
            .Pale.Box(-84, 590, 168, 44, 8)
            .Put(Pictures.Lettering(name, 30, dark: true), 0, 602);
        return open
            ? door.Flame.Box(-96, 0, 192, 440).Deep.Shape("-96,0 -50,14 -50,428 -96,440")
            : door.Tone(.3f)
                .Box(-96, 0, 192, 440)
                .Tone(.2f)
                .Box(-72, 30, 144, 170)
                .Box(-72, 230, 144, 180)
                .Body.Oval(0, 330, 36)
                .Sky.Oval(0, 330, 27)
                .Flame.Oval(80, 215, 8);
    }

    /// <summary>
    /// The lines of text shorten by i * 13 % 30, which gives widths of 108, 95, 82, 99, 86, 103 and
    /// 90, uneven but the same each time.
    /// </summary>
    public static Cut HouseRules() =>
        new Cut()
            .Box(-80, 0, 160, 220)
            .Pale.Box(-70, 10, 140, 200)
            .Put(Pictures.Lettering("RULES", 32, dark: true), 0, 168)
            .Body.Repeat(7, (cut, i) => cut.Box(-54, 54 + i * 15, 108 - i * 13 % 30, 4))
            .Accent.Box(-54, 30, 108, 7);
}
