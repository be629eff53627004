namespace Lantern.Rooms;

/// <summary>The movements of the penance, the memories and the nightmare.</summary>
static class Ep2SchoolMoves
{
    /// <summary>How high a mattress is.</summary>
    const float Bed = 130;

    static readonly Held whip = new(() => new Cut().Put(Ep2Penance.Whip(), 0, 30));
    static readonly Held ruler = new(() => new Cut().Pale.Box(-10, -5, 130, 10)) { Swings = true };

    static readonly Pose penitent = Pose.Kneeling with { Nod = 22, NearHand = new(84, -30), Holds = whip };
    static readonly Pose atNail = Pose.Reach with { Nod = -14, NearHand = new(98, 84) };
    static readonly Pose onTiptoe = Pose.Reach with { Nod = -12, NearHand = new(104, 44) };
    static readonly Pose handsOut = Pose.Kneeling with { Nod = 20, NearHand = new(112, -10), FarHand = new(104, -4) };
    static readonly Pose master = Pose.Idle with { Nod = 16, NearHand = new(40, -100), Holds = ruler };
    static readonly Pose armRaised = master with { Lean = -6, NearHand = new(30, 90) };
    static readonly Pose onBed = Pose.SittingOnFloor with { Rise = Bed };
    static readonly Pose asleep = Pose.Lying with { Rise = Bed };

    public static Move[] Penance =>
        [
            new("PunishingIdle", .1f, penitent) { Facing = Facing.Left },
            new("Punishing", .4f, penitent, penitent with { NearHand = new(70, 30) }, penitent with { Lean = 14, NearHand = new(-10, 50) })
            {
                Facing = Facing.Left,
            },
        ];

    /// <summary>What the penance needs, before the screen goes dark.</summary>
    public static Move[] Undressing =>
        [
            new("TakesWhip", 1.1f, Pose.Idle, atNail, atNail, atNail with { NearHand = new(104, 96) }) { Facing = Facing.Left },
            StandardMoves.TakeCoatOff with
            {
                Name = "TakesCassockOff",
                Facing = Facing.Right,
            },
            StandardMoves.Kneel with
            {
                Name = "KneelsDown",
                Facing = Facing.Left,
            },
        ];

    public static Move[] Pupil =>
        [
            new("VarazaRmbDoorOpeningPingLeft", .6f, Pose.Idle, onTiptoe) { Facing = Facing.AwayLeft },
            new("VarazaRmbDoorOpeningPongLeft", .5f, onTiptoe, Pose.Idle) { Facing = Facing.AwayLeft },
            new("VarazaRmbBeingPunished", 1.4f, Pose.Idle, Pose.Kneeling, handsOut) { Facing = Facing.Left },
        ];

    public static Move[] Master =>
        [
            new("IdleHurtingVaraza", .5f, master),
            new("MonsignorYoungPreHurtingVaraza", .7f, master, armRaised),
            // the stroke is only begun; the rest is heard
            new("MonsignorYoungHurtingVaraza", .2f, armRaised, master with { Lean = 12, NearHand = new(84, 30) }),
        ];

    public static Move[] Inspector =>
        [
            StandardMoves.Pray with
            {
                Name = "VarazaPraying",
                Facing = Facing.Left,
            },
            new("VarazaGoingToSleep", 2.2f, Pose.Idle, Pose.Seated, onBed, asleep) { Facing = Facing.Right },
            new("VarazaWakeUp", 2.4f, asleep, asleep, onBed, onBed, Pose.Seated, Pose.Idle) { Facing = Facing.Right },
            // he sees the spade
            new("FakePlayer1", .7f, Pose.Idle, Pose.Idle with { Sink = 20, Lean = -14, NearHand = new(56, 50) }) { Facing = Facing.Right },
        ];
}
