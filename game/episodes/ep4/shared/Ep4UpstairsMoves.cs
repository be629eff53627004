namespace Lantern.Rooms;

/// <summary>What the inspector does in the dark room, and what Rirevezer does anywhere.</summary>
public static class Ep4UpstairsMoves
{
    static readonly Pose overhead = Pose.Idle with { Nod = -16, NearHand = new(50, 120) };
    static readonly Pose offering = Pose.Idle with { Lean = 6, Nod = 6, NearHand = new(112, -58) };
    static readonly Pose drawing = offering with { Lean = -2, Nod = 0, NearHand = new(52, -34) };
    static readonly Pose raised = Pose.Idle with { Nod = -10, NearHand = new(80, 70), Holds = new(() => Ep4Items.Needle().Sized(.5f)) };
    static readonly Pose handing = Pose.Seated with { Lean = -6, Back = 1, NearHand = new(-112, 30), Holds = raised.Holds };
    static readonly Pose atHeart = raised with { Nod = 18, NearHand = new(34, -30) };
    static readonly Pose hushing = Pose.Idle with { Lean = 8, Nod = 8, NearHand = new(46, 20) };
    static readonly Pose toLight = Pose.Idle with { Nod = -12, NearHand = new(74, 40), FarHand = new(40, -70) };
    static readonly Pose atBottle = Pose.Reach with { Lean = 12, Nod = 8, NearHand = new(108, -62), FarHand = new(100, -72) };
    static readonly Pose glass = Pose.Idle with { NearHand = new(62, 0), Holds = new(() => new Cut().Pale.Shape("-8,-8 8,-8 12,22 -12,22")) };
    static readonly Pose emptying = glass with { Lean = -6, Nod = -24, NearHand = new(42, 40) };
    static readonly Pose measuring = Pose.Idle with { Lean = -7, Nod = 6, NearHand = new(112, 4) };
    static readonly Pose pushing = Pose.Reach with { Lean = 16, NearFoot = new(-44, 0), NearHand = new(104, -74), FarHand = new(96, -80) };
    static readonly Pose turningBulb = Pose.Idle with { Nod = -16, FarHand = new(50, 120), FarHolds = Bulb(red: true) };
    static readonly Pose stooping = Pose.Crouch with { FarHand = new(86, -64), FarHolds = Bulb(red: false) };
    static readonly Pose dipping = stooping with { Lean = 36, FarHand = new(112, -118) };
    static readonly Pose asking = Pose.Seated with { Nod = -16, Mouth = 1, NearHand = new(96, -30) };
    static readonly Held hood = new(() => new Cut().Put(Hat.Hood.Front(), 0, -50));
    static readonly Pose bringing = Pose.Reach with { NearHand = new(60, 10), Holds = hood };
    static readonly Pose hooding = Pose.Reach with { Lean = 10, Nod = 6, NearHand = new(126, 16), Holds = hood };
    static readonly Pose hoodedNow = Pose.Idle with { Wears = Hat.Hood };
    static readonly Pose atOwnHead = hoodedNow with { NearHand = new(30, 40), FarHand = new(38, 34) };
    static readonly Pose bowed = Pose.Seated with { Nod = 8, Wears = Hat.Hood };
    static readonly Pose slumped = Pose.Seated with { Nod = 14 };
    static readonly Pose atPicture = slumped with
    {
        Nod = 24,
        NearHand = new(66, -44),
        Holds = new(() => new Cut().Put(Ep4Items.Picture().Sized(.5f), 8, -8, turn: 12)),
    };

    public static readonly Move Unscrew = new("Lightbulb", 1.2f, Pose.Idle, overhead, overhead with { NearHand = new(58, 116) }, overhead);
    public static readonly Move[] ByLamplight =
    [
        new("OpenDoorPing", .5f, Pose.Idle, Pose.Reach),
        new("OpenDoorPong", .5f, Pose.Reach, Pose.Idle) { Then = "Idle" },
        new(
            "ScrewsBulbIn",
            1.8f,
            Pose.Idle,
            turningBulb,
            turningBulb with
            {
                FarHand = new(58, 116),
            },
            turningBulb,
            turningBulb with
            {
                FarHand = new(58, 116),
            },
            turningBulb
        ),
        new("DipsBulb", 2, Pose.Crouch, stooping, dipping, dipping, dipping with { FarHolds = Bulb(red: true) }, stooping with { FarHolds = Bulb(red: true) }),
    ];
    public static readonly Move[] ByRedLight =
    [
        new("OpeningUpPing", .5f, Pose.Idle, Pose.Reach),
        new("OpeningUpPong", .5f, Pose.Reach, Pose.Idle) { Then = "Idle" },
        Pours("PoursVitriol", 1.9f, Ep4Finds.Vitriol),
        Pours("PoursCyanide", 1.5f, Ep4Items.Cyanide),
    ];

    public static readonly Move OpenHand = new("RirevezerHand", 1.2f, Pose.Idle, offering);

    /// <summary>The same hand waits, and now and then draws somebody nearer.</summary>
    public static readonly Move Beckons = new("Beckons", 6, offering, offering, offering, offering, offering, drawing, offering, drawing) { Loops = true };

    public static readonly Move SetNeedle = new("RirevezerNeedle", 2.4f, Pose.Idle, raised, atHeart, atHeart, atHeart with { Nod = -14, Lean = -5 });

    /// <summary>Rirevezer's business before each stage direction, with a needle that he has not got yet.</summary>
    public static readonly Move[] Rehearsing =
    [
        new("MeasuresByEye", 2.2f, Pose.Idle, measuring, measuring with { Nod = 12 }, measuring, measuring with { Nod = 12 }, Pose.Idle) { Then = "Idle" },
        new("TurnsChair", 1.4f, Pose.Idle, pushing, pushing with { Ahead = 14, Lean = 22 }, pushing with { Ahead = 14 }, Pose.Idle),
        new(
            "CleansNeedle",
            3.6f,
            Pose.Idle,
            atBottle,
            atBottle with
            {
                NearHand = new(96, -80),
            },
            atBottle,
            toLight,
            toLight with
            {
                Nod = -16,
            },
            toLight,
            glass,
            emptying,
            emptying with
            {
                Nod = -30,
            },
            emptying,
            Pose.Idle
        ),
        new("AimsNeedle", 2.6f, Pose.Idle, hushing, hushing, toLight, toLight, atHeart with { Holds = Held.None }, atHeart with { Holds = Held.None }),
    ];

    /// <summary>The rehearsed reader's, who is cut short.</summary>
    public static readonly Move AsksHowLong = new("AsksHowLong", 1.4f, Pose.Seated, asking, asking with { Mouth = 0 }, asking, Pose.Seated);

    /// <summary>He hoods the reader, and then himself.</summary>
    public static readonly Move Dresses = new("Dresses", 2.8f, bringing, bringing, hooding, hooding, Pose.Idle, atOwnHead, hoodedNow, hoodedNow);
    public static readonly Move IsHooded = new("IsHooded", 2.8f, Pose.Seated, Pose.Seated, Pose.Seated with { Nod = 12 }, bowed, bowed, bowed, bowed, bowed);

    /// <summary>Until it touches, before a company that has just risen.</summary>
    public static readonly Move LowersNeedle = new("LowersNeedle", 4.6f, raised, raised, raised, raised, atHeart, atHeart, atHeart, atHeart);

    /// <summary>Varaza's, out of the reader's chair.</summary>
    public static readonly Move HandsNeedle = new("HandsNeedle", 1.6f, Pose.Seated, handing, handing, handing, handing with { Holds = Held.None }, Pose.Seated);

    /// <summary>He begins a gesture and skips back, like a disc; then he only breathes; then he is shaken.</summary>
    public static readonly Move[] InWheelchair =
    [
        new("WheelchairIdle", 2.4f, slumped, slumped, slumped with { Nod = 4, NearHand = new(78, -60) }) { Loops = true },
        new("LooksAtPicture", 4, atPicture, atPicture with { Nod = 30 }) { Loops = true },
        new("Breathing", 3, slumped with { Lean = 10, Nod = 24 }, slumped with { Lean = 5, Nod = 18 }) { Loops = true },
        new("Convulse", .7f, slumped with { Lean = -12, Nod = -18 }, slumped with { Lean = 4, NearHand = new(70, -50) }) { Loops = true },
        new("Jolted", .8f, slumped, slumped with { Lean = -14, Nod = -20 }, slumped with { Lean = 8, Nod = 22 }, slumped with { Lean = -6 }, slumped)
        {
            Then = "WheelchairIdle",
        },
    ];

    static Held Bulb(bool red) => new(() => new Cut().Put(Ep4Items.Bulb(red), 0, -14, .5f));

    /// <summary>Out of its bottle into the tray, from one hand held out to the next.</summary>
    static Move Pours(string name, float seconds, Func<Cut> bottle)
    {
        var tilted = new Cut().Put(bottle(), -14, 22, .55f, -112);
        var tipping = Pose.Reach with { Nod = 10, NearHand = new(112, -20), Holds = new(() => tilted) };
        var pouring = tipping with { Holds = new(() => new Cut().Sky.Taper(5, 3, "36,0 ~42,-20 44,-116").Put(tilted)) };
        return new(name, seconds, Pose.Reach, tipping, pouring, pouring, pouring, pouring, tipping, Pose.Reach);
    }
}
