namespace Lantern.Words;

/// <summary>Scenes, graphs and text sources are named after their episode: ep2_hall, ms1_startoptions, general_options.</summary>
public static class EpisodeId
{
    /// <summary>The part of the name before the first underscore, in lower case.</summary>
    public static string Of(string name) => name.Split('_')[0].ToLowerInvariant();

    /// <summary>An episode, the prelude or a minisode, as opposed to the menus.</summary>
    public static bool IsStory(string id) => id.ToLowerInvariant() is ['e', 'p', _] or ['m', 's', _];
}
