namespace Lantern.Rooms;

/// <summary>What hands do in this episode.</summary>
static class Ep5Moves
{
    static readonly Held blanket = new(() => new Cut().Put(Ep5LockedRoom.FoldedBlanket(), 10, -40, .8f));
    static readonly Held blots = new(() => new Cut().Put(Ep5AsylumItems.Blot(2), 8, -30, .8f));
    static readonly Held burningRag = new(() => new Cut().Put(Ep5Items.PieceOfBlanket(1), 4, -20, .5f));
    static readonly Held candle = new(() => new Cut().Put(Items.Candle(), 4, -20, .6f));
    static readonly Held hammer = new(() => new Cut().Put(Items.Hammer(), turn: -58)) { Swings = true };

    static readonly Pose gathering = Pose.Idle with { Lean = -6, NearHand = new(40, -70), FarHand = new(52, -66), Holds = blanket };
    static readonly Pose flinging = Pose.Idle with { Lean = 10, Nod = -16, NearHand = new(84, 92), FarHand = new(98, 86) };
    static readonly Pose smoothing = flinging with { NearHand = new(104, 50), FarHand = new(112, 64) };

    static readonly Pose unpegging = Pose.Idle with { Nod = -22, NearHand = new(34, 122), FarHand = new(48, 116) };
    static readonly Pose leafing = Pose.Reading with { Holds = blots };

    static readonly Pose shrinking = Pose.Idle with { Ahead = -26, Lean = -12, Nod = 6, NearFoot = new(-50, 0), FarFoot = new(28, 0), NearHand = new(70, 6) };

    /// <summary>The doctor's.</summary>
    public static Move[] Doctor =>
        [
            new("GetsUp", 1, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.Crouch, Pose.Idle) { Facing = Facing.Right },
            new("CoversWindow", 1.6f, gathering, gathering, flinging, flinging, smoothing, flinging) { Facing = Facing.Right },
            new("TakesBlotsDown", 1.8f, Pose.Idle, unpegging, unpegging, leafing, leafing) { Facing = Facing.Right },
            new("ShrinksBack", 4, Pose.Idle, Pose.Idle, Pose.Idle, shrinking with { Ahead = -10 }, shrinking) { Facing = Facing.Right },
            new("HoldsOutCandle", .6f, Pose.Idle, Pose.Reach with { NearHand = new(106, -10), Holds = candle }),
            StandardMoves.Gives("GivesMedal", () => Ep5AsylumItems.Medal().Sized(.5f)),
            StandardMoves.Gives("GivesNewspaper", Ep5AsylumItems.Newspaper),
            StandardMoves.Gives("GivesDrawings", Ep5AsylumItems.Drawings),
            StandardMoves.Gives("GivesPhoto", () => Ep5Keepsakes.Photograph().Sized(.11f)),
            StandardMoves.Gives("GivesPendant", () => Ep5Keepsakes.Pendant().Sized(.6f)),
            StandardMoves.Gives("GivesEye", () => Ep5Keepsakes.GlassEye().Sized(.4f)),
            new("LightsHole", .6f, Pose.Idle, Pose.Crouch with { NearHand = new(96, -34), Holds = burningRag }) { Facing = Facing.Right },
        ];

    /// <summary>Vezir's: a board for each height of his window.</summary>
    public static Move[] NailsPlanks => [.. new[] { -96f, 16, 92, 118 }.Select((height, number) => Nails($"NailsPlank{number}", height))];

    static Move Nails(string name, float height)
    {
        var raised = Pose.Idle with { Lean = -4, Nod = -height / 8, NearHand = new(30, height + 30), Holds = hammer, FarHand = new(104, height) };
        var struck = raised with { Lean = 8, NearHand = new(78, height) };
        return new(name, 1.2f, raised, struck, raised, struck, raised, struck);
    }
}
