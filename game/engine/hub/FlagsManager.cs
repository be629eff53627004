/*
 * Stores an episode's values by key, each wrapped in a Flag whose subclass fixes its kind. A
 * setter replaces whatever the key held, even a flag of another kind, and a getter answers only
 * for its own kind. A Flag doesn't change once made, so each update puts a new object into the
 * table.
 */
using System.Globalization;

namespace Lantern;

/// <summary>What an episode remembers, by key. Saved with it, and with nothing else.</summary>
public sealed class FlagsManager
{
    Dictionary<string, Flag> flags = [];

    public IReadOnlyDictionary<string, Flag> Flags => flags;

    /// <summary>
    /// Makes a new table, so whoever holds the old one through Flags sees no later change;
    /// ClearFlags empties the table in place.
    /// </summary>
    public void Initialize() => flags = [];

    public void SetFlagBool(string key, bool value) => flags[key] = new BoolFlag(key, value);

    public void SetFlagNumber(string key, double value) => flags[key] = new NumberFlag(key, value);

    public void SetFlagInt(string key, int value) => flags[key] = new IntFlag(key, value);

    public void SetFlagString(string key, string value) => flags[key] = new StringFlag(key, value);

    public bool GetFlagBool(string key) => flags.GetValueOrDefault(key) is BoolFlag flag && flag.Get();

    /// <summary>
    /// Nothing is converted between kinds: after SetFlagInt("A", 3) this gives 0, as it does for an
    /// unknown key, although Exists("A") is true.
    /// </summary>
    public double GetFlagNumber(string key) => flags.GetValueOrDefault(key) is NumberFlag flag ? flag.Get() : 0;

    public int GetFlagInt(string key) => flags.GetValueOrDefault(key) is IntFlag flag ? flag.Get() : 0;

    public string GetFlagString(string key) => flags.GetValueOrDefault(key) is StringFlag flag ? flag.Get() : "";

    public bool Exists(string key) => flags.ContainsKey(key);

    public void ClearFlags() => flags.Clear();

    public void LoadFromSavegame(IEnumerable<Flag> saved)
    {
        // Runs before saved is read, so saved must not be a live view of this same table. Where a
        // key occurs twice in it, the later flag wins.
        ClearFlags();
        foreach (var flag in saved)
            flags[flag.Key] = flag;
    }

    /// <summary>Keeps the flag's kind; a text that is no such value changes nothing.</summary>
    public void DebugSetValue(string name, string text)
    {
        // An unknown name gives null, which fits none of the branches, so no flag can be created
        // here.
        var known = flags.GetValueOrDefault(name);
        if (known is StringFlag)
            SetFlagString(name, text);
        else if (known is BoolFlag && bool.TryParse(text, out var truth))
            SetFlagBool(name, truth);
        else if (known is IntFlag && int.TryParse(text, CultureInfo.InvariantCulture, out var whole))
            SetFlagInt(name, whole);
        else if (known is NumberFlag && double.TryParse(text, CultureInfo.InvariantCulture, out var number))
            SetFlagNumber(name, number);
    }

    public abstract class Flag(string key)
    {
        public string Key => key;

        /// <summary>A truth value, a number, a whole number or a text.</summary>
        public abstract object GetValue();
    }

    public sealed class BoolFlag(string key, bool val) : Flag(key)
    {
        public bool Get() => val;

        public override object GetValue() => val;
    }

    public sealed class NumberFlag(string key, double val) : Flag(key)
    {
        public double Get() => val;

        public override object GetValue() => val;
    }

    public sealed class IntFlag(string key, int val) : Flag(key)
    {
        public int Get() => val;

        public override object GetValue() => val;
    }

    public sealed class StringFlag(string key, string val) : Flag(key)
    {
        public string Get() => val;

        public override object GetValue() => val;
    }
}
