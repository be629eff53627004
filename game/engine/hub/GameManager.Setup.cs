namespace Lantern;

// What the build holds, as its text "setup" says.
public sealed partial class GameManager
{
    readonly List<string> episodeList = [];

    /// <summary>The id of the episode that is played, as "EP1".</summary>
    public string CurrentEpisodePrefix { get; private set; } = "";

    /// <summary>Records go to the preferences, not to files.</summary>
    public bool PlayerPrefSavegame { get; private set; }
    public IReadOnlyList<string> DisabledLanguages { get; private set; } = [];
    public string VersionNumber { get; private set; } = "(unspecified)";

    /// <summary>Where new translations come from. Empty, none are fetched.</summary>
    public string TranslationServer { get; private set; } = "";

    string CommonScene => CurrentEpisodePrefix.ToLowerInvariant() + "_common";

    public bool EpisodeAvailable(string id) => episodeList.Exists(listed => listed.Equals(id, StringComparison.OrdinalIgnoreCase));

    /// <summary>The first room of the current episode.</summary>
    public string getCurrentEpisodeInitalRoom() => CurrentEpisodePrefix == "GENERAL" ? "general_start" : CurrentEpisodePrefix + "_startoptions";

    /// <summary>Its texts are heard in all its rooms.</summary>
    void EnterEpisode(string id)
    {
        World.Current.Languages.Close(CurrentEpisodePrefix.ToLowerInvariant());
        CurrentEpisodePrefix = id;
        CharacterAnimationBuilder.ForgetPictures();
        World.Current.Languages.Open(id.ToLowerInvariant());
    }

    void loadGameSetup()
    {
        var first = "";
        foreach (var line in (World.Current.Resources.GetValueOrDefault("setup", "")).Split('\n'))
            Apply(line.Trim(' ', '\r'), ref first);
        EnterEpisode(episodeList.Contains(first) ? first : episodeList.FirstOrDefault(""));
        if (World.Current.Machine.IsEditor)
            Log.Information($"Episode List loaded. {episodeList.Count} episodes found. Default episode: {CurrentEpisodePrefix}");
        if (CurrentEpisodePrefix != "")
            return;
        Log.Error("Episode List not found! It is the line \"episodes=\" in game/setup.txt");
        World.Current.Machine.Quit();
    }

    /// <summary>A line sets the key with which it begins; any other is a remark, and so is a key without a value.</summary>
    void Apply(string line, ref string first)
    {
        if (line.Split('=') is not [_, var value, ..])
            return;
        var isOn = value.Trim().Equals("true", StringComparison.OrdinalIgnoreCase);
        if (line.StartsWith("episodes", StringComparison.Ordinal))
            episodeList.AddRange(value.Split(','));
        else if (line.StartsWith("default", StringComparison.Ordinal))
            first = value;
        else if (line.StartsWith("playerpref", StringComparison.Ordinal))
            PlayerPrefSavegame = isOn;
        else if (line.StartsWith("savegame", StringComparison.Ordinal))
            SAVEGAME_ENABLED = isOn;
        else if (line.StartsWith("savingicon", StringComparison.Ordinal))
            SAVINGICON_ENABLED = isOn;
        else if (line.StartsWith("disabledLanguages", StringComparison.Ordinal))
            DisabledLanguages = value.Contains(',') ? [.. value.Split(',').Select(language => language.Trim())] : [value];
        else if (line.StartsWith("translations", StringComparison.Ordinal))
            TranslationServer = value.Trim();
        else if (line.StartsWith("version", StringComparison.Ordinal))
            VersionNumber = value;
    }
}
