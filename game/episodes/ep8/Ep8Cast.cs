namespace Lantern.Rooms;

/// <summary>The people of episode 8.</summary>
public static class Ep8Cast
{
    /// <summary>The doctor under the name by which the back yard of the house calls him.</summary>
    public static readonly CharacterTemplate zizuvurazPoster = Regulars.Zizuvuraz.As("zizuvuraz_poster", "Zizuvuraz");

    public static readonly CharacterTemplate zavavir = Regulars.Zavavir;

    public static readonly CharacterTemplate roro = Regulars.Roro;

    public static readonly CharacterTemplate rirevezerColdOpen = Regulars.Rirevezer.As("rirevezer-ColdOpen", "Rirevezer");

    public static readonly CharacterTemplate Masked = Regulars.Zizuvuraz.As("zizuvuraz-mask", "Zizuvuraz") with
    {
        Figure = People.Zizuvuraz with { Mask = Ep8Stagecraft.Mask },
        Brings = person => person.Add(new CharacterTint { CharacterName = "Zizuvuraz" }),
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [.. SecondSeasonCast.All, rirevezerColdOpen, Masked, zizuvurazPoster, zavavir, roro];
}
