/*
 * Keeps whole numbers, numbers and texts in three tables in memory and stores them in one file.
 * Reading, setting and deleting load that file first, through LoadOnce or Loaded, but changes
 * reach it only with Save or DeleteAll. The getters fall back to the machine's preferences, then
 * to the caller's default. State is static, so the whole game shares one copy.
 */
using System.Globalization;

namespace Lantern;

/// <summary>Like the preferences, but in one binary file that is written when it is asked to be. What it lacks is looked for there.</summary>
public static class NintendoSavegameHelper
{
    const string buildTitle = "qev_save";
    const string dataPath = "SavesDir/";
    const string File = dataPath + buildTitle + ".sf";

    static readonly SaveData data = new();
    /// <summary>
    /// True once the tables stand for the file, even if there was none to read.
    /// </summary>
    static bool loadedData;

    static Machine Machine => World.Current.Machine;

    /// <summary>The file comes first: read later, it would undo what was set; never read, it would be written over.</summary>
    static SaveData Loaded
    {
        get
        {
            LoadOnce();
            return data;
        }
    }

    public static void Initialize() { }

    public static void Unmount() { }

    /// <summary>What was set and not saved is lost.</summary>
    public static bool LoadData()
    {
        loadedData = true;
        // Emptied first, so that keys the file lacks do not outlive the load. Without a file the
        // tables stay empty, and that counts as success.
        data.Clear();
        Log.Information("NintendoSavegameHelper::LoadData: Data Loaded");
        if (Machine.Files.Read(File) is not { } bytes)
            return true;
        using var reader = new BinaryReader(new MemoryStream(bytes));
        // Three counts come first, then the entries in the same order, as Save writes them. One
        // whole number and two texts begin with 1, 0, 2. The format marks neither types nor ends,
        // so any change here must be made in Save too.
        var (whole, numbers, texts) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        for (; whole > 0; whole--)
            data.SavedInt[reader.ReadString()] = reader.ReadInt32();
        for (; numbers > 0; numbers--)
            data.SavedFloat[reader.ReadString()] = reader.ReadSingle();
        for (; texts > 0; texts--)
            data.SavedString[reader.ReadString()] = reader.ReadString();
        return true;
    }

    public static void Save()
    {
        LoadOnce();
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(data.SavedInt.Count);
        writer.Write(data.SavedFloat.Count);
        writer.Write(data.SavedString.Count);
        foreach (var (key, value) in data.SavedInt)
        {
            writer.Write(key);
            writer.Write(value);
        }
        foreach (var (key, value) in data.SavedFloat)
        {
            writer.Write(key);
            writer.Write(value);
        }
        foreach (var (key, value) in data.SavedString)
        {
            writer.Write(key);
            writer.Write(value);
        }
        Machine.Files.Write(File, file.ToArray());
        Log.Information($"NintendoSavegameHelper::Save: Saved to {File}");
    }

    public static bool HasKey(string key)
    {
        // Looks at the tables alone: a key that is only in the preferences gives false, though the
        // getters would find it.
        LoadOnce();
        return data.SavedInt.ContainsKey(key) || data.SavedFloat.ContainsKey(key) || data.SavedString.ContainsKey(key);
    }

    public static int GetInt(string key, int defaultValue)
    {
        LoadOnce();
        if (data.SavedInt.TryGetValue(key, out var value))
            return value;
        // Preferences hold text, so it is parsed; text that is no whole number gives the default.
        // A key saved as another kind is not seen by the lookup above.
        return int.TryParse(Machine.Preferences.Get(key), CultureInfo.InvariantCulture, out value) ? value : defaultValue;
    }

    public static float GetFloat(string key, float defaultValue)
    {
        LoadOnce();
        if (data.SavedFloat.TryGetValue(key, out var value))
            return value;
        // The invariant culture reads "0.5" as a half whatever the language of the machine.
        return float.TryParse(Machine.Preferences.Get(key), CultureInfo.InvariantCulture, out value) ? value : defaultValue;
    }

    public static string GetString(string key, string defaultValue)
    {
        LoadOnce();
        if (data.SavedString.TryGetValue(key, out var value))
            return value;
        // Any text is valid here, so presence is asked for instead of a successful parse.
        return Machine.Preferences.Has(key) ? Machine.Preferences.Get(key) : defaultValue;
    }

    public static void SetInt(string key, int setValue) => Loaded.SavedInt[key] = setValue;

    public static void SetFloat(string key, float setValue) => Loaded.SavedFloat[key] = setValue;

    public static void SetString(string key, string setValue) => Loaded.SavedString[key] = setValue;

    public static void DeleteKey(string keyToDel)
    {
        // Without loading first, a later load would bring the key back from the file. One key may
        // stand in all three tables, so it is removed from each; the preferences are left alone.
        LoadOnce();
        data.SavedInt.Remove(keyToDel);
        data.SavedFloat.Remove(keyToDel);
        data.SavedString.Remove(keyToDel);
    }

    public static void DeleteAll()
    {
        // Marked as loaded so that Save does not read the old entries back in. The file is then
        // written with three counts of zero.
        loadedData = true;
        data.Clear();
        Save();
    }

    static void LoadOnce()
    {
        if (!loadedData)
            LoadData();
    }
}
