using Lantern.Words;

namespace Lantern;

/// <summary>Every text that the game shows is called by its id, and said in the language that the player has chosen.</summary>
public sealed partial class LocaleManager
{
    const string LOCERROR = "(!LOC) ";

    readonly List<AvailableLanguage> availableLanguages = [];
    AvailableLanguage? currAvailableLanguage;

    /// <summary>None while a language of the build is spoken.</summary>
    LocalePackage? currentLocalePackage;

    /// <summary>An id was looked up.</summary>
    /// <param name="package">Where it was found.</param>
    public delegate void LocalizeTerm(string term, string? package, bool localized);

    public event LocalizeTerm? OnLocalizeTerm;

    /// <summary>The player has chosen another language.</summary>
    public event GameManager.GameManagerEvent? OnLanguageChange;

    public enum AvailableLanguageTypes
    {
        BuiltIn,
        Cloud,
        User,
    }

    public string CurrentLocale => currAvailableLanguage?.Locale ?? Languages.Current;

    static Languages Languages => World.Current.Languages;

    public void Initialize()
    {
        initializaAvailableLanguages();
        GameManager.Instance.StartRoutine(WaitForSavegameReadyToInit());
        GameManager.Instance.StartRoutine(WaitForOptionsLoadedToSetLanguage());
    }

    /// <summary>What is said when the text comes again; none where nothing was written for that.</summary>
    public string? LocalizeOnceMore(string id) => Find(id + Term.OnceMore, out _);

    /// <summary>The id of what is said in its place by somebody who carries that item; none where nothing was written for that.</summary>
    public string? IdWhenCarrying(string item, string id)
    {
        var other = id + Term.Carrying + item.Replace("INV_", "");
        return Find(other, out _) == null ? null : other;
    }

    /// <summary>A text that nobody has written shows its id.</summary>
    public string Localize(string id)
    {
        var text = Find(id, out var source);
        // where no language is spoken at all, none lacks the text
        OnLocalizeTerm?.Invoke(id, source, text != null || currentLocalePackage == null && Languages.Current == "");
        return text ?? LOCERROR + id;
    }

    public List<string> GetAllLanguagesLocale()
    {
        BuildListOnce();
        return [.. availableLanguages.Select(language => language.Locale)];
    }

    public int GetCurrentLanguageIndex()
    {
        BuildListOnce();
        return Math.Max(0, currAvailableLanguage == null ? IndexOf(CurrentLocale) : availableLanguages.IndexOf(currAvailableLanguage));
    }

    public void SwitchToNextLanguage() => SwitchLanguageByIndex(GetCurrentLanguageIndex() + 1);

    /// <summary>One that can't be applied is passed over; when none can, the language stays.</summary>
    public void SwitchLanguageByIndex(int index)
    {
        BuildListOnce();
        for (var tries = 0; tries < availableLanguages.Count; tries++, index++)
        {
            if (index >= availableLanguages.Count)
                index = 0;
            if (!applyLanguage(availableLanguages[index]))
                continue;
            OnLanguageChange?.Invoke();
            return;
        }
    }

    /// <summary>Other rooms bring other texts.</summary>
    public void RequireRefresh() => currentLocalePackage?.RequireRefresh();

    string? Find(string id, out string? source) =>
        currentLocalePackage != null ? currentLocalePackage.Localize(id, out source) : Languages.Translate(id, out source);

    void BuildListOnce()
    {
        if (availableLanguages.Count == 0)
            initializaAvailableLanguages();
    }

    void initializaAvailableLanguages()
    {
        var disabled = GameManager.Instance.DisabledLanguages;
        availableLanguages.Clear();
        foreach (var name in Languages.Names.Where(name => !disabled.Contains(name, StringComparer.OrdinalIgnoreCase)))
            availableLanguages.Add(new(name, AvailableLanguageTypes.BuiltIn));
    }

    /// <summary>A translation that can't be read changes nothing.</summary>
    bool applyLanguage(AvailableLanguage language)
    {
        LocalePackage? package = null;
        if (language.LanguageType == AvailableLanguageTypes.BuiltIn)
            Languages.Current = language.Locale;
        else
        {
            package = new();
            var isRead =
                language.LanguageType == AvailableLanguageTypes.User
                    ? package.LoadFromFilesystem(language.Uri)
                    : CloudCatalog.TryGetValue(language.Locale, out var stored) && package.LoadFromStorage(stored.LocalUri!);
            if (!isRead)
                return false;
        }
        currentLocalePackage = package;
        currAvailableLanguage = language;
        return true;
    }

    /// <summary>The player's translations are in the list before his language is looked for.</summary>
    IEnumerator<Wait?> WaitForSavegameReadyToInit()
    {
        do yield return Wait.FrameEnd;
        while (GameManager.Instance.Savegame == null);
        initializeCatalog();
        updateCatalogWithFileSystem();
    }

    IEnumerator<Wait?> WaitForOptionsLoadedToSetLanguage()
    {
        do yield return Wait.FrameEnd;
        while (GameManager.Instance.Options == null);
        var options = GameManager.Instance.Options;
        string[] wishes = [options.Language ?? "", GameManager.SYSTEM_LANGUAGE, GameManager.DEFAULT_LANGUAGE];
        var wanted = wishes.First(wish => wish != "");
        if (IndexOf(wanted) is >= 0 and var index)
        {
            if (!applyLanguage(availableLanguages[index]))
                applyLanguage(availableLanguages[0]);
            options.Language = CurrentLocale;
        }
        // the player's wish stays as it is: his translation may come back
        else if (availableLanguages.Count > 0 && IndexOf(CurrentLocale) < 0)
            applyLanguage(availableLanguages[0]);
    }

    int IndexOf(string name) => availableLanguages.FindIndex(language => language.Locale == name);

    /// <param name="Uri">The file of a player's own translation.</param>
    public sealed record AvailableLanguage(string Locale, AvailableLanguageTypes LanguageType, string Uri = "");
}
