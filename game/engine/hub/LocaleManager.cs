namespace Lantern;

/// <summary>Every text that the game shows is called by its id, and said in the language that the player has chosen.</summary>
public sealed class LocaleManager
{
    const string LOCERROR = "(!LOC) ";

    /// <summary>An id was looked up.</summary>
    public delegate void LocalizeTerm(string term, string? package, bool localized);

    public event LocalizeTerm? OnLocalizeTerm;

    /// <summary>The player has chosen another language.</summary>
    public event GameManager.GameManagerEvent? OnLanguageChange;

    public string CurrentLocale => World.Current.Languages.Current;
    public bool BrowserLocProcessed { get; private set; }

    public void Initialize() { }

    /// <summary>A text that nobody has written shows its id.</summary>
    public string Localize(string id)
    {
        var text = World.Current.Languages.Translate(id, out var source);
        OnLocalizeTerm?.Invoke(id, source, text != null);
        return text ?? LOCERROR + id;
    }

    public List<string> GetAllLanguagesLocale() => [.. World.Current.Languages.Names];

    public int GetCurrentLanguageIndex() => Math.Max(0, GetAllLanguagesLocale().IndexOf(CurrentLocale));

    public void SwitchLanguageByIndex(int index)
    {
        var names = GetAllLanguagesLocale();
        World.Current.Languages.Current = names[index % names.Count];
        OnLanguageChange?.Invoke();
    }

    public void SwitchToNextLanguage() => SwitchLanguageByIndex(GetCurrentLanguageIndex() + 1);

    /// <summary>Other rooms bring other texts.</summary>
    public void RequireRefresh() { }

    /// <summary>A translation that the page hosting the web build has.</summary>
    public void AdquireBrowserLanguage(string? url = null) => BrowserLocProcessed = true;
}
