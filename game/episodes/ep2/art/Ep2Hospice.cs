namespace Lantern.Art;

/// <summary>Things of the hospice and its grounds.</summary>
public static class Ep2Hospice
{
    const string CoffinOutline = "-52,0 52,0 84,320 46,450 -46,450 -84,320";

    public static Cut Mailbox() => new Cut().Box(-7, 0, 14, 190).Accent.Box(-44, 180, 88, 84, 12).Deep.Box(-28, 232, 56, 8);

    public static Cut Toolbox(bool full) =>
        (full ? new Cut().Put(Ep2Items.NailTool(), 6, 24, .9f) : new Cut()).Body.Box(-70, 0, 140, 52).Line(7, "-62,50 -62,88 62,88 62,50");

    /// <summary>Upright.</summary>
    public static Cut Coffin(bool open = false) =>
        open
            ? new Cut().Shape(CoffinOutline).Put(new Cut().Deep.Shape(CoffinOutline), 0, 18, .9f)
            : new Cut().Tone(.2f).Shape(CoffinOutline).Pale.Box(-4, 220, 8, 150).Box(-34, 320, 68, 8);

    public static Cut Hammer() => new Cut().Box(-10, -4, 74, 8).Box(52, -20, 20, 40);

    public static Cut Shovel() => new Cut().Box(-70, -4, 170, 8).Shape("96,-20 140,-16 156,0 140,16 96,20");

    public static Cut Quill() => new Cut().Pale.Taper(2, 9, "8,-14 -14,40");

    public static Cut Habit() => new Cut().Box(-60, 0, 120, 26, 8).Pale.Box(-40, 26, 80, 12, 5).Body.Oval(86, 8, 18, 8).Oval(110, 8, 18, 8);

    public static Cut Glint(float size = 14) =>
        new Cut().Put(new Cut().Flame.Shape("0,1 .2,.2 1,0 .2,-.2 0,-1 -.2,-.2 -1,0 -.2,.2"), size: size).Pale.Oval(0, 0, size / 4);

    public static Cut Drainpipe() => new Cut().Box(-26, -500, 52, 500).Shape("-26,0 26,0 70,80 -70,80").Line(34, "170,230 ~40,220 10,150");

    public static Cut Shower() => new Cut().Line(12, "120,0 120,440 ~90,490 ~20,490 0,450").Shape("-44,420 44,420 12,456 -12,456");

    public static Cut Tap() => new Cut().Flame.Line(9, "-24,0 24,0").Line(9, "0,-24 0,24").Body.Oval(0, 0, 10);

    public static Cut Spray(int step) =>
        new Cut().Pale.Repeat(7, (water, i) => water.Line(2, $"{i * 11 - 33},{410 - (i + step) % 3 * 14} {i * 24 - 72},{(i + step) % 3 * 30}"));

    public static Cut Drop(float height) => new Cut().Pale.Oval(0, height, 4, 7);

    public static Cut Puddle(float radius) => new Cut().Lift.Oval(0, 0, radius, radius / 6);
}
