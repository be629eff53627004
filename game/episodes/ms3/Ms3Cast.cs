namespace Lantern.Rooms;

/// <summary>The collector, the nun who shows him in, and Ms Parnell.</summary>
public static class Ms3Cast
{
    public static readonly CharacterTemplate zizevaruv = Regulars.Zizevaruv.As("Zizevaruv", "zizevaruv") with
    {
        Moves = [new("Hand", .8f, Pose.Idle, Pose.Pick)],
    };

    public static readonly CharacterTemplate nun = new("nun", "nun", People.Sister) { IsExtra = true, Voice = new(.9f, .6f, .42f) };

    public static readonly Pose AtTheWindow = Pose.Seated with { Rise = 50, Lean = 4, NearHand = new(96, -62), FarHand = new(80, -66) };

    public static readonly CharacterTemplate parnell = new("parnell", "Parnell", Ms3Cell.Parnell)
    {
        IsExtra = true,
        Voice = new(.78f, .84f, 1),
        Moves =
        [
            new("LooksRound", .2f, AtTheWindow with { Back = 1 }),
            new("OffersCard", .2f, AtTheWindow with { NearHand = new(120, -30), Holds = Ms3Cell.Card }) { Facing = Facing.Right },
        ],
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizevaruv];
}
