namespace Lantern.Rooms;

/// <summary>The movements that only this episode asks for.</summary>
static class Ep2Moves
{
    public static readonly Pose Kneeling = Pose.Crouch with { Sink = 100, Lean = 10, Nod = 22, NearHand = new(46, -26), FarHand = new(50, -22) };

    static readonly Pose clinging = Pose.Idle with { Lean = -3, Nod = 12, FarHand = new(-74, 26) };
    static readonly Pose stoneRaised = Pose.Crouch with { Lean = 12, NearHand = new(70, 44) };
    static readonly Pose mirrorRaised = Pose.Reach with { Nod = -10, NearHand = new(92, 54) };

    public static Move[] OnTheLedge =>
        [
            new("WindowFakePlayerIdle", 1, clinging) { Facing = Facing.Right },
            new("WindowFakePlayerCrouch", .4f, clinging, Pose.Crouch) { Facing = Facing.Right },
            new("WindowFakePlayerRiseUp", .4f, Pose.Crouch, clinging) { Facing = Facing.Right },
            // a pose every quarter of a second: the blows fall with their sounds
            new(
                "WindowStoneEdge",
                2.25f,
                clinging,
                Pose.Crouch,
                stoneRaised,
                Pose.Crouch,
                stoneRaised,
                Pose.Crouch,
                stoneRaised,
                Pose.Crouch,
                Pose.Crouch,
                clinging
            )
            {
                Facing = Facing.Right,
            },
        ];

    public static Move[] WithTheMirror =>
        [new("VarazaMovingMirrorPing", .33f, Pose.Idle, mirrorRaised), new("VarazaMovingMirrorPong", .33f, mirrorRaised, Pose.Idle)];
}
