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

    /// <summary>What leaves his bag, as far as it is not only poured or tied.</summary>
    public static readonly Move[] WithThings =
    [
        StandardMoves.Gives("GivesMinuteHand", () => Ep4Items.MinuteHand().Sized(.6f)),
        StandardMoves.Gives("GivesBird", () => Items.WoodenBird().Sized(.5f)),
        StandardMoves.Gives("GivesPicture", () => Ep4Items.Picture().Sized(.5f)),
        StandardMoves.Gives("GivesRing", () => Ep4Items.LensRing().Sized(.4f)),
    ];

    static readonly Held watch = new(() => new Cut().Put(Ep4Railway.Watch(30), 4, 26, .7f));
    public static readonly Pose AtWatch = Pose.Seated with { Rise = 18, Nod = 10, NearHand = new(58, -62), FarHand = new(66, -66), Holds = watch };

    /// <summary>The clockmaker is never idle.</summary>
    public static readonly Move WindsWatch = new(
        "Idle",
        7,
        AtWatch,
        AtWatch with
        {
            Nod = 14,
            FarHand = new(62, -58),
        },
        AtWatch,
        AtWatch with
        {
            Nod = 14,
            FarHand = new(62, -58),
        },
        AtWatch,
        AtWatch with
        {
            Nod = -4,
        },
        AtWatch with
        {
            Nod = 4,
            NearHand = new(44, 8),
        },
        AtWatch with
        {
            Nod = 4,
            NearHand = new(44, 8),
        }
    )
    {
        Loops = true,
    };

    static readonly Pose inApron = Pose.Idle with { Nod = 2, NearHand = new(44, -84), FarHand = new(54, -80) };

    /// <summary>The landlady's.</summary>
    public static readonly Move DriesHands = new(
        "Idle",
        5,
        inApron,
        inApron with
        {
            NearHand = new(52, -92),
            FarHand = new(46, -76),
        },
        inApron,
        inApron with
        {
            NearHand = new(52, -92),
            FarHand = new(46, -76),
        },
        inApron,
        inApron with
        {
            Nod = 8,
        },
        inApron with
        {
            Nod = -6,
        }
    )
    {
        Loops = true,
    };

    static readonly Pose listening = Pose.Reach with { Lean = 15, Nod = 8, NearFoot = new(-34, 0), NearHand = new(96, -10) };
    static readonly Pose aiming = Pose.Idle with
    {
        Lean = -8,
        NearFoot = new(-60, 14),
        FarFoot = new(10, 0),
        NearHand = new(-30, -120),
        FarHand = new(40, -110),
    };
    static readonly Pose kicking = aiming with { Lean = -12, NearFoot = new(118, 52), NearHand = new(-50, -104) };

    /// <summary>At other people's doors and wheels.</summary>
    public static readonly Move[] AsGuest =
    [
        new("Listens", 2, Pose.Reach, listening, listening, listening with { Nod = 2 }, listening, Pose.Reach),
        new("KicksWheel", .9f, Pose.Idle, aiming, aiming, kicking, kicking, Pose.Idle) { Facing = Facing.Right },
    ];

    static readonly Pose aboveChair = Pose.Seated with { Ahead = 160, Rise = 10, Sink = 40, Lean = 22 };

    /// <summary>From beside the reader's chair into it.</summary>
    public static readonly Move TakesSeat = new(
        "TakesSeat",
        1.9f,
        Pose.Idle,
        Pose.Walk(.25f) with
        {
            Ahead = 40,
        },
        Pose.Walk(.5f) with
        {
            Ahead = 80,
        },
        Pose.Walk(.75f) with
        {
            Ahead = 130,
        },
        aboveChair,
        Pose.Seated with
        {
            Ahead = 175,
            Rise = 27,
        }
    )
    {
        Facing = Facing.Right,
    };

    public static readonly Move WindsUp = new("fakeVarazaWell", 2, Crank(0), Crank(1), Crank(2), Crank(3), Crank(0), Crank(1), Crank(2), Crank(3), Crank(0));
    public static readonly Move HeavesLid = new("fakeVarazaChest", 1.1f, Pose.Pick, Pose.Pick with { Sink = 30 }, Pose.Reach);

    static Pose Crank(int quarter)
    {
        var (up, ahead) = MathF.SinCos(quarter * MathF.PI / 2);
        return Pose.Reach with { Lean = 10 + 6 * ahead, NearHand = new(92 + 28 * ahead, -50 + 28 * up) };
    }
}
