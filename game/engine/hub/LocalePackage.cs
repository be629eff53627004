/*
 * Parses an XML document into nested tables, episode, then source, then id, and answers text
 * lookups from them. Storage, file and download loads meet in processXml, which reads the text,
 * gives loose bundles an episode, fills the tables and raises one of the two events. Localize
 * first searches the open sources of the current episode, then the shared interface texts. The
 * parsed document outlives only a download, so that GetDataForStorage can hand it over for saving.
 */
using System.Xml;
using System.Xml.Linq;

namespace Lantern;

/// <summary>The game's texts in one language, by episode and by the rooms that show them, from one XML document.</summary>
public sealed class LocalePackage
{
    const string Everywhere = "UI";

    /// <summary>By episode and source, both in capitals, and by id, however it is written.</summary>
    readonly Dictionary<string, Dictionary<string, Dictionary<string, string>>> bundles = [];

    /// <summary>Until it is kept.</summary>
    XDocument? tempXmlDocument;
    /// <summary>
    /// In capitals, to match the keys that IdOf makes, and in order of precedence: Localize takes
    /// the first source that has the id.
    /// </summary>
    string[] activeLanguageSources = [];
    bool dirty = true;

    /// <summary>
    /// Storage and file loads raise these two as well, because processXml does it for every text it
    /// is given.
    /// </summary>
    public event GameManager.GameManagerParamEvent? UrlSucceded;
    public event GameManager.GameManagerParamEvent? UrlFailed;

    /// <summary>Some texts begin with a mark of their byte order.</summary>
    public static XDocument ReadXml(string text)
    {
        try
        {
            return Parse(text);
        }
        catch (XmlException) when (text is [not '<', ..])
        {
            return Parse(text[1..]);
        }

        static XDocument Parse(string text)
        {
            using var reader = XmlReader.Create(new StringReader(text), new() { DtdProcessing = DtdProcessing.Prohibit });
            return XDocument.Load(reader);
        }
    }

    /// <summary>False when it can't be read.</summary>
    public bool LoadFromStorage(string key) => Load(key, () => GameManager.Instance.Savegame.LoadLocalePackage(key) ?? "");

    /// <inheritdoc cref="LoadFromStorage"/>
    public bool LoadFromFilesystem(string path) => Load(path, () => XmlBytes.Decode(File.ReadAllBytes(path)));

    /// <summary>Ends in one of the two events; without an address nothing happens.</summary>
    public void LoadFromURL(string? url)
    {
        if (!string.IsNullOrEmpty(url))
            GameManager.Instance.StartRoutine(loadFromURL(url));
    }

    /// <summary>The whole document, once.</summary>
    public string GetDataForStorage()
    {
        // This is the tree that Sort has altered, so loose bundles are stored inside their episode
        // and stay with it when loaded during another.
        var text = tempXmlDocument?.ToString(SaveOptions.DisableFormatting) ?? "";
        tempXmlDocument = null;
        return text;
    }

    /// <summary>
    /// To be called when the open sources change; until then Localize goes on using the list it has
    /// cached.
    /// </summary>
    public void RequireRefresh() => dirty = true;

    public string? Localize(string id) => Localize(id, out _);

    /// <summary>None when neither an open source nor the texts of everywhere have it.</summary>
    public string? Localize(string id, out string? bundleName)
    {
        if (dirty)
            activeLanguageSources = [.. World.Current.Languages.Sources.Select(source => source.ToUpperInvariant())];
        dirty = false;
        string? text = null;
        bundleName = null;
        // The lambda also fills text as it searches. The first source with the id ends the search
        // even when its text is empty; the shared texts are then tried, and if they lack the id
        // too, the empty text is returned with that source's name.
        if (bundles.TryGetValue(GameManager.Instance.CurrentEpisodePrefix.ToUpperInvariant(), out var episode))
            bundleName = Array.Find(activeLanguageSources, source => episode.TryGetValue(source, out var bundle) && bundle.TryGetValue(id, out text));
        if (!string.IsNullOrEmpty(text) || !bundles.TryGetValue(Everywhere, out var interfaces))
            return text;
        if (!interfaces.TryGetValue(Everywhere, out var shared) || !shared.TryGetValue(id, out var found))
            return text;
        bundleName = Everywhere;
        return found;
    }

    IEnumerator<Wait?> loadFromURL(string url)
    {
        var download = new Download(url);
        yield return download;
        if (download.Text is { } text)
        {
            // processXml raises the event itself, whether the text is good or bad, so the routine
            // must end here or a second one could follow.
            processXml(text, url);
            yield break;
        }
        Log.Warning($"ERROR LOADING LOCALIZATION: {download.Error}");
        UrlFailed?.Invoke(this);
    }

    bool Load(string place, Func<string> text)
    {
        try
        {
            // The text is fetched inside the try, so a file that can't be opened gives false with
            // no event, while text that can't be parsed raises UrlFailed.
            var isRead = processXml(text(), place);
            tempXmlDocument = null;
            return isRead;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Error loading/parsing XML {place}: {exception.Message}");
            return false;
        }
    }

    bool processXml(string text, string place)
    {
        try
        {
            tempXmlDocument = ReadXml(text);
            // Must come before the loop, which sees only bundles inside an episode.
            Sort(tempXmlDocument.Root!);
            foreach (var episode in tempXmlDocument.Descendants("episode"))
                Add(episode);
            // One id that the game knows is enough.
            if (!bundles.Values.SelectMany(episode => episode.Values).SelectMany(bundle => bundle.Keys).Any(World.Current.Languages.Knows))
                throw new FormatException("It has no text of this game");
        }
        catch (Exception exception) when (exception is XmlException or FormatException or ArgumentException)
        {
            var why = exception is XmlException xml ? $"Error reading xml! ({place}, line {xml.LineNumber})" : $"{exception.Message} ({place})";
            Log.Error($"Error parsing localization XML: {why}");
            UrlFailed?.Invoke(this);
            return false;
        }
        Log.Information("Locale Package loaded!");
        UrlSucceded?.Invoke(this);
        return true;
    }

    /// <summary>Texts that name no episode belong to the one that is played.</summary>
    static void Sort(XElement root)
    {
        // Asked of the document rather than the root, so a root that is itself an episode counts.
        // Once there is any episode, bundles outside are left where they are and not read.
        if (root.Document!.Descendants("episode").Any())
            return;
        // The array is needed because removing elements during a lazy walk would break it. They
        // are detached first because XElement copies nodes that still have a parent, which would
        // leave each bundle in the document twice.
        var loose = root.Elements("bundle").ToArray();
        foreach (var bundle in loose)
            bundle.Remove();
        root.Add(new XElement("episode", new XAttribute("id", GameManager.Instance.CurrentEpisodePrefix), loose));
    }

    static string IdOf(XElement element) => element.Attribute("id")?.Value.ToUpperInvariant() ?? throw new FormatException($"A {element.Name} has no id");

    void Add(XElement episode)
    {
        var texts = new Dictionary<string, Dictionary<string, string>>();
        bundles.Add(IdOf(episode), texts);
        foreach (var element in episode.Elements("bundle"))
        {
            var bundle = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
            var name = IdOf(element);
            // The first bundle of a name wins and nothing is merged: the texts of a second one go
            // into a table that nobody can reach.
            if (!texts.TryAdd(name, bundle))
                Log.Error($"It is there already. Bundle: {name}");
            foreach (var text in element.Elements("string"))
            {
                if (!bundle.TryAdd(IdOf(text), text.Value))
                    Log.Error($"It is there already. Bundle: {name} Id: {IdOf(text)}");
            }
        }
    }
}
