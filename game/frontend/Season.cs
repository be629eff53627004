namespace Lantern;

/// <summary>What the two seasons call their rooms and statistics.</summary>
/// <param name="Suffix">Of its menu rooms.</param>
/// <param name="Statistic">Holds the episode that was played last.</param>
public sealed record Season(string Suffix, string Statistic)
{
    public const string Selector = "SeasonSelector";

    public static readonly Season One = new("_season1", "LAST_EPISODE_PLAYED_SEASON1");
    public static readonly Season Two = new("", "LAST_EPISODE_PLAYED");

    /// <summary>The one to which the menu on the screen belongs.</summary>
    public static Season Current => World.Current.ActiveScene.Contains("season1") ? One : Two;
    public static bool AreBoth => One.IsBuilt && Two.IsBuilt;
    public static bool CanBeChosen => World.Current.Scenes.Has(Selector);

    /// <summary>Where it is found in the menus.</summary>
    public static Season Of(string play) => Playbill.Find(play)?.Season ?? Two;

    public string FirstEpisode => Playbill.EpisodesOf(this)[0].Id;

    public string Menu => "general_start" + Suffix;
    public string Episodes => "general_episodeMenu" + Suffix;
    public string Extras => "general_extras" + Suffix;
    public string Achievements => "general_achievements" + Suffix;
    public string Credits => "general_credits" + Suffix;
    public bool IsBuilt => World.Current.Scenes.Has(Menu);
}
