namespace Lantern;

/// <summary>All that can be played, in the order of the menus.</summary>
/// <param name="Id">As the setup text has it.</param>
/// <param name="Picture">What hangs in the menus.</param>
/// <param name="Bill">The title of an extra; the episodes have pages of their own.</param>
sealed record Playbill(string Id, Season Season, Action<EpisodeArtwork> Picture, string? Bill = null)
{
    static readonly Playbill[] all =
    [
        new("EP1", Season.One, static cloth => cloth.HouseOnTheHill()),
        new("EP2", Season.One, static cloth => cloth.School()),
        new("EP3", Season.One, static cloth => cloth.TownAtNight()),
        new("EP4", Season.One, static cloth => cloth.Clocks()),
        new("MS1", Season.One, static cloth => cloth.Examination(), "EXTRAS_MINISODE1"),
        new("MS2", Season.One, static cloth => cloth.SilentFilm(), "EXTRAS_MINISODE2"),
        new("MS3", Season.One, static cloth => cloth.Conversation(), "EXTRAS_MINISODE3"),
        new("MS4", Season.One, static cloth => cloth.Reading(), "EXTRAS_MINISODE4"),
        new("EP5", Season.Two, static cloth => cloth.Asylum()),
        new("EP6", Season.Two, static cloth => cloth.Manor()),
        new("EP7", Season.Two, static cloth => cloth.Lake()),
        new("EP8", Season.Two, static cloth => cloth.LastPerformance()),
        new("EP0", Season.Two, static cloth => cloth.Ritual(), "EXTRAS_PRELUDE"),
    ];

    public static Playbill? Find(string id) => Array.Find(all, play => play.Id.Equals(id, StringComparison.OrdinalIgnoreCase));

    public static Playbill[] EpisodesOf(Season season) => Array.FindAll(all, play => play.Season == season && play.Bill == null);

    public static Playbill[] ExtrasOf(Season season) => Array.FindAll(all, play => play.Season == season && play.Bill != null);
}
