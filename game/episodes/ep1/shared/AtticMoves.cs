namespace Lantern.Rooms;

/// <summary>What Zavavir does in the prologue, up to the moments in which the screen goes dark.</summary>
static class AtticMoves
{
    static readonly Held coil = new(() => new Cut().Put(Coil(), 0, -30, .55f));

    static readonly Pose stooping = Pose.Pick with { Sink = 40, Lean = 44, NearHand = new(96, -104), FarHand = new(74, -112) };
    static readonly Pose lifting = Pose.Pick with { Lean = 20, NearHand = new(104, -84), FarHand = new(84, -90) };
    static readonly Pose settingDown = Pose.Reach with { NearHand = new(108, -66), FarHand = new(88, -74) };

    static readonly Pose weighing = Pose.Idle with { Nod = -14, NearHand = new(36, -70), Holds = coil };
    static readonly Pose swinging = weighing with { Sink = 10, Lean = -8, NearHand = new(-50, -104) };
    static readonly Pose throwing = Pose.Idle with { Lean = 6, Nod = -22, NearHand = new(54, 92) };
    static readonly Pose holdingLine = throwing with { Lean = 0, NearHand = new(58, 40) };

    static readonly Pose fetching = Pose.Reach with { Lean = 24, NearHand = new(124, -60) };
    static readonly Pose tying = Pose.Idle with { Nod = -12, NearHand = new(60, 34), FarHand = new(66, 48) };
    static readonly Pose knotting = tying with { NearHand = new(46, 44), FarHand = new(72, 30) };

    static readonly Pose steppingBack = Pose.Idle with { Ahead = -60, Lean = 6, NearFoot = new(-40, 0), FarFoot = new(20, 0) };
    static readonly Pose loweringHimself = Pose.Seated with { Ahead = -128, Rise = 10, Sink = 36, Lean = 24 };
    static readonly Pose seated = Pose.Seated with { Ahead = -141, Rise = 21 };

    /// <summary>How long one rocking of the chair takes.</summary>
    const float Rocking = 3.2f;

    static readonly Pose waiting = Pose.Seated with { Nod = 8 };
    static readonly Pose rockedBack = waiting with { Ahead = -13, Lean = -9, Nod = -6, NearFoot = new(75, 0), FarFoot = new(91, 0) };
    static readonly Pose balancing = waiting with { Ahead = -50, Rise = 6, Lean = -27, Nod = 14, NearFoot = new(110, 40), FarFoot = new(124, 54) };

    /// <summary>He watches the road, on a chair that does not stand still; and he leans back in it, a little too far.</summary>
    public static Move[] Waiting =>
        [
            new("IdleSuicide", Rocking, waiting, waiting, rockedBack, rockedBack) { Facing = Facing.Right, Loops = true },
            new("TipsBack", 1.6f, waiting, rockedBack, balancing, balancing with { Ahead = -46, Lean = -25 }, balancing) { Facing = Facing.Right },
        ];

    /// <summary>By how many degrees the chair under him leans back.</summary>
    public static float ChairRocks(float time)
    {
        var part = time % Rocking / Rocking * 4;
        return 5 * (Easing.Between(part, 1, 2) - Easing.Between(part, 3, 4));
    }

    /// <inheritdoc cref="ChairRocks"/>
    public static float ChairTips(float time) => 5 * Easing.Between(time, 0, .4f) + 17 * Easing.Between(time, .4f, .8f);

    /// <summary>Zavavir gets the attic ready for his guest.</summary>
    public static Move[] Preparing =>
        [
            new("RightsChair", 1.5f, Pose.Idle, stooping, stooping, lifting, settingDown, Pose.Idle) { Facing = Facing.Right },
            new("ThrowsRope", 1.8f, weighing, swinging, swinging, throwing, throwing, holdingLine, holdingLine) { Facing = Facing.Right },
            new("HangsLantern", 2.2f, Pose.Idle, fetching, Pose.Reach, tying, knotting, tying, knotting, Pose.Idle) { Facing = Facing.Right },
            new("TakesSeat", 1.2f, Pose.Idle, steppingBack, loweringHimself, seated) { Facing = Facing.Right },
        ];
}
