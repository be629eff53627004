/*
 * Gives the doctor's and the boy's hand movements as two lists of Move, ByHand and ByCandle.
 * Working poses often come in pairs, the second derived from the first, so that alternating them
 * shows the work; what the second does not set, such as the held thing, follows the first. The
 * static fields initialise from top to bottom, so held things must stay above the poses that use
 * them.
 */
namespace Lantern.Rooms;

/// <summary>What the doctor does with what he carries, and the boy with a piece of chalk and a candle.</summary>
static class Ep7Moves
{
    /// <summary>
    /// The same brace twice, the second flipped. Swapping them while the far hand goes between -104
    /// and -142 makes the crank seem to turn.
    /// </summary>
    static readonly Held crankUp = Brace(turned: false);
    static readonly Held crankDown = Brace(turned: true);
    static readonly Held bottle = new(() => new Cut().Put(Ep7HillItems.Bottle(full: true), 0, -22, .6f, 14));
    static readonly Held gong = new(() => new Cut().Put(Ep7HillItems.Gong(), 0, -40, .9f));

    static readonly Pose drilling = Pose.Crouch with { Lean = 30, NearHand = new(14, -124), FarHand = new(52, -104), Holds = crankUp };
    static readonly Pose drillingOn = drilling with { FarHand = new(52, -142), Holds = crankDown };

    static readonly Pose underTap = Pose.Crouch with { Lean = 30, Nod = 14, NearHand = new(74, -120), Holds = bottle };
    static readonly Pose againstLight = Pose.Idle with { Nod = -12, NearHand = new(74, 10), Holds = bottle };

    static readonly Pose aiming = Pose.Reach with { Nod = -14, NearHand = new(74, 64), Rise = 6, Holds = gong };
    /// <summary>
    /// Keeps the gong from aiming. The pose after it in HangsGong starts from Pose.Reach instead,
    /// so the gong is not carried over.
    /// </summary>
    static readonly Pose onTiptoe = aiming with { Nod = -20, NearHand = new(66, 104), Rise = 12 };

    static readonly Pose atThread = Pose.Crouch with { Lean = 32, NearHand = new(96, -96), FarHand = new(84, -84) };
    /// <summary>
    /// The hands trade heights, the near one going from -96 to -74 and the far one from -84 to
    /// -102, which reads as half a turn.
    /// </summary>
    static readonly Pose halfTurn = atThread with { Lean = 35, NearHand = new(90, -74), FarHand = new(92, -102) };

    static readonly Pose underLid = Pose.Pick with { Sink = 50, Lean = 44, NearHand = new(92, -96), FarHand = new(104, -92) };
    /// <summary>
    /// Both hands rise by 24 while Sink drops from 50 to 24. HeavesLid ends on this pose, with no
    /// return to a resting one.
    /// </summary>
    static readonly Pose heaving = underLid with { Sink = 24, Lean = 30, NearHand = new(96, -72), FarHand = new(108, -68) };

    static readonly Pose chalking = Pose.Crouch with { Lean = 40, Nod = 16, NearHand = new(96, -84) };
    static readonly Pose chalkingOn = chalking with { Lean = 36, NearHand = new(60, -92) };

    static readonly Pose drawingBreath = Pose.Idle with { Lean = -8, Nod = -6 };
    static readonly Pose blowing = Pose.Idle with { Sink = 26, Lean = 28, Nod = 8, Mouth = .7f };

    /// <summary>
    /// The getter builds a new array at every read, though the named poses above are made once.
    /// </summary>
    public static Move[] ByHand =>
        [
            new("DrillsBarrel", 2.7f, Pose.Idle, drilling, drillingOn, drilling, drillingOn, drilling, drillingOn, drilling, drillingOn, drilling),
            new("FillsBottle", 2, Pose.Idle, underTap, underTap, underTap, underTap, againstLight),
            new("HangsGong", 1.8f, Pose.Idle, aiming, onTiptoe, onTiptoe, Pose.Reach with { Nod = -14, NearHand = new(80, 80) }, Pose.Idle),
            new("TurnsScrew", 1, atThread, halfTurn, atThread, halfTurn, atThread),
            new("HeavesLid", 1.8f, Pose.Pick, underLid, underLid, heaving, heaving),
            DoctorMoves.Digs,
        ];

    public static Move[] ByCandle =>
        [
            new("DrawsRing", 2.7f, Pose.Crouch, chalking, chalkingOn, chalking, chalkingOn, chalking, chalkingOn),
            new("BlowsCandleOut", 2.4f, Pose.Idle, Pose.Idle, drawingBreath, drawingBreath, drawingBreath, blowing, blowing, blowing, blowing),
        ];

    /// <summary>Its bit points ahead, its pad lies in the fist.</summary>
    static Held Brace(bool turned) => new(() => new Cut().Put(Ep7HillItems.Brace(), 32, 0, .75f, 90, flip: turned));
}
