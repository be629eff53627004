/*
 * Draws the spotlight in the tower and all that serves it: its beam, the works, the oil pipe, the
 * blackboard and the switch. Head is the one picture that turns; it is flattened by hand from an
 * angle, since a Cut has no depth. The others have at most two states or a size. Cog makes the
 * wheels for FarWheels, Spare and Pipe, and Post carries a small Board.
 */
namespace Lantern.Art;

/// <summary>The spotlight at the top of the tower, its works and its battery.</summary>
public static class Ep7Lamp
{
    public static readonly Mood Gods = new(0x04060E, 0x16264A, 0x5484A8, 0xE6F0E0, 0xD0322A, 0xFFD684);

    /// <summary>About its middle. At 0 degrees it looks to the right, at 90 into the house.</summary>
    public static Cut Head(float degrees, bool lit)
    {
        // CosPi and SinPi take half turns, so 90 degrees gives exactly 0 and 1, with no rounding
        // left over from pi.
        var (along, across) = (float.CosPi(degrees / 180), float.SinPi(degrees / 180));
        // The barrel shortens as the lamp turns to the viewer, and its round ends open up. At 0
        // degrees the ends are at 170 and -150 and open is .14, which keeps them from shrinking to
        // a line; at 90 both are at 0 and open is 1.
        var (front, back, open) = (170 * along, -150 * along, MathF.Max(MathF.Abs(across), .14f));
        var head = new Cut()
            .Box(-34 - 50 * along, 80, 68, 62)
            .Shape($"{-54 - 50 * along},140 {54 - 50 * along},140 {-50 * along},168")
            .Oval(back, 0, MathF.Max(92 * open, 40), 92)
            .Shape($"{back},-92 {front},-122 {front},122 {back},92")
            .Oval(front, 0, 122 * open + 6, 128)
            .Fuse();
        (lit ? head.Flame : head.Slit).Repeat(4, (cut, i) => cut.Box((i * 26 - 120) * along - 4 * MathF.Abs(along), -56, 8 * MathF.Abs(along) + .5f, 112, 3));
        // The band narrows with the barrel; the .5 keeps a trace of it when along is 0.
        head.Accent.Box(60 * along - 9 * MathF.Abs(along), -110, 18 * MathF.Abs(along) + .5f, 220);
        // Turned away, the lamp shows no glass, so the lens and its rings are left out. Seen
        // exactly from the side, across is 0 and a thin lens is still drawn.
        if (across < -.01f)
            return head;
        (lit ? head.Flame : head.Tone(.5f)).Oval(front, 0, 112 * open, 112);
        // The rings are 20, 45, 70 and 95 high, inside a lens of 112, and are narrowed by open
        // just as it is.
        return (lit ? head.Pale : head.Tone(.3f)).Repeat(4, (cut, i) => cut.Ring(front, 0, (20 + i * 25) * open, 4, 20 + i * 25));
    }

    /// <summary>To the right from its 0,0.</summary>
    public static Cut Beam(float length, float from, float to) => new Cut().Flame.Shape($"0,{-from} {length},{-to} {length},{to} 0,{from}");

    /// <summary>
    /// Sixteen rays 22.5 degrees apart make the full circle, every other one .7 as long. Their feet
    /// stay 52 wide at any radius.
    /// </summary>
    public static Cut Flare(float radius) =>
        new Cut()
            .Flame.Oval(0, 0, radius * .42f)
            .Repeat(16, (cut, i) => cut.Put(new Cut().Flame.Shape($"-26,0 26,0 0,{radius * (i % 2 == 0 ? 1 : .7f)}"), turn: i * 22.5f));

    /// <summary>An open iron frame with a turntable on it, a bare spindle in its middle and a split pipe at its foot.</summary>
    public static Cut Works() =>
        new Cut()
            .Box(-250, 0, 500, 24)
            .Pair(new Cut().Taper(30, 18, "226,20 ~214,170 ~160,270 60,300"))
            .Box(-170, 292, 340, 20, 6)
            .Repeat(17, (cut, i) => cut.Box(i * 20 - 165, 282, 10, 12))
            .Shape("-70,310 70,310 22,350 22,380 -22,380 -22,350")
            .Box(-4, 20, 8, 270)
            .Pale.Oval(0, 150, 11)
            .Tone(.3f)
            .Line(20, "-290,4 -290,56 -120,56 -120,24")
            .Flame.Line(4, "-206,60 -194,52 -182,59");

    public static Cut FarWheels() => new Cut().Put(Cog(30), -100, 110).Put(Cog(26), 84, 176).Put(Cog(14), 150, 60).Silhouette();

    public static Cut Knot() => new Cut().Accent.Box(-20, -11, 40, 22, 4).Put(Ep7Moor.Bow(), 0, 6, .8f);

    public static Cut Cog(int teeth) => Clockwork.Wheel(teeth, 5);

    /// <summary>The same of new brass.</summary>
    public static Cut Spare() => new Cut().Flame.Inlay(Cog(16).Muted().Silhouette());

    /// <summary>The oil pipe from close by, in a round of lamplight.</summary>
    public static Cut Pipe(bool tied)
    {
        // The lit round is 20 smaller than the dark one under it, which leaves a rim.
        var pipe = new Cut()
            .Deep.Oval(0, 0, 350)
            .Tone(.6f)
            .Oval(0, 0, 330)
            .Put(Cog(34).Muted().Silhouette(.46f), -70, 130)
            .Put(Cog(22).Muted().Silhouette(.46f), 130, -150)
            .Deep.Box(-334, -40, 668, 80)
            .Pair(new Cut().Deep.Box(200, -60, 36, 120, 6).Flame.Oval(218, 42, 6).Oval(218, -42, 6))
            .Slit.Line(5, "-190,22 190,22");
        // The cloth covers the place of the crack, so a tied pipe has neither flame nor drops. The
        // lower drop is the larger.
        return tied
            ? pipe.Accent.Box(-70, -46, 140, 92, 8).Shade.Line(4, "-30,-44 -16,44").Line(4, "20,-44 34,44").Put(Ep7Moor.Bow(), 0, -20, 3)
            : pipe.Flame.Shape("-70,-6 -20,-10 0,2 30,-14 74,-8 20,-30 6,-70 -8,-28").Put(Ep7Tower.Drop(), 6, -130, 1.8f).Put(Ep7Tower.Drop(), 6, -230, 2.3f);
    }

    /// <summary>Slate in a frame, with a shelf and two clips. It stands on its lower edge.</summary>
    public static Cut Board() =>
        new Cut()
            .Box(-480, 0, 960, 660, 18)
            .Tone(.24f)
            .Box(-452, 28, 904, 604, 8)
            .Flame.Repeat(4, (cut, i) => cut.Oval(i % 2 * 850 - 425, i / 2 * 550 + 55, 9))
            .Tone(.42f)
            .Box(-370, 110, 400, 400, 14)
            .Deep.Box(-390, 86, 440, 26, 4)
            .Line(12, "-225,420 ~-290,480 ~-300,560 -250,640")
            .Accent.Line(12, "-115,420 ~-60,490 ~60,470 ~100,300 ~140,200 190,190")
            .Put(Clip(), -225, 430)
            .Put(Clip(), -115, 430)
            .Put(Lettering("GO", 130), 170, 510, turn: 5);

    /// <summary>What was chalked after the "GO".</summary>
    public static Cut Doubt() => new Cut().Put(Lettering("?", 110), turn: -9);

    public static Cut KnifeSwitch(bool on)
    {
        // One sign turns the whole lever over: the blades pivot at 0 and the handle ends at 200
        // when on, at -200 when off.
        var way = on ? 1 : -1;
        return new Cut()
            .Pale.Box(-84, -170, 168, 340, 14)
            .Deep.Pair(new Cut().Deep.Box(26, 92, 30, 40, 4).Box(26, -132, 30, 40, 4).Oval(41, 0, 20))
            .Pair(new Cut().Deep.Line(18, $"41,0 41,{way * 140}").Flame.Line(11, $"41,0 41,{way * 140}"))
            .Deep.Line(22, $"-50,{way * 144} 50,{way * 144}")
            .Accent.Taper(20, 40, $"0,{way * 150} 0,{way * 200}");
    }

    /// <summary>
    /// The board starts at 190, 10 below the top of the post, and so hides the joint.
    /// </summary>
    public static Cut Post() => new Cut().Shape("-50,0 50,0 16,30 16,200 -16,200 -16,30").Put(Board(), 0, 190, .26f);

    static Cut Clip() => new Cut().Flame.Pair(new Cut().Flame.Shape("2,10 14,10 ~24,-24 20,-56 12,-44 12,-30 0,-16")).Deep.Oval(0, -6, 5);
}
