namespace Lantern.Rooms;

/// <summary>The episodes of season two.</summary>
partial class general_episodeMenu
{
    protected override void Write() => WriteEpisodes(new EpisodesMenu(), "ep5", "ep6", "ep7", "ep8");
}

/// <summary>The episodes of season one.</summary>
partial class general_episodeMenu_season1
{
    protected override void Write() => WriteEpisodes(new EpisodesMenuSeason1(), "ep1", "ep2", "ep3", "ep4");
}
