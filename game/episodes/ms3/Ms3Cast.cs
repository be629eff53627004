namespace Lantern.Rooms;

/// <summary>The collector, the nun who shows him in, and Ms Parnell.</summary>
public static class Ms3Cast
{
    public static readonly CharacterTemplate zizevaruv = Regulars.Zizevaruv.As("Zizevaruv", "zizevaruv") with
    {
        Moves = [new("Hand", .8f, Pose.Idle, Pose.Pick)],
    };

    public static readonly CharacterTemplate nun = new("nun", "nun", People.Sister) { IsExtra = true, Voice = new(.9f, .6f, .42f) };

    public static readonly CharacterTemplate parnell = new("parnell", "Parnell", Ms3Cell.Parnell) { IsExtra = true, Voice = new(.78f, .84f, 1) };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizevaruv];
}
