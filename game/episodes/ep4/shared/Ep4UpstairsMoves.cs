namespace Lantern.Rooms;

/// <summary>What the inspector does in the dark room, and what Rirevezer does anywhere.</summary>
public static class Ep4UpstairsMoves
{
    static readonly Pose overhead = Pose.Idle with { Nod = -16, NearHand = new(50, 120) };
    static readonly Pose offering = Pose.Idle with { Lean = 6, Nod = 6, NearHand = new(112, -58) };
    static readonly Pose raised = Pose.Idle with { Nod = -10, NearHand = new(80, 70), Holds = new(() => Ep4Items.Needle().Sized(.5f)) };
    static readonly Pose atHeart = raised with { Nod = 18, NearHand = new(34, -30) };
    static readonly Pose slumped = Pose.Seated with { Nod = 14 };

    public static readonly Move Unscrew = new("Lightbulb", 1.2f, Pose.Idle, overhead, overhead with { NearHand = new(58, 116) }, overhead);
    public static readonly Move[] ByLamplight =
    [
        new("OpenDoorPing", .5f, Pose.Idle, Pose.Reach),
        new("OpenDoorPong", .5f, Pose.Reach, Pose.Idle) { Then = "Idle" },
    ];
    public static readonly Move[] ByRedLight =
    [
        new("OpeningUpPing", .5f, Pose.Idle, Pose.Reach),
        new("OpeningUpPong", .5f, Pose.Reach, Pose.Idle) { Then = "Idle" },
    ];

    public static readonly Move OpenHand = new("RirevezerHand", 1.2f, Pose.Idle, offering);
    public static readonly Move SetNeedle = new("RirevezerNeedle", 2.4f, Pose.Idle, raised, atHeart, atHeart, atHeart with { Nod = -14, Lean = -5 });

    /// <summary>He begins a gesture and skips back, like a disc; then he only breathes; then he is shaken.</summary>
    public static readonly Move[] InWheelchair =
    [
        new("WheelchairIdle", 2.4f, slumped, slumped, slumped with { Nod = 4, NearHand = new(78, -60) }) { Loops = true },
        new("Breathing", 3, slumped with { Lean = 10, Nod = 24 }, slumped with { Lean = 5, Nod = 18 }) { Loops = true },
        new("Convulse", .7f, slumped with { Lean = -12, Nod = -18 }, slumped with { Lean = 4, NearHand = new(70, -50) }) { Loops = true },
    ];
}
