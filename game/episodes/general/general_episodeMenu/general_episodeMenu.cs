namespace Lantern.Rooms;

/// <summary>The episodes of season two.</summary>
public sealed class general_episodeMenu : EpisodeMenuRoom
{
    protected override void Write() => WriteEpisodes(new EpisodesMenu(), Season.Two);
}

/// <summary>The episodes of season one.</summary>
public sealed class general_episodeMenu_season1 : EpisodeMenuRoom
{
    protected override void Write() => WriteEpisodes(new EpisodesMenuSeason1(), Season.One);
}
