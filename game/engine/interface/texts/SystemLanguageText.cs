namespace Lantern;

/// <summary>
/// A text of the first scenes, which come before all others: it is there in six languages, and says in which one the game begins for those
/// who have not chosen yet.
/// </summary>
public abstract class SystemLanguageText : Behaviour
{
    public string EnglishExplanationText { get; set; } = "";
    public string SpanishExplanationText { get; set; } = "";
    public string ItalianExplanationText { get; set; } = "";
    public string FrenchExplanationText { get; set; } = "";
    public string GermanExplanationText { get; set; } = "";
    public string PolishExplanationText { get; set; } = "";

    protected override void Start()
    {
        var machine = World.Current.Machine.SystemLanguage;
        (string Name, string Code, string Text, string Language)[] known =
        [
            ("ENGLISH", "en", EnglishExplanationText, "English (United States)"),
            ("SPANISH", "es", SpanishExplanationText, "Spanish (Spain)"),
            ("ITALIAN", "it", ItalianExplanationText, "Italian (Italy)"),
            ("FRENCH", "fr", FrenchExplanationText, "French (France)"),
            ("GERMAN", "de", GermanExplanationText, "German (Germany)"),
            ("POLISH", "pl", PolishExplanationText, "Polish"),
        ];
        var found = Array.FindIndex(known, language =>
            machine.Contains(language.Name, StringComparison.OrdinalIgnoreCase) || machine.StartsWith(language.Code, StringComparison.Ordinal)
        );
        var spoken = known[Math.Max(0, found)];
        Get<Label>()?.Text = spoken.Text;
        GameManager.SYSTEM_LANGUAGE = spoken.Language;
    }
}

/// <summary>Beside the first saving icon.</summary>
public sealed class SavingIconExplanationTextLocalizator : SystemLanguageText;

/// <summary>While the player is being logged in.</summary>
public sealed class LogInTextLocalizator : SystemLanguageText;
