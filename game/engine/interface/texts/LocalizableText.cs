/*
 * Looks the text up by its StringId once the game is ready, and again at each change of language
 * until the object is destroyed.
 */
namespace Lantern;

/// <summary>Keeps a text of the interface in the player's language.</summary>
public sealed class LocalizableText : Behaviour
{
    public string StringId { get; set; } = "";
    public bool capitalLetters { get; set; }

    static LocaleManager? Locale => GameManager.Instance.Locazalization;

    protected override void Start() => this.WhenReady(Begin);

    /// <summary>
    /// Harmless before Begin has run: removing a handler that was never added does nothing.
    /// </summary>
    protected override void OnDestroy() => Locale?.OnLanguageChange -= localize;

    void Begin()
    {
        Locale!.OnLanguageChange += localize;
        localize();
    }

    void localize()
    {
        if (Get<Label>() is not { } text || StringId == "")
            return;
        text.Text = Locale!.Localize(StringId);
        if (capitalLetters)
            text.Text = text.Text.ToUpperInvariant();
    }
}
