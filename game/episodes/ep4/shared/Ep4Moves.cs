namespace Lantern.Rooms;

/// <summary>What the inspector does at hatch, grave, well and chest.</summary>
public static class Ep4Moves
{
    static readonly Pose shielding = Pose.SittingOnFloor with { Lean = -24, Nod = 24, Mouth = 1, NearHand = new(56, 40), FarHand = new(70, 10) };
    static readonly Pose scoopIn = Pose.Crouch with { Lean = 40, NearHand = new(84, -128) };
    static readonly Pose scoopOut = Pose.Crouch with { NearHand = new(30, -70) };

    public static readonly Move[] Outdoors =
    [
        new("FakePlayer1", 1.5f, Pose.Crouch, shielding, shielding, shielding, Pose.Crouch, Pose.Idle),
        new("Scrabling", .7f, scoopIn, scoopOut) { Loops = true },
    ];

    public static readonly Move WindsUp = new("fakeVarazaWell", 2, Crank(0), Crank(1), Crank(2), Crank(3), Crank(0), Crank(1), Crank(2), Crank(3), Crank(0));
    public static readonly Move HeavesLid = new("fakeVarazaChest", 1.1f, Pose.Pick, Pose.Pick with { Sink = 30 }, Pose.Reach);

    static Pose Crank(int quarter)
    {
        var (up, ahead) = MathF.SinCos(quarter * MathF.PI / 2);
        return Pose.Reach with { Lean = 10 + 6 * ahead, NearHand = new(92 + 28 * ahead, -50 + 28 * up) };
    }
}
