namespace Lantern.Rooms;

/// <summary>What the inspector does with the things from his bag.</summary>
static class Ep3Hands
{
    static readonly Held oilLamp = new(() => Ep3Items.OilLamp(oil: true).Sized(.7f).Raised(-40));
    static readonly Held litLamp = new(() => Ep3Items.OilLamp(oil: true, lit: true).Sized(.7f).Raised(-40));
    static readonly Held emptyBottle = new(() => new Cut().Put(Ep3Items.WhiskeyBottle(), -26, 10, .6f, -100));
    static readonly Held fullBottle = new(() => new Cut().Put(Ep3Items.WhiskeyBottle(full: true), 0, -50, .6f));
    static readonly Held feather = new(() => new Cut().Put(Ep3Items.Feather(), -8, -22, .6f, 30));
    static readonly Held stickyFeather = new(() => new Cut().Put(Ep3Items.Feather(resin: true), -8, -22, .6f, 30));
    static readonly Held violin = new(() => new Cut().Put(Ep3Items.Violin(), 0, -84, .95f, 32));

    static readonly Pose atFire = Pose.Crouch with { Lean = 30, NearHand = new(116, -66), Holds = oilLamp };
    static readonly Pose atGutter = Pose.Crouch with { Lean = 36, NearHand = new(92, -112), Holds = emptyBottle };
    static readonly Pose atLever = Pose.Idle with { Nod = -12, NearHand = new(56, 124) };
    static readonly Pose atBark = Pose.Pick with { Holds = feather };
    static readonly Pose withTicket = Pose.Pick with { Lean = 16, NearHand = new(112, -58), Holds = Ep3Items.TicketInHand };
    static readonly Pose inAshes = Pose.Crouch with { Lean = 34, NearHand = new(96, -96), FarHand = new(104, -84) };
    static readonly Pose cupping = Pose.Crouch with { Lean = 34, NearHand = new(96, -92), FarHand = new(102, -86) };
    static readonly Pose drinking = Pose.Crouch with { Lean = 14, Nod = -18, NearHand = new(44, 20), FarHand = new(50, 24) };

    static readonly Pose offering = Pose.Idle with { Lean = 6, FarHand = new(118, -24), FarHolds = violin };
    static readonly Pose listening = Pose.Pick with { Lean = 36, Nod = -4 };
    static readonly Pose recoiling = Pose.Idle with { Sink = 8, Lean = -14, NearFoot = new(-34, 0), FarHand = new(46, -30) };
    static readonly Pose lookingUp = Pose.Idle with { Lean = -6, Nod = -24 };
    static readonly Pose ducking = Pose.Idle with { Sink = 16, Lean = 12, Nod = 16, FarHand = new(34, 70) };

    /// <summary>Each begins and ends in the pose of the gesture in which it is done.</summary>
    public static Move[] WithThings =>
        [
            new(
                "LightsLampAtFire",
                2.2f,
                atFire with
                {
                    NearHand = new(80, -70),
                },
                atFire,
                atFire,
                atFire with
                {
                    Holds = litLamp,
                },
                InLight(90, -60),
                InLight(78, -50)
            ),
            new("FillsBottle", 1.8f, atGutter with { NearHand = new(84, -96) }, atGutter, atGutter, Full(88, -100), Full(86, -60), Full(80, -40)),
            new(
                "DipsFeather",
                1,
                atBark,
                atBark with
                {
                    NearHand = new(92, -84),
                },
                atBark with
                {
                    NearHand = new(90, -98),
                },
                atBark with
                {
                    Holds = stickyFeather,
                }
            ),
            new("HandsOverTicket", .8f, withTicket, withTicket, withTicket, withTicket with { Holds = Held.None }, Pose.Pick),
            new("RakesAshes", 1.7f, Pose.Crouch, inAshes, inAshes with { NearHand = new(80, -104) }, inAshes, inAshes with { FarHand = new(86, -100) }, inAshes)
            {
                Facing = Facing.AwayRight,
            },
        ];

    /// <summary>He keeps control, so it leads back by itself.</summary>
    public static readonly Move PullsLever = new("PullsLever", .7f, atLever, atLever with { NearHand = new(70, 40) }, Pose.Idle)
    {
        Facing = Facing.AwayRight,
        Then = "Idle",
    };

    /// <summary>Into a hole that is half as high as he is; the view goes dark meanwhile.</summary>
    public static readonly Move CrawlsIn = new(
        "CrawlsIn",
        1.2f,
        Pose.Crouch,
        Pose.Crouch with
        {
            Lean = 34,
            Rise = 8,
        },
        Pose.Crouch with
        {
            Lean = 48,
            Rise = 20,
        },
        Pose.Crouch with
        {
            Lean = 56,
            Rise = 34,
        }
    )
    {
        Facing = Facing.AwayRight,
    };

    public static readonly Move Tastes = new("Tastes", 1.5f, Pose.Crouch, cupping, cupping, drinking, drinking, Pose.Crouch);
    public static readonly Move Drinks = new("Drinks", 2.4f, Pose.Crouch, cupping, cupping, drinking, drinking, drinking with { Nod = -24 }, Pose.Crouch);

    /// <summary>The lamp is in his other hand.</summary>
    public static Move[] AtTheTree =>
        [
            new("HoldsOutViolin", 1, Pose.Idle, offering with { FarHand = new(40, -90) }, offering, offering),
            new("ListensToTree", 3.6f, Pose.Pick, listening, listening, listening with { Nod = 4 }, listening, listening, Pose.Pick),
            new("RecoilsFromTree", 2.4f, Pose.Idle, recoiling, recoiling, recoiling with { Lean = -8 }, Pose.Idle),
            new("LooksUpAtStones", 2.6f, Pose.Idle, lookingUp, lookingUp, lookingUp, ducking, ducking, Pose.Idle),
        ];

    static Pose InLight(int x, int y) => atFire with { Lean = 22, NearHand = new(x, y), Holds = litLamp };

    static Pose Full(int x, int y) => atGutter with { Lean = 28, NearHand = new(x, y), Holds = fullBottle };
}
