namespace Lantern.Rooms;

/// <summary>The movements of the house beyond the fog and of the theatre.</summary>
static class Ep3HouseMoves
{
    static readonly Held violin = new(() => new Cut().Put(Ep3Items.Violin(), -74, -2, .95f, -50));
    static readonly Held bow = new(() => new Cut().Pale.Line(3, "-6,-10 50,110"));
    static readonly Held pen = new(() => new Cut().Put(Ep3Items.Feather(), 14, -4, .45f));
    static readonly Held tube = new(() => new Cut().Pale.Taper(8, 16, "-14,-14 50,60"));
    static readonly Held mask = new(() => new Cut().Put(Items.Mask(), 10, -10, .7f));

    static readonly Pose hidingFace = Pose.Idle with { Lean = 12, Nod = 22, NearHand = new(48, 34), FarHand = new(56, 44) };
    static readonly Pose blowing = Pose.Crouch with { Lean = 0, Nod = -34, NearHand = new(50, 56), Holds = tube };
    static readonly Pose resting = Pose.Idle with { FarHand = new(70, -100), Holds = bow, FarHolds = violin };
    static readonly Pose downBow = resting with { Nod = 12, NearHand = new(36, -70), FarHand = new(108, 4) };
    static readonly Pose upBow = downBow with { NearHand = new(58, -18) };
    static readonly Pose writing = Pose.Idle with { Lean = 16, Nod = 18, NearHand = new(80, -50), FarHand = new(84, -70), Holds = pen, FarHolds = Held.Letter };
    static readonly Pose offering = Pose.Reach with { Lean = 10, Nod = 10, Holds = mask };
    static readonly Pose taking = Pose.Pick with { Lean = 12, NearHand = new(92, -54), Holds = mask };
    static readonly Pose raising = Pose.Idle with { Nod = 10, NearHand = new(62, 12), Holds = mask };
    static readonly Pose atKeyhole = Pose.Idle with { Sink = 34, Lean = 30, Nod = -22, NearFoot = new(-26, 0), FarFoot = new(30, 0), NearHand = new(40, -96) };

    public static readonly Pose OnHerStick = Pose.Idle with { NearHand = new(62, -96) };

    public static Move[] OldLady => [new("Idle", 1, OnHerStick)];

    public static Move[] Inspector =>
        [
            .. AtTheWall("", Pose.Idle),
            .. AtTheWall("1", Pose.Idle with { Lean = -4, Nod = -6 }),
            .. AtTheWall("2", Pose.Idle with { Sink = 8, Lean = -8, NearHand = new(44, -50) }),
            .. AtTheWall("3", Pose.Idle with { Sink = 24, Lean = -14, NearHand = new(52, 40), FarHand = new(-50, -90) }),
            new("BendsToKeyhole", .9f, Pose.Idle, atKeyhole, atKeyhole),
            new("RaisesMask", 1.1f, taking, taking, raising, raising),
            new("Varaza-blowing", 1.2f, Pose.Crouch, blowing, blowing with { Lean = -8 }, blowing) { Facing = Facing.Right },
            new("Varaza-enteringTheatre", 2, [.. Enumerable.Range(0, 9).Select(step => Pose.Walk(step / 4f) with { Rise = step * 5 })])
            {
                Facing = Facing.AwayLeft,
            },
        ];

    public static Move[] Violinist =>
        [
            new("Idle", 1, resting),
            new("Violinist-playing-1", 1.6f, downBow, upBow, downBow) { Loops = true },
            new("Violinist-playing-2", 1, downBow with { Lean = -6 }, upBow with { Lean = 4 }, downBow with { Lean = -6 }) { Loops = true },
            new("Violinist-playing-3", .6f, downBow with { Lean = 14, Sink = 12 }, upBow with { Lean = 18, Sink = 16 }, downBow with { Lean = 14, Sink = 12 })
            {
                Loops = true,
            },
            new("Violinist-idle-right-violin", .5f, downBow, resting),
            new("Violinist-sees-her", 1.8f, downBow, resting, resting with { Nod = -16 }, resting with { Nod = -18, Lean = 5, FarHand = new(112, -70) }),
            new("Violinist-giving", .9f, resting, resting with { Lean = 6, FarHand = new(120, -44) }),
            new("Violinist-idle-right-noViolin", .3f, Pose.Idle),
            new("Violinist-idle-writing", .5f, writing, writing with { NearHand = new(92, -46) }, writing) { Loops = true },
        ];

    public static Move[] Rirevezer =>
        [
            new("Rirevezer-giving-mask", 2.4f, Pose.Idle, Pose.Idle with { NearHand = new(10, -50) }, offering, offering),
            new("Rirevezer-mask-given", .8f, offering with { Holds = Held.None }, Pose.Idle),
        ];

    /// <summary>He turns to the room in that pose, and from it back to the wall at his right.</summary>
    static Move[] AtTheWall(string round, Pose startled) =>
        [
            new("VarazaFacingWall" + round, .7f, startled, hidingFace) { Facing = Facing.AwayRight },
            new("VarazaNotFacingWall" + round, .2f, startled) { Facing = Facing.Left },
        ];
}
