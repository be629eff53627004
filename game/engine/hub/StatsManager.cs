using System.Globalization;

namespace Lantern;

/// <summary>What outlasts episodes and new games: the last episode played, notes read, secrets found.</summary>
public sealed class StatsManager
{
    Dictionary<string, Stat> stats = [];

    public IReadOnlyDictionary<string, Stat> Stats => stats;

    public void Initialize() => stats = [];

    public void SetStatBool(string key, bool value) => stats[key] = new BoolStat(key, value);

    public void SetStatNumber(string key, double value) => stats[key] = new NumberStat(key, value);

    public void SetStatString(string key, string value) => stats[key] = new StringStat(key, value);

    public bool GetStatBool(string key) => stats.GetValueOrDefault(key) is BoolStat stat && stat.Get();

    public double GetStatNumber(string key) => stats.GetValueOrDefault(key) is NumberStat stat ? stat.Get() : 0;

    /// <summary>None, not an empty text, when there is no such text.</summary>
    public string? GetStatString(string key) => (stats.GetValueOrDefault(key) as StringStat)?.Get();

    public bool Exists(string key) => stats.ContainsKey(key);

    public void ClearStats() => stats.Clear();

    public void LoadFromSavegame(IEnumerable<Stat> saved)
    {
        ClearStats();
        foreach (var stat in saved)
        {
            Log.Information($"StatsManager::LoadFromSavegame: stat loaded with key: {stat.Key}, and value: {stat.GetValue()}");
            stats[stat.Key] = stat;
        }
    }

    /// <summary>Only truths and numbers; a text that is no such value changes nothing.</summary>
    public void DebugSetValue(string name, string text)
    {
        var known = stats.GetValueOrDefault(name);
        if (known is BoolStat && bool.TryParse(text, out var truth))
            SetStatBool(name, truth);
        else if (known is NumberStat && double.TryParse(text, CultureInfo.InvariantCulture, out var number))
            SetStatNumber(name, number);
    }

    public abstract class Stat(string key)
    {
        public string Key => key;

        /// <summary>A truth value, a number or a text.</summary>
        public abstract object GetValue();
    }

    public sealed class BoolStat(string key, bool val) : Stat(key)
    {
        public bool Get() => val;

        public override object GetValue() => val;
    }

    public sealed class NumberStat(string key, double val) : Stat(key)
    {
        public double Get() => val;

        public override object GetValue() => val;
    }

    public sealed class StringStat(string key, string val) : Stat(key)
    {
        public string Get() => val;

        public override object GetValue() => val;
    }
}
