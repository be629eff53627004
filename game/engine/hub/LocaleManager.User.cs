namespace Lantern;

// Translations that players have put into the game's folder.
public sealed partial class LocaleManager
{
    const string UserFolder = "Locale";

    /// <summary>A file is read only when its language is chosen.</summary>
    void updateCatalogWithFileSystem()
    {
        var folder = Path.Combine(World.Current.Machine.GameFolder, UserFolder);
        if (!Directory.Exists(folder))
            return;
        try
        {
            foreach (var file in PackagesIn(folder).Order(StringComparer.Ordinal))
                AddUserTranslation(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Error enumerating user translations: {exception.Message}");
        }
    }

    /// <summary>Links to folders are not followed: they can lead in a circle.</summary>
    static IEnumerable<string> PackagesIn(string folder) =>
        Directory
            .EnumerateFiles(folder, "*.xml")
            .Concat(new DirectoryInfo(folder).EnumerateDirectories().Where(below => below.LinkTarget == null).SelectMany(below => PackagesIn(below.FullName)));

    /// <summary>It takes the place of the build's own language of that name.</summary>
    void AddUserTranslation(string file)
    {
        var name = Path.GetFileName(file).Split('.')[0].ToLowerInvariant();
        if (name == "")
        {
            Log.Error($"Error adding user translation to the catalog: {file} names no language");
            return;
        }
        var added = new AvailableLanguage(name, AvailableLanguageTypes.User, file);
        var replaces = isBuiltIn(name, out var language);
        if (replaces)
            availableLanguages.Remove(language!);
        availableLanguages.Add(added);
        if (replaces && language == currAvailableLanguage)
            applyLanguage(added);
    }

    bool isBuiltIn(string name, out AvailableLanguage? language)
    {
        language = availableLanguages.Find(listed => listed.LanguageType == AvailableLanguageTypes.BuiltIn && listed.Locale == name);
        return language != null;
    }
}
