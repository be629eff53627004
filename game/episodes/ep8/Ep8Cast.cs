namespace Lantern.Rooms;

/// <summary>The people of episode 8.</summary>
public static class Ep8Cast
{
    /// <summary>The doctor under the name by which the back yard of the house calls him.</summary>
    public static readonly CharacterTemplate zizuvurazPoster = Regulars.Zizuvuraz.As("zizuvuraz_poster", "Zizuvuraz");

    public static readonly CharacterTemplate zavavir = Regulars.Zavavir;

    public static readonly CharacterTemplate roro = Regulars.Roro;

    public static IReadOnlyList<CharacterTemplate> All { get; } = [.. SecondSeasonCast.All, zizuvurazPoster, zavavir, roro];
}
