namespace Lantern.Rooms;

/// <summary>The movements of the penance, the memories and the nightmare.</summary>
static class Ep2SchoolMoves
{
    /// <summary>How high a mattress is.</summary>
    const float Bed = 130;

    static readonly Held whip = new(() => new Cut().Put(Ep2Penance.Whip(), 0, 30));
    static readonly Held whipThrownUp = new(() => new Cut().Put(Ep2Penance.Whip(), 0, 0, 1, 205));
    static readonly Held whipComingDown = new(() => new Cut().Put(Ep2Penance.Whip(), 0, 0, 1, -60));
    static readonly Held cassock = new(() => new Cut().Put(Ep2Penance.Cassock(), 0, -350));
    static readonly Held coat = new(Ep2Lobby.HungCoat);
    static readonly Held handkerchief = new(() => new Cut().Accent.Shape("-14,6 14,6 ~15,-8 20,-34 ~10,-28 ~2,-30 -4,-38 ~-8,-20"));
    static readonly Held ruler = new(() => new Cut().Pale.Box(-10, -5, 130, 10)) { Swings = true };

    static readonly Pose penitent = Pose.Kneeling with { Nod = 22, NearHand = new(84, -30), Holds = whip };
    static readonly Pose whipRaised = penitent with { Lean = -8, Nod = -6, NearHand = new(58, 96), Holds = whipThrownUp };
    static readonly Pose struck = penitent with { Lean = 20, Nod = 26, NearHand = new(-10, 50) };
    static readonly Pose atNail = Pose.Reach with { Nod = -14, NearHand = new(98, 84) };
    static readonly Pose whipTaken = Pose.Reach with { Nod = 16, NearHand = new(84, 10), Holds = whip };
    static readonly Pose clothesOff = Pose.Idle with { Nod = 12, NearHand = new(70, -20), FarHand = new(60, -30) };
    static readonly Pose clothesRaised = clothesOff with { Lean = 10, Nod = -6, NearHand = new(116, 46), FarHand = new(100, 40) };
    static readonly Pose onTiptoe = Pose.Reach with { Nod = -12, NearHand = new(104, 44) };
    static readonly Pose handsOut = Pose.Kneeling with { Nod = 20, NearHand = new(112, -10), FarHand = new(104, -4) };
    static readonly Pose master = Pose.Idle with { Nod = 16, NearHand = new(40, -100), Holds = ruler };
    static readonly Pose armRaised = master with { Lean = -6, NearHand = new(30, 90) };
    static readonly Pose caned = Pose.Idle with { Holds = handkerchief };
    static readonly Pose swearing = caned with { Nod = -8, NearHand = new(88, 100) };
    static readonly Pose wrongHandDown = caned with { Nod = -8, FarHand = new(88, 100) };
    static readonly Pose onBed = Pose.SittingOnFloor with { Rise = Bed };
    static readonly Pose asleep = Pose.Lying with { Rise = Bed };

    public static Move[] Penance =>
        [
            new("PunishingIdle", .1f, penitent) { Facing = Facing.Left },
            new("RaisesWhip", 1.2f, penitent, penitent with { Lean = 8, NearHand = new(70, -60) }, whipRaised, whipRaised) { Facing = Facing.Left },
            // the graph makes it dark as the cords arrive
            new("Punishing", .28f, whipRaised, whipRaised with { Lean = 10, NearHand = new(10, 84), Holds = whipComingDown }, struck) { Facing = Facing.Left },
        ];

    /// <summary>What he has just taken off leaves his hands after 1.2 seconds.</summary>
    static Move HangsUp(string name, Held clothes)
    {
        var (off, raised) = (clothesOff with { Holds = clothes }, clothesRaised with { Holds = clothes });
        return new(name, 1.8f, off, off, raised, raised, clothesRaised, Pose.Idle) { Facing = Facing.Right };
    }

    /// <summary>What the penance needs, before the screen goes dark.</summary>
    public static Move[] Undressing =>
        [
            new("TakesWhip", 1.6f, Pose.Idle, atNail, atNail with { NearHand = new(104, 96) }, whipTaken, whipTaken) { Facing = Facing.Left },
            StandardMoves.TakeCoatOff with
            {
                Name = "TakesCassockOff",
                Facing = Facing.Right,
            },
            HangsUp("HangsCassockUp", cassock),
            StandardMoves.Kneel with
            {
                Name = "KneelsDown",
                Facing = Facing.Left,
            },
        ];

    /// <summary>The other boys at the oath; the smallest does so where he sits.</summary>
    public static Move RaisesHand(bool sitting = false)
    {
        var before = sitting ? Pose.SittingOnFloor : Pose.Idle;
        return new("RaisesHand", .9f, before, before, before with { Nod = -8, NearHand = new(88, 100) });
    }

    public static Move[] Pupil =>
        [
            new("VarazaRmbDoorOpeningPingLeft", .6f, Pose.Idle, onTiptoe) { Facing = Facing.AwayLeft },
            new("VarazaRmbDoorOpeningPongLeft", .5f, onTiptoe, Pose.Idle) { Facing = Facing.AwayLeft },
            // he has to change hands
            new("RaisesHand", 3.4f, Pose.Idle, swearing, swearing, swearing, swearing, caned, wrongHandDown),
            new("KeepsHandUp", .1f, wrongHandDown),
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
            HangsUp("HangsCoatUp", coat),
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
