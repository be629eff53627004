/*
 * Keeps two kinds of record: the catalog of translations under one fixed key, and the XML of each
 * package under its own. Both ways of loading the catalog end in deserializeLocale, called
 * directly where the game keeps its records, or through the LocaleData setter when a bridge hands
 * them over.
 */
using System.Text.Json;

namespace Lantern;

// Translations that were downloaded, and the list of them.
public sealed partial class SavegameManager
{
    const string LocaleRecord = "LOCALE";

    /// <summary>False when nothing is kept.</summary>
    public bool LoadLocalisation()
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return false;
        if (Host is not { } host)
            return Load(KeyOf(LocaleRecord), deserializeLocale);
        // The bridge answers by setting LocaleData during this call, so the catalog has already
        // been applied when it returns.
        var exists = LoadOver(host, KeyOf(LocaleRecord), "locale");
        var place = Machine.Platform == Machine.Platforms.Web ? host.Place : host.Place + " data";
        Log.Information("SavegameManager::LoadLocalisation: Getting locale values!");
        Log.Information($"SavegameManager::LoadLocalisation: Locale {Existence(exists)} in the {place}!");
        return exists;
    }

    public void SaveLocaleCatalog(IReadOnlyDictionary<string, LocaleManager.CloudTranslation> catalog)
    {
        if (GameManager.SAVEGAME_ENABLED)
            Save(KeyOf(LocaleRecord), writer => WriteCatalog(writer, catalog.Values));
    }

    public bool CheckLocalTranslation(string key) => GameManager.SAVEGAME_ENABLED && IsKept(KeyOf(key));

    /// <summary>An empty text when none is kept. A bridge is never asked.</summary>
    public string? LoadLocalePackage(string key)
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return null;
        // The ?? belongs to the file branch alone.
        return InPreferences ? Machine.Preferences.Get(KeyOf(key)) : Machine.Files.ReadText(FileOf(KeyOf(key))) ?? "";
    }

    /// <returns>The name under which it is found again.</returns>
    public string SaveLocalePackage(string locale, LocalePackage package)
    {
        // The package gives up its document here, so a second save of the same package would write
        // empty text.
        if (GameManager.SAVEGAME_ENABLED)
            Keep(KeyOf(locale), package.GetDataForStorage());
        return locale;
    }

    static void WriteCatalog(Utf8JsonWriter writer, IEnumerable<LocaleManager.CloudTranslation> catalog)
    {
        writer.WriteStartArray("catalog");
        foreach (var translation in catalog)
        {
            // The entry has no member names: ReadTranslation finds the four values by position, so
            // both must change together. A LocalUri of null is written as a JSON null and comes
            // back as null.
            writer.WriteStartArray();
            writer.WriteStringValue(translation.Locale);
            writer.WriteNumberValue(translation.Version);
            writer.WriteStringValue(translation.CloudUri);
            writer.WriteStringValue(translation.LocalUri);
            writer.WriteEndArray();
        }
        writer.WriteEndArray();
    }

    static Action deserializeLocale(string text)
    {
        // ToArray reads every entry while the JSON document is open, since Read disposes it on
        // return. A bad entry therefore throws before the catalog is touched.
        var entries = SaveJson.Read(text, record => record.GetProperty("catalog").EnumerateArray().Select(ReadTranslation).ToArray());
        return () => GameManager.Instance.Locazalization.LoadCatalogFromStorage(entries);
    }

    /// <summary>
    /// The version goes through double, so 3 and 3.0 both give 3. A null locale or CloudUri fails
    /// the whole catalog.
    /// </summary>
    static LocaleManager.CloudTranslation ReadTranslation(JsonElement entry) =>
        new(Locale: SaveJson.Text(entry[0]), Version: (int)entry[1].GetDouble(), CloudUri: SaveJson.Text(entry[2])) { LocalUri = entry[3].GetString() };
}
