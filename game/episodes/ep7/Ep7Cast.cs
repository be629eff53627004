/*
 * Defines the character templates of the episode, by extending the regulars with moves or by
 * building new ones from villagers' figures.
 */
namespace Lantern.Rooms;

/// <summary>The people of episode 7.</summary>
public static class Ep7Cast
{
    public static readonly CharacterTemplate zizuvuraz = Regulars.Zizuvuraz.Knowing(Ep7Moves.ByHand);

    public static readonly CharacterTemplate roro = Regulars.Roro.Knowing(Ep7Moves.ByCandle);

    /// <summary>
    /// Derived from the regular and not from zizuvuraz above, so the ByHand moves are not added to
    /// it.
    /// </summary>
    public static readonly CharacterTemplate zizuvurazUmbrella = Regulars.Zizuvuraz.As("zizuvurazUmbrella", "Zizuvuraz") with
    {
        Figure = People.Zizuvuraz with { Held = Held.Umbrella },
    };
    public static readonly CharacterTemplate messenger = new("messenger", "messenger", Ep7Villagers.Messenger) { IsExtra = true, Voice = new(.86f, .78f, .6f) };
    public static readonly CharacterTemplate dragon = new("dragon", "dragon", Ep7Villagers.Dragon) { IsExtra = true, Paces = 5 };
    public static readonly CharacterTemplate Boatman = new("boatman", "Boatman", Ep7Villagers.Boatman) { Voice = new(.66f, .82f, .86f) };
    public static readonly CharacterTemplate Teacher = new("teacher", "Teacher", Ep7Villagers.Teacher) { Voice = new(.82f, .76f, .98f) };

    /// <summary>
    /// Static initializers run from top to bottom, so this list must stay below the templates it
    /// names. Boatman and Teacher are left out of it, as Keeper and Decorator are in Ep7HillsCast.
    /// </summary>
    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizuvuraz, .. Ep7HillsCast.All, roro, zizuvurazUmbrella, messenger, dragon];
}
