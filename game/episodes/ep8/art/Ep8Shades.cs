namespace Lantern.Art;

/// <summary>The shadows of the house and of the sea.</summary>
public static class Ep8Shades
{
    static readonly Pose brooding = Pose.SittingOnFloor with { Lean = 12, Nod = 20 };

    /// <param name="reach">From 0 to 1, how far his hand has got to what stands behind him.</param>
    public static Cut OldMan(float reach = 0) =>
        People.Zavavir.Draw(Pose.Mix(brooding, brooding with { Lean = -14, Nod = -6, FarHand = new(-96, -38) }, reach)).Silhouette();

    /// <summary>His head and shoulders in profile, without the jaw; 0,0 is its hinge.</summary>
    public static Cut OldMansHead() =>
        new Cut().Shape(
            "-620,-620 ~-520,-330 ~-300,-210 -170,-110 -290,-90 -220,-20 -360,30 -250,80 -370,190 -230,190 -290,330 -150,280 -140,430 -50,320 30,450 70,320 "
                + "190,390 160,280 ~200,220 222,160 206,134 ~270,70 366,6 ~290,-2 226,-4 240,-44 130,-50 40,-40 ~30,-170 ~90,-300 ~190,-430 230,-620"
        );

    public static Cut OldMansJaw() => new Cut().Shape("-30,20 110,-54 228,-56 222,-90 ~250,-160 290,-330 220,-270 200,-320 150,-240 110,-260 ~30,-160 -50,-80");

    public static Cut Boy(Pose pose) => People.Roro.Draw(pose).Silhouette();

    /// <summary>The thing from the maze, with more limbs than it had there.</summary>
    /// <param name="pull">Somebody pulls at its strings, from -1 to 1: half of the limbs go up, and half come down.</param>
    public static Cut Spider(float pull = 0) =>
        new Cut()
            .Put(Limbs(pull))
            .Put(Limbs(-pull), flip: true)
            .Put(GrownRoro.Shadow(Pose.Crouch with { Sink = 50, Lean = 20, Nod = -34, NearFoot = new(-90, 70), FarFoot = new(-50, 50) }), -60, 120, .68f);

    /// <summary>Its looks in turn, while somebody pulls.</summary>
    public static Cut[] OnStrings(float pull, float size = 1)
    {
        var slack = Spider().Sized(size);
        return [slack, Spider(pull).Sized(size), slack, Spider(-pull).Sized(size)];
    }

    /// <summary>From the shoulder at 0,0 down to a candle that stands far to its left.</summary>
    public static Cut LongArm() => Limb("0,0", "-330,190", "-720,170", "-920,-20");

    static Cut Limbs(float pull)
    {
        var (outer, inner) = (MathF.Max(0, pull), MathF.Max(0, -pull));
        return new Cut()
            .Put(Limb("-10,380", $"130,{610 + outer * 50}", $"{250 - outer * 20},{330 + outer * 90}", $"{330 - outer * 40},{outer * 110}"))
            .Put(Limb("0,360", $"230,{520 + inner * 50}", $"{380 - inner * 20},{300 + inner * 90}", $"{450 - inner * 40},{20 + inner * 110}"));
    }

    static Cut Finger(int number)
    {
        var line = $"0,42 ~{number * 16 - 20},24 {number * 22 - 26},0";
        return new Cut().Taper(9, 4, line).Pale.Taper(4, 1.5f, line);
    }

    static Cut Limb(string shoulder, string elbow, string secondElbow, string wrist)
    {
        var hand = Outline.Parse(wrist)[0];
        return new Cut()
            .Taper(24, 15, $"{shoulder} {elbow}")
            .Taper(19, 10, $"{elbow} {secondElbow}")
            .Taper(14, 6, $"{secondElbow} {hand.X},{hand.Y + 40}")
            .Repeat(4, (cut, i) => cut.Put(Finger(i), hand.X, hand.Y));
    }
}
