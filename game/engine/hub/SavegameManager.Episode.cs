using System.Text.Json;

namespace Lantern;

// An episode in progress: where the player is, what he carries, and every flag.
public sealed partial class SavegameManager
{
    /// <summary>The room that was saved; none when nothing was.</summary>
    public string? CurrentScene { get; private set; }

    /// <summary>The room before it.</summary>
    public string? PreviousScene { get; private set; }

    public bool SavegameExists(string episode) => GameManager.SAVEGAME_ENABLED && IsKept(KeyOfEpisode(episode));

    public void SaveEpisode(string episode)
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return;
        if (!Machine.Files.IsFailing)
            SavingIcon?.SavingStarted();
        Save(KeyOfEpisode(episode), WriteEpisode);
        untouched = null;
    }

    /// <summary>Saves to nowhere, while the screen is dark: the first save that counts is then as quick as the later ones.</summary>
    public void WarmUp()
    {
        SaveJson.Write(WriteEpisode);
        Deeds();
    }

    public void LoadEpisodeSave(string episode)
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return;
        untouched = null;
        Log.Information("SavegameManager::LoadEpisodeSave: Getting savegame values!");
        if (Host is { } host)
            LoadOver(host, KeyOfEpisode(episode), "savegame");
        else
            Load(KeyOfEpisode(episode), ReadEpisode);
    }

    public void ClearEpisodeSavegame(string episode)
    {
        CurrentScene = untouched = null;
        if (!GameManager.SAVEGAME_ENABLED)
            return;
        if (Host == null && !InPreferences)
            safeFileDelete(KeyOfEpisode(episode));
        else
            Keep(KeyOfEpisode(episode), "");
    }

    /// <summary>Under another name as well, for a build that can do more with it.</summary>
    public void KeepCopy(string episode)
    {
        var key = KeyOfEpisode(episode);
        if (Host is { } host)
            host.Keep(key + Unread, SavegameData);
        else if (InPreferences)
            Machine.Preferences.KeepCopy(key, Unread);
        else
            Machine.Files.KeepCopy(FileOf(key));
    }

    static string KeyOfEpisode(string episode) => KeyOf(episode.ToUpperInvariant());

    static void WriteEpisode(Utf8JsonWriter writer)
    {
        var hub = GameManager.Instance;
        writer.WriteString("current_room", hub.CurrentRoomName);
        writer.WriteString("previous_room", hub.PreviousRoom);
        serializeInventory(writer);
        serializeFlags(writer);
    }

    static void serializeInventory(Utf8JsonWriter writer)
    {
        writer.WriteStartArray("inventory");
        foreach (var carried in GameManager.Instance.Inventory.ItemsInInvetory)
        {
            if (carried is { item.IsLens: false })
                writer.WriteStringValue(carried.item.ItemName);
        }
        foreach (var item in GameManager.Instance.Inventory.UnknownItems)
            writer.WriteStringValue(item);
        writer.WriteEndArray();
    }

    static void serializeFlags(Utf8JsonWriter writer) => writer.WriteEntries("flags", Flags);

    static IEnumerable<(string Key, object Value)> Flags => GameManager.Instance.Flags.Flags.Values.Select(flag => (flag.Key, flag.GetValue()));

    /// <summary>Each part is read, and returns what is to be done once all could be. The flags come before the items, which ask them how they look.</summary>
    Action ReadEpisode(string text) => SaveJson.Read(text, ReadParts) ?? (static () => { });

    Action? ReadParts(JsonElement record)
    {
        record.Expect("current_room", JsonValueKind.String, required: true);
        record.Expect("previous_room", JsonValueKind.String);
        record.Expect("inventory", JsonValueKind.Array);
        record.Expect("flags", JsonValueKind.Array);
        return deserializeCurrentRoom(record) + deserializePreviousRoom(record) + deserializeFlags(record) + deserializeInventory(record);
    }

    Action? deserializeCurrentRoom(JsonElement record) => record.TextOf("current_room") is { } room ? () => CurrentScene = room : null;

    Action? deserializePreviousRoom(JsonElement record) => record.TextOf("previous_room") is { } room ? () => PreviousScene = room : null;

    static Action? deserializeInventory(JsonElement record) =>
        record.ListOf("inventory", SaveJson.Text) is { } items ? () => GameManager.Instance.Inventory?.LoadFromSavegame(items) : null;

    static Action? deserializeFlags(JsonElement record) =>
        record.ListOf("flags", ReadFlag) is { } flags ? () => GameManager.Instance.Flags.LoadFromSavegame(flags) : null;

    /// <summary>Whole numbers come back as numbers: there is but one kind in a record.</summary>
    static FlagsManager.Flag ReadFlag(JsonElement entry) =>
        SaveJson.ReadEntry(entry) switch
        {
            (var key, bool truth) => new FlagsManager.BoolFlag(key, truth),
            (var key, double number) => new FlagsManager.NumberFlag(key, number),
            var (key, text) => new FlagsManager.StringFlag(key, (string)text),
        };
}
