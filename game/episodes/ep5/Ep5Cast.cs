/*
 * Joins the people of the class's other halves with the two versions of zizuvuraz declared here.
 */
namespace Lantern.Rooms;

/// <summary>The people of episode 5.</summary>
public static partial class Ep5Cast
{
    public static readonly CharacterTemplate zizuvuraz = SecondSeasonCast.zizuvuraz.Knowing(Ep5Moves.Doctor);

    /// <summary>With the chapel's candle.</summary>
    public static readonly CharacterTemplate zizuvurazLamp = Regulars.Zizuvuraz.As("zizuvurazLamp", "Zizuvuraz") with
    {
        Figure = Regulars.Zizuvuraz.Figure with { Held = new(() => new Cut().Put(Items.Candle(), 8, -4, .6f)) { Carriage = new(66, -44) } },
        Moves = Ep5Moves.ByCandle,
    };

    /// <summary>
    /// Built on the first read and then kept, by which time the static fields of the other halves
    /// are filled.
    /// </summary>
    public static IReadOnlyList<CharacterTemplate> All => field ??= [zizuvuraz, zizuvurazLamp, .. Asylum, .. OfTheCity];
}
