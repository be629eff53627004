namespace Lantern.Tests;

/// <summary>Where an episode, the prelude or a minisode is found in the menus, and where it ends.</summary>
/// <param name="Id">"EP0" to "EP8", "MS1" to "MS4".</param>
public sealed record Episode(string Id)
{
    const int PerSeason = 4;

    /// <summary>It is begun from the extras menu, returns there, and can't be continued.</summary>
    public bool IsExtra => IsMinisode || Number == 0;

    public Season Season => Season.Of(Id);

    /// <summary>In the episode menu, from 0.</summary>
    public int Page => (Number - 1) % PerSeason;

    /// <summary>The id of its title in the extras menu.</summary>
    public string Bill => IsMinisode ? $"EXTRAS_MINISODE{Number}" : "EXTRAS_PRELUDE";

    public string FirstRoom => $"{Id.ToLowerInvariant()}_startoptions";

    public string LastRoom => IsExtra ? Season.Extras : $"{Id.ToLowerInvariant()}_credits";

    /// <summary>The statistic or achievement that says that it was played to its end.</summary>
    public string Finished =>
        IsMinisode ? $"MINISODE{Number}_DONE"
        : IsExtra ? "ACHIEVEMENT_16"
        : $"{Id}_FINISHED";

    /// <summary>None after the last of a season.</summary>
    public Episode? Next => IsExtra || Page == PerSeason - 1 ? null : new($"EP{Number + 1}");

    bool IsMinisode => Id.StartsWith("MS", StringComparison.Ordinal);

    int Number => Id[^1] - '0';
}
