namespace Lantern.Rooms;

/// <summary>The people of episode 7.</summary>
public static class Ep7Cast
{
    public static IReadOnlyList<CharacterTemplate> All { get; } = [.. SecondSeasonCast.All, .. Ep7HillsCast.All];
}
