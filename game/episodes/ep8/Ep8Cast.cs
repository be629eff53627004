namespace Lantern.Rooms;

/// <summary>The people of episode 8.</summary>
public static class Ep8Cast
{
    public static IReadOnlyList<CharacterTemplate> All { get; } = [.. SecondSeasonCast.All];
}
