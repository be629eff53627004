/*
 * Builds the episode's character templates from the shared Regulars, adding moves with Knowing and
 * other names with As, and gathers them in All. Initialisers run from top to bottom, so zizuvuraz
 * has to stand above the templates made from it, and All below everything it lists, or it would
 * collect values not yet set.
 */
namespace Lantern.Rooms;

/// <summary>The people of episode 8.</summary>
public static class Ep8Cast
{
    /// <summary>
    /// The rubbing and shovelling moves loop; the mask and jaw moves do not set Loops.
    /// </summary>
    public static readonly CharacterTemplate zizuvuraz = Regulars.Zizuvuraz.Knowing(
        new Move("PutMask", 1.2f, Ep8Handiwork.PutsMaskOn),
        new Move("RemoveMask", 1.2f, Ep8Handiwork.TakesMaskOff),
        new Move("BreaksJawOff", 1, Ep8Handiwork.BreaksJawOff),
        new Move("RubsStanding", .9f, Ep8Handiwork.RubsStanding) { Loops = true },
        new Move("RubsCrouching", .9f, Ep8Handiwork.RubsCrouching) { Loops = true },
        new Move("ShovesEarth", .9f, Ep8Handiwork.ShovesEarth) { Loops = true }
    );

    /// <summary>The doctor under the name by which the back yard of the house calls him.</summary>
    public static readonly CharacterTemplate zizuvurazPoster = zizuvuraz.As("zizuvuraz_poster", "Zizuvuraz");

    public static readonly CharacterTemplate zavavir = Regulars.Zavavir.Knowing(
        new Move("TakesOutPage", 3.2f, Ep8Remembered.TakesOutPage),
        new Move("PutsPageAway", 2, Ep8Remembered.PutsPageAway)
    );

    public static readonly CharacterTemplate roro = Regulars.Roro;

    public static readonly CharacterTemplate rirevezerColdOpen = Regulars.Rirevezer.As("rirevezer-ColdOpen", "Rirevezer");

    /// <summary>
    /// Made from this episode's zizuvuraz, not from Regulars, with Figure and Brings replaced.
    /// </summary>
    public static readonly CharacterTemplate Masked = zizuvuraz.As("zizuvuraz-mask", "Zizuvuraz") with
    {
        Figure = People.Zizuvuraz with { Mask = Ep8Stagecraft.Mask },
        Brings = person => person.Add(new CharacterTint { CharacterName = "Zizuvuraz" }),
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizuvuraz, rirevezerColdOpen, Masked, zizuvurazPoster, zavavir, roro];
}
