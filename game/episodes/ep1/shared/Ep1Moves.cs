namespace Lantern.Rooms;

/// <summary>What the inspector does with his hands.</summary>
static class Ep1Moves
{
    static readonly Held crowbar = new(Ep1Items.CrowbarInHand) { Swings = true };
    static readonly Held hammer = new(Ep1Items.HammerInHand) { Swings = true };

    static readonly Pose wedgedHigh = Pose.Idle with
    {
        Lean = 8,
        Nod = -8,
        NearFoot = new(-34, 0),
        FarFoot = new(30, 0),
        FarHand = new(94, 40),
        FarHolds = crowbar,
    };
    static readonly Pose heavedHigh = wedgedHigh with { Sink = 8, Lean = -14, FarHand = new(62, -10) };
    static readonly Pose wedgedLow = wedgedHigh with { Lean = 14, Nod = 4, FarHand = new(108, -44) };
    static readonly Pose heavedLow = wedgedLow with { Sink = 14, Lean = -16, FarHand = new(58, -80) };
    static readonly Pose wedgedAtKnee = wedgedLow with { Sink = 30, Lean = 36, FarHand = new(112, -96) };
    static readonly Pose heavedAtKnee = wedgedAtKnee with { Sink = 34, Lean = 4, FarHand = new(60, -124) };

    static readonly Pose doneWithIt = Pose.Idle with { FarHand = new(26, -98), FarHolds = crowbar };

    static readonly Pose raised = Pose.Idle with { Lean = -10, NearFoot = new(-34, 0), FarFoot = new(34, 0), FarHand = new(-6, 96), FarHolds = hammer };
    static readonly Pose struck = raised with { Sink = 12, Lean = 20, FarHand = new(112, -16) };
    static readonly Pose steppedBack = raised with { Ahead = -40, Lean = -6, FarHand = new(30, -96) };
    static readonly Pose[] blow = [raised, raised, raised, struck];

    static readonly Held unlit = new(() => new Cut().Put(Items.Lantern(lit: false), 0, -72, .68f));
    static readonly Held match = new(Items.BurningMatch);
    static readonly Held bottle = new(() => new Cut().Put(Items.Bottle(), -12, 30, .5f, -130));
    static readonly Held rag = new(() => new Cut().Put(Items.Rag(), 0, -40, .5f));

    static readonly Pose striking = Pose.Idle with { Nod = 12, NearHand = new(58, -34), FarHand = new(72, -84), Holds = unlit };
    static readonly Pose lighting = striking with { FarHand = new(78, -62), FarHolds = match };
    static readonly Pose liftingLight = Pose.Idle with { Nod = -4, NearHand = new(84, -10), Holds = Lit(260) };
    static readonly Pose inItsLight = liftingLight with { NearHand = new(90, 14), Holds = Lit(620) };

    static readonly Pose pouring = Pose.Idle with { Nod = 14, NearHand = new(66, -20), Holds = bottle, FarHand = new(84, -76), FarHolds = rag };
    static readonly Pose wringing = pouring with { NearHand = new(66, -72), FarHand = new(78, -70), Holds = Held.None };

    static readonly Pose overCrow = Pose.Crouch with { Nod = 20, FarHand = new(16, 74), FarHolds = hammer };

    static readonly Pose wiping = Pose.Reach with { NearHand = new(108, 6), Holds = rag };
    static readonly Pose cutting = Pose.Pick with { Lean = 30, Holds = new(() => new Cut().Put(Items.Knife().Tipped(-50), 10, 0, .5f)) };

    static readonly Pose propping = Pose.Reach with { NearHand = new(112, -30), Holds = new(() => new Cut().Put(Rosary(), 0, -30, .8f)) };

    static readonly Pose backOnSill = StandardMoves.OnSill with { Ahead = -150 };
    static readonly Pose lettingDown = Pose.Crouch with { Ahead = -56, Rise = 20, Sink = 60 };

    /// <summary>The flame has been low, and is turned up.</summary>
    static Held Lit(float reach) => new(() => new Cut().Put(Items.Lantern(lit: true), 0, -72, .68f).Lamp(0, -46, reach, .8f));

    /// <summary>With the lamp in the other hand.</summary>
    public static Move[] Breaking =>
        [
            new(
                "PriesPlanksOff",
                4.07f,
                Pose.Idle,
                wedgedHigh,
                wedgedHigh,
                heavedHigh,
                wedgedLow,
                wedgedLow,
                heavedLow,
                wedgedAtKnee,
                wedgedAtKnee,
                heavedAtKnee,
                doneWithIt,
                doneWithIt
            )
            {
                Facing = Facing.Right,
            },
            new("HammersAtWall", 4, [Pose.Idle, .. blow, .. blow, .. blow, steppedBack, steppedBack, steppedBack, steppedBack]) { Facing = Facing.Right },
        ];

    /// <summary>What he does with two things from his bag, wherever he is.</summary>
    public static Move[] ByHand =>
        [
            new(
                "LightsLantern",
                3,
                striking,
                striking,
                lighting,
                liftingLight,
                liftingLight with
                {
                    Holds = Lit(440),
                },
                inItsLight,
                inItsLight,
                inItsLight,
                Pose.Idle
            ),
            new("BringsHammerDown", 1.2f, Pose.Crouch, overCrow, overCrow, overCrow, overCrow with { Lean = 34, FarHand = new(98, -88) }),
            new("SoaksRag", 1.8f, pouring, pouring with { FarHand = new(78, -84) }, pouring, wringing, wringing, Pose.Idle),
        ];

    /// <summary>With what has just been used, while it is heard.</summary>
    public static Move[] WithTools =>
        [
            new("WipesPaintOff", 1, wiping, wiping with { NearHand = new(96, -40) }, wiping, wiping with { NearHand = new(112, -44) }, wiping),
            new("HoldsUpRosary", .9f, Pose.Idle, propping, propping, propping with { NearHand = new(118, -16) }),
            new("CutsThread", .8f, cutting, cutting with { NearHand = new(96, -84) }, cutting, cutting with { NearHand = new(98, -80) }, cutting),
        ];

    /// <summary>On from the top of the ladder, until the ceiling hides him.</summary>
    public static readonly Move ClimbsThrough = new("ClimbsThrough", 1.8f, StandardMoves.Climbing(18)[7..]) { Facing = Facing.AwayRight };

    /// <summary>In by a window; he is on the sill when the view opens.</summary>
    public static readonly Move FromSill = new("FromSill", 1.7f, backOnSill, backOnSill, backOnSill, lettingDown, Pose.Idle);
}
