namespace Lantern.Rooms;

/// <summary>The doctor, who is played in episodes 5 to 8.</summary>
public static class SecondSeasonCast
{
    public static readonly CharacterTemplate zizuvuraz = Regulars.Zizuvuraz;
    public static readonly CharacterTemplate zizuvurazLantern = Regulars.ZizuvurazWithLamp;

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizuvuraz, zizuvurazLantern];
}
