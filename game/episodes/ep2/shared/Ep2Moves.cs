namespace Lantern.Rooms;

/// <summary>The movements that only this episode asks for.</summary>
static class Ep2Moves
{
    static readonly Pose clinging = Pose.Idle with { Lean = -3, Nod = 12, FarHand = new(-74, 26) };
    static readonly Pose stoneDown = Pose.Crouch with { Holds = new(() => new Cut().Put(Ep2Items.Rock(), 8, -22, .5f)) };
    static readonly Pose stoneRaised = stoneDown with { Lean = 12, NearHand = new(70, 44) };
    static readonly Pose mirrorRaised = Pose.Reach with { Nod = -10, NearHand = new(92, 54), Holds = new(() => Ep2Items.MirrorPiece().Sized(.45f)) };
    static readonly Held cutter = new(Ep2Items.CutterInHand) { Swings = true };
    static readonly Pose cutHigh = Pose.Reach with { Nod = -14, Lean = -2, NearHand = new(104, 92), Holds = cutter };
    static readonly Pose cutLow = cutHigh with { Nod = 14, Lean = 20, Sink = 14, NearHand = new(108, -84) };
    static readonly Held nailTool = new(Ep2Items.NailToolInHand) { Swings = true };
    static readonly Pose hooked = Pose.Idle with
    {
        Lean = 10,
        NearFoot = new(-34, 0),
        FarFoot = new(30, 0),
        NearHand = new(100, 30),
        FarHand = new(76, 6),
        Holds = nailTool,
    };
    static readonly Pose drawn = hooked with { Sink = 10, Lean = -14, NearHand = new(60, -16), FarHand = new(40, -36) };
    static readonly Pose bottleAtLips = Pose.Crouch with
    {
        Nod = 18,
        NearHand = new(130, 0),
        Holds = new(() => new Cut().Put(Ep2Items.Morphine(), 8, 0, .42f, 40)),
    };
    static readonly Pose hammerDown = Pose.Idle with
    {
        Sink = 16,
        Lean = 24,
        Nod = 14,
        NearHand = new(100, -70),
        FarHand = new(84, -100),
        Holds = new(Ep2Hospice.Hammer) { Swings = true },
    };
    static readonly Pose hammerUp = hammerDown with { Lean = 14, NearHand = new(56, 40) };
    static readonly Pose pointing = Pose.Idle with { Lean = -4, Nod = -8, NearHand = new(134, 24) };
    static readonly Pose shovelDown = Pose.Idle with
    {
        Sink = 26,
        Lean = 32,
        NearHand = new(70, -104),
        FarHand = new(30, -80),
        Holds = new(Ep2Hospice.Shovel) { Swings = true },
    };
    static readonly Pose shovelUp = shovelDown with { Sink = 6, Lean = 6, NearHand = new(96, -40) };
    static readonly Pose penDown = Pose.Seated with { Lean = 16, Nod = 20, NearHand = new(92, -56), Holds = new(Ep2Hospice.Quill) };
    static readonly Pose penRaised = penDown with { Lean = -2, Nod = -4, NearHand = new(70, -24) };
    static readonly Pose listening = Pose.Seated with { Lean = 12, Nod = -14, NearHand = new(20, 40) };

    // the blows and the strokes fall with the sounds that the rooms' graphs play
    public static Move[] Hammering =>
        [
            new("Hammer", 1, hammerDown, hammerUp, hammerDown) { Loops = true },
            new("StopHammer", .6f, hammerDown, Pose.Idle) { Then = "Idle" },
            new("FingerUp", .6f, Pose.Idle, pointing) { Facing = Facing.Left },
        ];

    public static Move[] Digging =>
        [new("Digging", 1.9f, shovelUp, shovelDown, shovelDown, shovelUp) { Loops = true }, new("StopDigging", .7f, shovelDown, shovelUp)];

    public static Move[] Writing =>
        [
            new("MotherElizabethWritting", .8f, penDown, penDown with { NearHand = new(104, -52) }) { Loops = true },
            new("MotherElizabethInterrupted", .5f, penDown, penRaised),
            new("MotherElizabethWrittingAgain", .9f, penRaised, penRaised with { NearHand = new(120, -44) }, penDown),
        ];

    public static Move[] AwaitingThePost =>
        [new("MathewVingeTalking", 1.33f, Pose.Seated, listening), new("MathewVingeIdle", .6f, listening, Pose.Seated) { Then = "Idle" }];

    public static Move[] OnTheLedge =>
        [
            new("WindowFakePlayerIdle", 1, clinging) { Facing = Facing.Right },
            new("WindowFakePlayerCrouch", .4f, clinging, Pose.Crouch) { Facing = Facing.Right },
            new("WindowFakePlayerRiseUp", .4f, Pose.Crouch, clinging) { Facing = Facing.Right },
            // a pose every quarter of a second: the blows fall with their sounds
            new("WindowStoneEdge", 2.25f, clinging, stoneDown, stoneRaised, stoneDown, stoneRaised, stoneDown, stoneRaised, stoneDown, Pose.Crouch, clinging)
            {
                Facing = Facing.Right,
            },
        ];

    public static Move[] WithBlades =>
        [
            new("CutsTapestry", 2.4f, Pose.Idle, cutHigh, cutHigh, cutLow, cutHigh, cutHigh, cutLow, cutLow) { Facing = Facing.Right },
            new("DrawsNails", 2.6f, Pose.Idle, hooked, hooked, drawn, hooked with { NearHand = new(106, -20) }, hooked with { NearHand = new(106, -20) }, drawn)
            {
                Facing = Facing.Right,
            },
            new("GivesMorphine", 1, Pose.Crouch, bottleAtLips, bottleAtLips, bottleAtLips, Pose.Crouch) { Facing = Facing.Left },
        ];

    public static Move[] WithTheMirror =>
        [new("VarazaMovingMirrorPing", .33f, Pose.Idle, mirrorRaised), new("VarazaMovingMirrorPong", .33f, mirrorRaised, Pose.Idle)];
}
