namespace Lantern;

/// <summary>The episodes of season one.</summary>
public sealed class EpisodesMenuSeason1 : EpisodesMenu
{
    protected override Season Season => Season.One;
}
