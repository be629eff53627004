namespace Lantern.Rooms;

// The people of the streets.
public static partial class Ep3Cast
{
    static readonly Pose askingForTicket = Pose.Idle with { Nod = 6, NearHand = new(86, -64) };
    static readonly Pose withTicket = askingForTicket with { Holds = Ep3Items.TicketInHand };
    static readonly Pose readingTicket = withTicket with { Nod = 16, NearHand = new(52, -20) };
    static readonly Pose showingIn = Pose.Idle with { Nod = 6, NearHand = new(104, -60) };
    static readonly Pose bowing = Pose.Idle with { Lean = 38, Nod = 10, NearHand = new(60, -70) };

    public static readonly CharacterTemplate misteriousMan = Usher("misteriousMan");
    public static readonly CharacterTemplate mysteriousManStairs = Usher("mysteriousManStairs");
    public static readonly CharacterTemplate misteriousManLeft = Usher("misteriousManLeft");
    public static readonly CharacterTemplate misteriousManRight = Usher("misteriousManRight");
    public static readonly CharacterTemplate misteriousManSound = Usher("misteriousManSound");

    public static readonly CharacterTemplate fruitSeller = new("fruitSeller", "fruitSeller", Ep3People.FruitSeller) { Voice = new(.96f, .7f, .52f) };
    public static readonly CharacterTemplate eelSeller = new("eelSeller", "eelSeller", Ep3People.EelSeller) { Voice = new(.66f, .84f, .8f) };

    static readonly Held card = new(() => new Cut().Put(Ep3Tarot.Back().Sized(.14f), 8, -14, turn: -16));
    static readonly Pose withPack = Pose.Seated with { Nod = 14, NearHand = new(60, -56), FarHand = new(66, -60), Holds = card, FarHolds = card };
    static readonly Pose laying = withPack with { Lean = 16, NearHand = new(104, -92) };

    public static readonly CharacterTemplate fortuneTeller = new("fortuneTeller", "fortuneTeller", People.FortuneTeller)
    {
        Voice = new(.92f, .68f, .9f),
        Moves =
        [
            new("FortuneTeller-idle-upArm", .4f, Pose.Seated, Pose.Seated with { Nod = -8, NearHand = new(76, 64) }),
            new("FortuneTeller-idle-right", .4f, Pose.Seated with { Nod = -8, NearHand = new(76, 64) }, Pose.Seated),
            new("LaysCards", 2, Pose.Seated, withPack, laying, withPack, laying with { NearHand = new(78, -96) }, withPack, laying),
        ],
    };

    /// <summary>The man in black, under one of the names by which a room that holds him twice tells him apart.</summary>
    static CharacterTemplate Usher(string name) =>
        Regulars.ManInBlack.As(name, name) with
        {
            IsExtra = true,
            Moves =
            [
                new("MisteriousMan-idle-upRight", 1.2f, Pose.Idle, Pose.Reach, Pose.Reach, Pose.Idle) { Facing = Facing.AwayRight },
                new("HoldsOutHand", .7f, Pose.Idle, askingForTicket),
                new("TakesTicket", 1.4f, askingForTicket, askingForTicket, withTicket, readingTicket, readingTicket, Pose.Idle),
                new("Bows", 2, Pose.Idle, showingIn, showingIn, bowing, bowing, Pose.Idle),
            ],
        };
}
