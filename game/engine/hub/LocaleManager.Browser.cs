using Lantern.Platform.Scripting;

namespace Lantern;

// A translation that the page hosting the web build hands over.
public sealed partial class LocaleManager
{
    const string Processed = "LOCALIZATION_URL_PROCESSED";

    /// <summary>It has come, or failed to come.</summary>
    public bool BrowserLocProcessed { get; private set; }

    /// <summary>Without an address nothing happens.</summary>
    public void AdquireBrowserLanguage(string? url = null)
    {
        var package = new LocalePackage();
        package.UrlSucceded += browserLanguageSucceded;
        package.UrlFailed += browserLanguageFailed;
        package.LoadFromURL(url);
    }

    void browserLanguageSucceded(object? package)
    {
        currentLocalePackage = (LocalePackage)package!;
        notifyGraphBrowserLanguageLoaded();
    }

    void browserLanguageFailed(object? package)
    {
        currentLocalePackage = null;
        notifyGraphBrowserLanguageLoaded();
    }

    void notifyGraphBrowserLanguageLoaded()
    {
        BrowserLocProcessed = true;
        StdSendCustomEvent.Broadcast(Processed);
    }
}
