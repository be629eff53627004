namespace Lantern.Rooms;

/// <summary>The people of episode 5.</summary>
public static partial class Ep5Cast
{
    public static readonly CharacterTemplate zizuvurazLamp = Regulars.ZizuvurazWithLamp.As("zizuvurazLamp", "Zizuvuraz");

    public static IReadOnlyList<CharacterTemplate> All => field ??= [.. SecondSeasonCast.All, .. Asylum, .. OfTheCity, zizuvurazLamp];
}
