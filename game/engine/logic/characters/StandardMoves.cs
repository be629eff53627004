namespace Lantern;

/// <summary>What everybody can do, by the names that graphs play.</summary>
static class StandardMoves
{
    static readonly Pose shrug = Pose.Idle with { Nod = -4, NearHand = new(62, -78), FarHand = new(70, -82) };
    static readonly Pose covered = Pose.Idle with { Sink = 18, Lean = -8, Nod = 14, NearHand = new(52, 44), FarHand = new(26, 36) };
    static readonly Pose atHead = Pose.Idle with { Nod = 8, NearHand = new(14, 78) };
    static readonly Pose scratching = atHead with { NearHand = new(24, 72) };
    static readonly Pose onHip = Pose.Idle with { NearHand = new(-6, -80) };
    static readonly Pose lookingBack = Pose.Idle with { Back = 1, Lean = -3 };
    static readonly Pose stumbling = Pose.Idle with { Sink = 30, Fall = 14, NearHand = new(60, -40), FarHand = new(70, -60) };
    static readonly Pose lying = Pose.Idle with { Fall = 88, NearFoot = new(-20, 4), NearHand = new(30, -126) };
    static readonly Pose atFace = Pose.Idle with { Nod = 6, NearHand = new(34, 26), FarHand = new(38, 20) };

    public static readonly Move[] Moves =
    [
        new("DontKnow", 1.3f, Pose.Idle, shrug, shrug, Pose.Idle),
        new("Crouch", .5f, Pose.Idle, Pose.Crouch),
        new("RiseUp", .5f, Pose.Crouch, Pose.Idle),
        new("OpenTheDoor", 1, Pose.Idle, Pose.Reach, Pose.Reach, Pose.Idle),
        new("OpenTheDoorPing", .5f, Pose.Idle, Pose.Reach),
        new("OpenTheDoorPong", .5f, Pose.Reach, Pose.Idle),
        new("Pick", 1, Pose.Idle, Pose.Pick, Pose.Pick, Pose.Idle),
        new("PickPing", .5f, Pose.Idle, Pose.Pick),
        new("PickPong", .5f, Pose.Pick, Pose.Idle),
        new("Covering", .5f, Pose.Idle, covered),
        new("LookBack", 1.8f, Pose.Idle, lookingBack, lookingBack, lookingBack, Pose.Idle),
        new("OverTheFloor", .8f, Pose.Idle, stumbling, lying),
        new("Scratch", 1.6f, Pose.Idle, atHead, scratching, atHead, scratching, Pose.Idle),
        new("Waist", .6f, Pose.Idle, onHip),
        new("PutMask", 1, Pose.Idle, atFace, atFace, Pose.Idle),
        new("RemoveMask", 1, Pose.Idle, atFace, atFace, Pose.Idle),
    ];

    public static Pose Breath(Pose pose) => pose with { Sink = pose.Sink - 1.5f, Nod = pose.Nod - 1.5f };

    /// <summary>A sentence: the mouth opens and shuts, and the hand is raised for the middle of it.</summary>
    public static Pose[] Speech(Pose pose)
    {
        ReadOnlySpan<float> mouth = [0, .9f, .2f, 1, .4f, .8f, 0, .7f, .3f, 1, .1f, 0];
        var poses = new Pose[mouth.Length];
        for (var i = 0; i < poses.Length; i++)
        {
            var raised = MathF.Sin(MathF.PI * i / (poses.Length - 1));
            var hand = pose.NearHand + (new Joint(58, -58) - pose.NearHand) * (raised * .8f);
            poses[i] = pose with { Mouth = mouth[i], Nod = pose.Nod - 3 * raised, NearHand = hand };
        }
        return poses;
    }
}
