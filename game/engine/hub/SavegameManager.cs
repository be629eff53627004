using System.Text.Json;

namespace Lantern;

/// <summary>Keeps every record of the game, and finds it again: in files, among the preferences, or with the bridge of a console.</summary>
public sealed partial class SavegameManager
{
    const string AchievementsRecord = "ACHIEVEMENTS";
    const string Ending = ".json";

    /// <summary>What this run could do nothing with, and will write over.</summary>
    const string Unread = ".unread";

    static Machine Machine => World.Current.Machine;
    static bool InPreferences => GameManager.Instance.PlayerPrefSavegame;

    static SavingIconLogic? SavingIcon => GameManager.SAVINGICON_ENABLED ? World.Current.Find<SavingIconLogic>() : null;

    public void Initialize() { }

    /// <summary>Something else is kept under that name.</summary>
    public bool IsOwnRecord(string name) =>
        name.ToUpperInvariant() is StatsRecord or OptionsRecord or LocaleRecord or AchievementsRecord || GameManager.Instance.EpisodeAvailable(name);

    /// <summary>The disk refuses more than what the player has chosen for himself: whoever closes the game now loses what he has done.</summary>
    public bool IsLosing => Machine.Files.Refused.Any(file => InPreferences || file.EndsWith(Ending) && file != FileOf(KeyOf(OptionsRecord)));

    static string KeyOf(string record) => Machine.IsEditor ? record + "_EDITOR" : record;

    static string FileOf(string key) => key + Ending;

    /// <summary>A bridge tells by itself when it has finished.</summary>
    void Save(string key, Action<Utf8JsonWriter> members)
    {
        Keep(key, SaveJson.Write(members));
        if (Host == null && SavingIcon is { } icon)
            icon.SavingFinished = true;
    }

    void Keep(string key, string text)
    {
        if (Host is { } host)
            host.Keep(key, text);
        else
            KeepHere(key, text);
    }

    /// <summary>Never over a bridge.</summary>
    public static void KeepHere(string key, string text)
    {
        if (InPreferences)
            Machine.Preferences.Set(key, text);
        else
            saveUsingFile(key, text);
    }

    /// <summary>False when nothing is kept, or nothing that can be read. A bridge is not asked here.</summary>
    /// <param name="read">Reads the whole record, and returns what is to be done then.</param>
    public static bool Load(string key, Func<string, Action> read)
    {
        var apply = InPreferences ? Machine.Preferences.Read(key, read, SaveJson.Mend) : safeLoadEpisodeFromFile(key, read);
        apply?.Invoke();
        return apply != null;
    }

    bool IsKept(string key)
    {
        if (Host is { } host)
            return host.Has(key);
        return InPreferences ? Machine.Preferences.Has(key) : savegameFileExists(key);
    }

    static bool savegameFileExists(string key) => Machine.Files.Exists(FileOf(key));

    static Action? safeLoadEpisodeFromFile(string key, Func<string, Action> read) => Machine.Files.Read(FileOf(key), read, SaveJson.Mend);

    static void saveUsingFile(string key, string text) => Machine.Files.WriteText(FileOf(key), text);

    static void safeFileDelete(string key) => Machine.Files.Delete(FileOf(key), ifRefused: "No previous savegame");
}
