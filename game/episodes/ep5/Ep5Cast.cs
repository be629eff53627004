namespace Lantern.Rooms;

/// <summary>The people of episode 5.</summary>
public static partial class Ep5Cast
{
    public static readonly CharacterTemplate zizuvuraz = SecondSeasonCast.zizuvuraz.Knowing(Ep5Moves.Doctor);
    public static readonly CharacterTemplate zizuvurazLamp = Regulars.ZizuvurazWithLamp.As("zizuvurazLamp", "Zizuvuraz");

    public static IReadOnlyList<CharacterTemplate> All => field ??= [zizuvuraz, zizuvurazLamp, .. Asylum, .. OfTheCity];
}
