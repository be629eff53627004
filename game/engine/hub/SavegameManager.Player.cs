using System.Globalization;
using System.Text.Json;

namespace Lantern;

// What belongs to the player, not to an episode: statistics and options.
public sealed partial class SavegameManager
{
    const string StatsRecord = "STATS";
    const string OptionsRecord = "OPTIONS";

    public void SaveStats()
    {
        if (GameManager.SAVEGAME_ENABLED)
            Save(KeyOf(StatsRecord), writer => writer.WriteEntries("stats", Stats.Stats.Values.Select(stat => (stat.Key, stat.GetValue()))));
    }

    /// <summary>False when nothing is kept.</summary>
    public bool LoadStats()
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return false;
        if (Host is not { } host)
            return Load(KeyOf(StatsRecord), deserializeStats);
        var exists = LoadOver(host, KeyOf(StatsRecord), "stats");
        if (Machine.Platform != Machine.Platforms.Web)
        {
            Log.Information("SavegameManager::LoadStats: Getting stats values!");
            Log.Information($"SavegameManager::LoadStats: Stats {Existence(exists)} in the {host.Place}!");
        }
        return exists;
    }

    public void SaveOptions()
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return;
        var options = GameManager.Instance.Options;
        Save(KeyOf(OptionsRecord), writer =>
        {
            writer.WriteString("cc", options.CCEnabled ? "true" : "false");
            writer.WriteString("dyslexia", options.DyslexicEnabled ? "true" : "false");
            writer.WriteString("sfx", options.SfxVolume.ToString("G7", CultureInfo.InvariantCulture));
            writer.WriteString("music", options.MusicVolume.ToString("G7", CultureInfo.InvariantCulture));
            writer.WriteString("language", options.Language ?? "");
        });
    }

    /// <inheritdoc cref="LoadStats"/>
    public bool LoadOptions()
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return false;
        if (Host is not { } host)
            return Load(KeyOf(OptionsRecord), deserializeOptions);
        var exists = LoadOver(host, KeyOf(OptionsRecord), "options");
        Log.Information("Getting options values!");
        Log.Information($"Options {Existence(exists)} in the {host.Place}!");
        return exists;
    }

    static StatsManager Stats => GameManager.Instance.Stats;

    static string Existence(bool exists) => exists ? "exists" : "does not exist";

    static Action deserializeStats(string text)
    {
        var stats = SaveJson.Read(text, record => record.ListOf("stats", ReadStat)) ?? throw new FormatException("The list of statistics is missing");
        return () => Stats.LoadFromSavegame(stats);
    }

    static StatsManager.Stat ReadStat(JsonElement entry) =>
        SaveJson.ReadEntry(entry) switch
        {
            (var key, bool truth) => new StatsManager.BoolStat(key, truth),
            (var key, double number) => new StatsManager.NumberStat(key, number),
            var (key, text) => new StatsManager.StringStat(key, (string)text),
        };

    /// <summary>What is missing or says nothing leaves its option as it was.</summary>
    static Action deserializeOptions(string text)
    {
        var said = SaveJson.Read(text, record =>
            new[] { "cc", "dyslexia", "sfx", "music", "language" }.ToDictionary(name => name, name => record.TextOf(name))
        );
        return () =>
        {
            var options = GameManager.Instance.Options;
            if (bool.TryParse(said["cc"], out var captions))
                options.CCEnabled = captions;
            if (bool.TryParse(said["dyslexia"], out var dyslexic))
                options.DyslexicEnabled = dyslexic;
            options.SfxVolume = Volume(said["sfx"]) ?? options.SfxVolume;
            options.MusicVolume = Volume(said["music"]) ?? options.MusicVolume;
            options.Language = said["language"] ?? options.Language;
        };
    }

    static float? Volume(string? text) =>
        float.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out var volume) && volume is >= 0 and <= 1 ? volume : null;
}
