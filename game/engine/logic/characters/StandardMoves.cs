/*
 * Defines poses and the moves made from them, and gathers most of the named ones in Moves. Gives
 * and Climbing make further moves and poses to measure, while Breath and Speech vary a pose that
 * they are handed. Static fields are set from top to bottom, so a pose has to stand above whatever
 * uses it, and the named moves above Moves.
 */
namespace Lantern;

/// <summary>What everybody can do, by the names that graphs play.</summary>
public static class StandardMoves
{
    static readonly Pose shrug = Pose.Idle with { Nod = -4, NearHand = new(62, -78), FarHand = new(70, -82) };
    static readonly Pose covered = Pose.Idle with { Sink = 18, Lean = -8, Nod = 14, NearHand = new(52, 44), FarHand = new(26, 36) };
    static readonly Pose atHead = Pose.Idle with { Nod = 8, NearHand = new(14, 78) };
    /// <summary>
    /// Differs from atHead only in the near hand, so that alternating the two in Scratch moves the
    /// hand and nothing else.
    /// </summary>
    static readonly Pose scratching = atHead with { NearHand = new(24, 72) };
    static readonly Pose onHip = Pose.Idle with { NearHand = new(-6, -80) };
    static readonly Pose lookingBack = Pose.Idle with { Back = 1, Lean = -3 };
    static readonly Pose stumbling = Pose.Idle with { Sink = 30, Fall = 14, NearHand = new(60, -40), FarHand = new(70, -60) };
    static readonly Pose lying = Pose.Idle with { Fall = 88, NearFoot = new(-20, 4), NearHand = new(30, -126) };
    static readonly Pose atFace = Pose.Idle with { Nod = 6, NearHand = new(34, 26), FarHand = new(38, 20) };

    /// <summary>
    /// Kneel, Pray and RiseFromKnees all pass through this pose, so he gets up the way he went
    /// down.
    /// </summary>
    static readonly Pose onOneKnee = Pose.Kneeling with { Lean = 14, FarFoot = new(62, 0), NearHand = new(50, -104), FarHand = new(44, -90) };
    static readonly Pose onElbow = Pose.Lying with { Lean = -52, Nod = 6, NearHand = new(40, -62), FarHand = new(96, -50) };
    static readonly Pose holdingHead = Pose.SittingOnFloor with { Lean = 14, Nod = 22, NearHand = new(58, 40) };
    /// <summary>
    /// Halfway between standing and sitting, used by SitDown and StandUp alike.
    /// </summary>
    static readonly Pose rising = Pose.Seated with { Sink = 44, Lean = 26, NearFoot = new(24, 0), FarFoot = new(44, 0) };

    static readonly Pose atButtons = Pose.Idle with { Nod = 14, NearHand = new(34, -40), FarHand = new(40, -36) };
    static readonly Pose opening = atButtons with { Nod = 4, NearHand = new(14, -66), FarHand = new(62, -60) };
    static readonly Pose shakingOff = Pose.Idle with { Lean = 8, NearHand = new(-58, -92), FarHand = new(-46, -100) };

    static readonly Pose handOnSill = Pose.Reach with { Lean = 14, NearHand = new(112, -70), FarHand = new(108, -76) };
    static readonly Pose stepping = handOnSill with { Ahead = 80, Lean = 24, FarFoot = new(70, 104), NearHand = new(90, -60) };
    /// <summary>
    /// Ahead grows from 80 in stepping to 176 here and 200 at the end of OverSill, which carries
    /// him steadily outwards.
    /// </summary>
    internal static readonly Pose OnSill = Pose.Crouch with { Ahead = 176, Rise = 120 };

    /// <summary>
    /// The name comes from the field by nameof, so renaming the field also changes the name that
    /// graphs have to play.
    /// </summary>
    public static readonly Move Kneel = new(nameof(Kneel), 1, Pose.Idle, onOneKnee, Pose.Kneeling);
    public static readonly Move Pray = new(nameof(Pray), 1.5f, Pose.Idle, onOneKnee, Pose.Kneeling, Pose.Praying);
    public static readonly Move RiseFromKnees = new(nameof(RiseFromKnees), 1, Pose.Kneeling, onOneKnee, Pose.Idle);
    public static readonly Move SitDown = new(nameof(SitDown), .9f, Pose.Idle, rising, Pose.Seated);
    public static readonly Move StandUp = new(nameof(StandUp), .9f, Pose.Seated, rising, Pose.Idle);
    public static readonly Move LieDown = new(nameof(LieDown), 2, Pose.Idle, Pose.Crouch, Pose.SittingOnFloor, onElbow, Pose.Lying);
    /// <summary>
    /// With a single pose there is nothing to blend: he simply lies there, in the pose from which
    /// WakeUp starts.
    /// </summary>
    public static readonly Move Lie = new(nameof(Lie), .1f, Pose.Lying);
    /// <summary>
    /// The blend between the two equal poses is a rest, in which he sits holding his head before he
    /// gets up.
    /// </summary>
    public static readonly Move WakeUp = new(nameof(WakeUp), 3, Pose.Lying, onElbow, holdingHead, holdingHead, Pose.Crouch, Pose.Idle);
    public static readonly Move TakeCoatOff = new(nameof(TakeCoatOff), 1.5f, Pose.Idle, atButtons, atButtons, opening, shakingOff);
    /// <summary>
    /// Climbing(6) gives eight poses, Pose.Idle and the rungs 0 to 6.
    /// </summary>
    public static readonly Move ClimbUp = new(nameof(ClimbUp), 2.6f, Climbing(6)) { Facing = Facing.AwayRight };
    /// <summary>
    /// The same poses backwards, ending on Pose.Idle. Written as an extension call on the array,
    /// Reverse could bind to the one for spans, which turns the array round in place and returns
    /// nothing.
    /// </summary>
    public static readonly Move ClimbDown = new(nameof(ClimbDown), 2.6f, [.. Enumerable.Reverse(Climbing(6))]) { Facing = Facing.AwayRight };

    /// <summary>Out by a window, until the view has faded.</summary>
    public static readonly Move OverSill = new("OverSill", 1.4f, Pose.Idle, handOnSill, stepping, OnSill, OnSill with { Ahead = 200, Lean = 40 });

    /// <summary>
    /// TakeCoatOff and OverSill are not in this list, so code that goes by it does not get them.
    /// </summary>
    internal static readonly Move[] Moves =
    [
        Kneel,
        Pray,
        RiseFromKnees,
        SitDown,
        StandUp,
        LieDown,
        Lie,
        WakeUp,
        ClimbUp,
        ClimbDown,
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

    /// <summary>He holds a thing out, and it is taken: by somebody, or by the place where it fits.</summary>
    public static Move Gives(string name, Func<Cut> thing)
    {
        // The hand held out empty; as it follows the held poses, the thing is gone before he
        // lowers his arm.
        var offering = Pose.Reach with { Lean = 8, NearHand = new(112, -54) };
        // The thing is asked for inside the function, not when Gives is called.
        var held = offering with { Holds = new(() => new Cut().Put(thing(), 6, -20)) };
        return new(name, 1.3f, Pose.Idle, held, held, held, offering, Pose.Idle);
    }

    /// <summary>From the floor up a ladder, hand over hand.</summary>
    public static Pose[] Climbing(int rungs)
    {
        const int Rung = 30;
        // Rung 0 is included, hence the one more. With rungs at -1 only Pose.Idle is left, and
        // below that Range throws.
        return [Pose.Idle, .. Enumerable.Range(0, rungs + 1).Select(OnRung)];

        static Pose OnRung(int rung)
        {
            // Near and far swap between 0 and 60 from rung to rung: rung 3 has near 60, far 0 and
            // a Rise of 90. The last two points take them crosswise, so that opposite sides reach
            // up together.
            var near = rung % 2 * 2 * Rung;
            var far = 2 * Rung - near;
            return new(8, 3, -12, new(8, near), new(14, far), new(44, 62 + far), new(64, 62 + near)) { Rise = rung * Rung };
        }
    }

    /// <summary>
    /// Taken off what the pose has already, so it suits any posture: a Sink of 18 becomes 16.5.
    /// </summary>
    internal static Pose Breath(Pose pose) => pose with { Sink = pose.Sink - 1.5f, Nod = pose.Nod - 1.5f };

    /// <summary>How far the mouth is open in each picture of a sentence.</summary>
    internal static ReadOnlySpan<float> Syllables => [0, .9f, .2f, 1, .4f, .8f, 0, .7f, .3f, 1, .1f, 0];

    /// <summary>A sentence: the mouth opens and shuts, and the hand can be raised for the middle of it.</summary>
    internal static Pose[] Speech(Pose pose, bool gestures)
    {
        // One pose for each entry of Syllables, so a longer table makes more pictures without a
        // change here.
        var poses = new Pose[Syllables.Length];
        for (var i = 0; i < poses.Length; i++)
        {
            // A half sine, 0 at both ends and about .99 at pictures 5 and 6 of 0 to 11, so the
            // sentence begins and ends with the hand where the pose has it. The table needs two
            // entries or more, else this divides 0 by 0.
            var raised = gestures ? MathF.Sin(MathF.PI * i / (poses.Length - 1)) : 0;
            // Goes at most .8 of the way to the raised place; without gestures raised is 0 and the
            // hand stays put.
            var hand = pose.NearHand + (new Joint(58, -58) - pose.NearHand) * (raised * .8f);
            poses[i] = pose with { Mouth = Syllables[i], Nod = pose.Nod - 3 * raised, NearHand = hand };
        }
        return poses;
    }
}
