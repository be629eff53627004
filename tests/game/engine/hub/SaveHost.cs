/*
 * Plays the part of a console's storage for the savegame manager. Messages arrive as one string of
 * key and text, are kept in a static dictionary, and are answered by setting properties of the
 * manager before the call returns. The three sealed classes differ just in the flag they set to
 * say whether a record exists.
 */
namespace Lantern.Tests;

/// <summary>Keeps records as a console does: it hears messages, and answers before they return.</summary>
abstract class SaveHost(Action<SavegameManager, bool> answer) : Behaviour
{
    /// <summary>They outlive a run.</summary>
    public static Dictionary<string, string> Records { get; } = [];

    static SavegameManager Savegame => GameManager.Instance.Savegame;

    public void UpdatePlayerData(string message)
    {
        var (key, text) = Split(message);
        Records[key] = text;
    }

    public void DataValueForKeyExistsFromEngine(string key) => answer(Savegame, Records.GetValueOrDefault(key, "") != "");

    public void GetDataValueForKeyFromEngine(string message)
    {
        var (key, kind) = Split(message);
        // A missing record is handed over as the word "empty", and the existence answer below is
        // then false for the same key.
        var text = Records.GetValueOrDefault(key, "") is { Length: > 0 } kept ? kept : "empty";
        if (kind == "savegame")
            Savegame.SavegameData = text;
        else if (kind == "stats")
            Savegame.StatsData = text;
        else if (kind == "options")
            Savegame.OptionsData = text;
        else
            Savegame.LocaleData = text;
        // The text is in place before the flag is set, so whoever waits for the flag finds the
        // data already there.
        DataValueForKeyExistsFromEngine(key);
    }

    /// <summary>
    /// Cuts at the first semicolon and leaves later ones in the text: "a;b;c" gives "a" and "b;c".
    /// </summary>
    static (string, string) Split(string message) => (message.Split(';')[0], message[(message.IndexOf(';') + 1)..]);
}

sealed class SonySavegameManager() : SaveHost((records, exists) => records.PS4DataExists = exists);

sealed class NintendoSavegameManager() : SaveHost((records, exists) => records.SwitchDataExists = exists);

sealed class MicrosoftSavegameManager() : SaveHost((records, exists) => records.XboxOneDataExists = exists);
