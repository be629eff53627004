namespace Lantern.Rooms;

/// <summary>The people of episode 5.</summary>
public static class Ep5Cast
{
    public static IReadOnlyList<CharacterTemplate> All { get; } = [.. SecondSeasonCast.All];
}
