namespace Lantern;

/// <summary>When the player changes the language in the middle of a text, it is written on in that.</summary>
public sealed class LocalizeLetterByLetterText : Behaviour
{
    public LetterByLetterText letterByLetterTextBehavior { get; set; } = null!;
    public string StringId { get; set; } = "";

    static LocaleManager? Locale => GameManager.Instance.Locazalization;

    public void SetId(string id) => StringId = id;

    protected override void Start() => this.WhenReady(() => Locale!.OnLanguageChange += localize);

    protected override void OnDestroy() => Locale?.OnLanguageChange -= localize;

    void localize()
    {
        if (StringId == "")
            return;
        var text = Locale!.Localize(StringId);
        if (letterByLetterTextBehavior.HasFinished)
            letterByLetterTextBehavior.text.Text = text;
        else
            letterByLetterTextBehavior.SwapText(text);
    }
}
