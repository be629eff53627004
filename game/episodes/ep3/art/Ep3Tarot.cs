namespace Lantern.Art;

/// <summary>The fortune teller's mat and her five cards.</summary>
public static class Ep3Tarot
{
    public const int CardWidth = 170;
    public const int CardHeight = 260;

    /// <summary>0,0 is the middle of the view.</summary>
    public static Cut Mat() => new Cut().Accent.Box(-700, -160, 1400, 660, 24).Deep.Box(-684, -144, 1368, 628, 16);

    public static Cut Back() => Blank().Accent.Box(-73, 12, 146, 236, 6).Flame.Ring(0, 130, 44, 4, 24).Oval(0, 130, 13);

    public static Cut Edge() => new Cut().Pale.Box(-6, 0, 12, CardHeight, 3);

    public static Cut DeadStar() => Blank().Body.Shape("0,220 14,160 66,140 14,120 0,50 -14,120 -66,140 -14,160").Pale.Oval(0, 140, 10);

    public static Cut Mask() => Blank().Body.Box(-66, 60, 132, 150, 6).Put(Items.Mask(), 0, 80, 1.1f);

    public static Cut Puppet() =>
        Blank().Put(People.Clerk.Draw(Pose.Reach), 0, 30, .4f).Accent.Line(2, "-6,180 -6,222").Line(2, "48,136 30,222").Line(6, "-30,222 50,222");

    public static Cut Scream() => Blank().Body.Oval(0, 135, 56, 80).Pale.Oval(0, 105, 20, 32).Line(4, "-34,166 -12,160").Line(4, "34,166 12,160");

    public static Cut Wanderer() => Blank().Put(People.Zizuvuraz.Draw(Pose.Walk(.25f)), 0, 30, .46f);

    static Cut Blank() => new Cut().Pale.Box(-CardWidth / 2f, 0, CardWidth, CardHeight, 10);
}
