namespace Lantern.Rooms;

/// <summary>The episodes of season two.</summary>
public sealed class general_episodeMenu : EpisodeMenuRoom
{
    protected override void Write() => WriteEpisodes(new EpisodesMenu(), "ep5", "ep6", "ep7", "ep8");
}

/// <summary>The episodes of season one.</summary>
public sealed class general_episodeMenu_season1 : EpisodeMenuRoom
{
    protected override void Write() => WriteEpisodes(new EpisodesMenuSeason1(), "ep1", "ep2", "ep3", "ep4");
}
