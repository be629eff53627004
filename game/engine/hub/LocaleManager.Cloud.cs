using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Lantern;

// Translations from the maker's server: newer ones are fetched once in a run, one after the other, and kept.
public sealed partial class LocaleManager
{
    /// <summary>On the server that the setup text names.</summary>
    const string CLOUD_CATALOG_URL = "/localization/qevko2/languages.xml";

    /// <summary>What every language of the build counts as.</summary>
    const int BUILTIN_VERSION = 1;

    /// <summary>A file's name can't be much longer, in letters that take three bytes each.</summary>
    const int LongestName = 60;

    Queue<CloudTranslation> pendantUrls = new();
    CloudTranslation? cTCurrentlyDownloading;

    /// <summary>Those that are kept here, by their language.</summary>
    public Dictionary<string, CloudTranslation> CloudCatalog { get; private set; } = [];

    static SavegameManager Savegame => GameManager.Instance.Savegame;

    public void LoadCatalogFromStorage(IEnumerable<CloudTranslation> entries)
    {
        foreach (var entry in entries)
        {
            if (entry.LocalUri != null && Savegame.CheckLocalTranslation(entry.LocalUri))
                CloudCatalog[entry.Locale] = entry;
            else
                Log.Information($"Translation for language {entry.Locale} not found in local storage. Removed from catalog.");
        }
    }

    public void processCloudCatalogXml(string text)
    {
        pendantUrls = new();
        XDocument list;
        try
        {
            list = LocalePackage.ReadXml(text);
        }
        catch (XmlException)
        {
            Log.Error("Error parsing localization XMLCloud catalog: Error reading xml!");
            return;
        }
        try
        {
            foreach (var package in list.Descendants("package"))
                Consider(Offer(package));
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            Log.Error("Error parsing localization XMLError parsing language catalogs from cloud.");
            return;
        }
        processNextPendantDownload();
    }

    void initializeCatalog()
    {
        CloudCatalog = [];
        Savegame.LoadLocalisation();
        if (GameManager.Instance.TranslationServer != "" && World.Current.Machine.Platform != Machine.Platforms.PS4)
            GameManager.Instance.StartRoutine(loadCloudCatalog());
    }

    IEnumerator<Wait?> loadCloudCatalog()
    {
        var list = new Download(GameManager.Instance.TranslationServer + CLOUD_CATALOG_URL);
        yield return list;
        if (list.Text is { } text)
            processCloudCatalogXml(text);
        else
            Log.Warning($"ERROR LOADING LOCALIZATION CATALOG FROM CLOUD: {list.Error}");
    }

    static CloudTranslation Offer(XElement package)
    {
        return new(Locale: Said("locale"), Version: int.Parse(Said("version"), CultureInfo.InvariantCulture), CloudUri: Said("url"));

        // an empty address would be neither fetched nor fail, and all after it would wait
        string Said(string name) => package.Attribute(name)?.Value is { Length: > 0 } value ? value : throw new FormatException($"A package has no {name}");
    }

    void Consider(CloudTranslation offered)
    {
        if (isBuiltIn(offered.Locale, out _) && offered.Version <= BUILTIN_VERSION)
            return;
        if (!IsLanguageName(offered.Locale))
            Log.Error($"\"{offered.Locale}\" is no name for a language");
        else if (CloudCatalog.TryGetValue(offered.Locale, out var kept) && kept.Version >= offered.Version)
            availableLanguages.Add(new(offered.Locale, AvailableLanguageTypes.Cloud));
        else
            pendantUrls.Enqueue(offered);
    }

    /// <summary>The package is kept under its language: it must neither leave the folder nor take another record's place.</summary>
    static bool IsLanguageName(string name) =>
        name is { Length: > 0 and <= LongestName }
        && name.All(letter => char.IsLetterOrDigit(letter) || " ()-_'’".Contains(letter))
        && !Savegame.IsOwnRecord(name);

    void processNextPendantDownload()
    {
        if (!pendantUrls.TryDequeue(out cTCurrentlyDownloading))
            return;
        var package = new LocalePackage();
        package.UrlSucceded += cloudLanguageSucceded;
        package.UrlFailed += cloudLanguageFailed;
        package.LoadFromURL(cTCurrentlyDownloading.CloudUri);
    }

    void cloudLanguageSucceded(object? package)
    {
        var fetched = cTCurrentlyDownloading!;
        var isNewer = !CloudCatalog.TryGetValue(fetched.Locale, out var kept) || kept.Version < fetched.Version;
        if (isNewer || isBuiltIn(fetched.Locale, out _) && fetched.Version > BUILTIN_VERSION)
            Take(fetched, (LocalePackage)package!);
        processNextPendantDownload();
    }

    /// <summary>It takes the place of the language that had its name.</summary>
    void Take(CloudTranslation fetched, LocalePackage package)
    {
        fetched.LocalUri = Savegame.SaveLocalePackage(fetched.Locale, package);
        CloudCatalog.Remove(fetched.Locale);
        CloudCatalog.Add(fetched.Locale, fetched);
        Savegame.SaveLocaleCatalog(CloudCatalog);
        availableLanguages.Remove(availableLanguages.Find(language => language.Locale == fetched.Locale)!);
        var added = new AvailableLanguage(fetched.Locale, AvailableLanguageTypes.Cloud);
        availableLanguages.Add(added);
        if (CurrentLocale == fetched.Locale)
            applyLanguage(added);
    }

    void cloudLanguageFailed(object? package)
    {
        Log.Warning($"Failed fetching/parsing: {cTCurrentlyDownloading!.CloudUri}");
        processNextPendantDownload();
    }

    public sealed record CloudTranslation(string Locale, int Version, string CloudUri)
    {
        /// <summary>The record under which the package is kept.</summary>
        public string? LocalUri { get; set; }
    }
}
